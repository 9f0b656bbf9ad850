import { useQuery } from '@tanstack/react-query';
import type { z } from 'zod';
import { CMS_PROMOTIONS_BANNER_CONFIG_PATH } from '@/app/endpoints';
import { askGateway } from '@/app/gateway';
import {
  DOCUMENT_PATHS,
  PromotionsItemSchema,
  PromotionsListSchema,
  type PromotionsItem,
  type PromotionsTab,
} from './promotions';

const NO_ITEMS: PromotionsItem[] = [];

export function usePromotionsBanner() {
  const { data, isFetched, refetch } = useQuery({
    queryKey: ['promotions_banner'],
    queryFn: readDocument(
      CMS_PROMOTIONS_BANNER_CONFIG_PATH,
      PromotionsItemSchema,
      '[promotions_banner]',
    ),
  });
  return { ...data, isFetched, refetch };
}

export function usePromotionsList(tab: PromotionsTab) {
  const { data, isFetched, refetch } = useQuery({
    queryKey: ['promotions_list', tab],
    queryFn: readDocument(DOCUMENT_PATHS[tab], PromotionsListSchema, `[promotions_list] - ${tab}`),
  });
  return { items: data ?? NO_ITEMS, isFetched, refetch };
}

/** One faulty record fails the whole document; what was read before stays on screen. */
function readDocument<Schema extends z.ZodType>(path: string, schema: Schema, reportAs: string) {
  return ({ signal }: { signal: AbortSignal }) =>
    askGateway(path, schema, { params: { timestamp: Date.now() }, signal, reportAs });
}
