import { z } from 'zod';
import {
  CMS_PROMOTIONS_HISTORY_CONFIG_PATH,
  CMS_PROMOTIONS_LIST_CONFIG_PATH,
} from '@/app/endpoints';

/** In the order of the tabs. */
export const PROMOTIONS_TABS = { ACTIVE: 'active', COMPLETED: 'completed' } as const;
export type PromotionsTab = (typeof PROMOTIONS_TABS)[keyof typeof PROMOTIONS_TABS];

export const DOCUMENT_PATHS: Record<PromotionsTab, string> = {
  active: CMS_PROMOTIONS_LIST_CONFIG_PATH,
  completed: CMS_PROMOTIONS_HISTORY_CONFIG_PATH,
};

/** The promotion itself is a page of the operator's site, found by this id. */
export const PromotionsItemSchema = z.object({
  id: z.string(),
  thumbnailUrl: z.string().nullable(),
});
export type PromotionsItem = z.infer<typeof PromotionsItemSchema>;

export const PromotionsListSchema = z.array(PromotionsItemSchema);
