/*
 * Loads the banner and the two lists of promotions from the CDN through React Query, with a schema
 * for each document, and hands the screen flat results.
 */
import { useQuery } from '@tanstack/react-query';
import { fetchCdnDocument } from '@/app/cdn';
import { CMS_PROMOTIONS_BANNER_CONFIG_PATH } from '@/app/endpoints';
import { recordByRecord } from '@/kit/data';
import {
  DOCUMENT_PATHS,
  PromotionsItemSchema,
  PromotionsListSchema,
  type PromotionsItem,
  type PromotionsTab,
} from './promotions';

/**
 * One array for all renders without data, so that items does not look changed each time.
 */
const NO_ITEMS: PromotionsItem[] = [];

export function usePromotionsBanner() {
  const { data, isPending, isLoadingError, refetch } = useQuery({
    queryKey: ['promotions_banner'],
    queryFn: ({ signal }) =>
      fetchCdnDocument(CMS_PROMOTIONS_BANNER_CONFIG_PATH, PromotionsItemSchema, {
        signal,
        reportAs: '[promotions_banner]',
      }),
  });
  // Spreading undefined adds nothing: id and thumbnailUrl are simply absent until the document has
  // come.
  return { ...data, isPending, isLoadingError, refetch };
}

export function usePromotionsList(tab: PromotionsTab) {
  // The tab is part of the key, so each list has its own cache entry and its own loading state.
  const { data, isPending, isLoadingError, refetch } = useQuery({
    queryKey: ['promotions_list', tab],
    queryFn: ({ signal }) =>
      fetchCdnDocument(DOCUMENT_PATHS[tab], recordByRecord(PromotionsListSchema), {
        signal,
        reportAs: `[promotions_list] - ${tab}`,
      }),
  });
  return { items: data ?? NO_ITEMS, isPending, isLoadingError, refetch };
}
