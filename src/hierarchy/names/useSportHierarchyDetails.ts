import { useQuery } from '@tanstack/react-query';
import { useLanguage } from '@/app/i18n';
import { useESportData } from '../eSportGroup';
import {
  findDetail,
  findEntry,
  type SportHierarchyDetail,
  type SportHierarchyDetails,
} from './details';
import { detailsQuery } from './query';

type Property = keyof SportHierarchyDetail;

const NO_DETAILS: SportHierarchyDetails = new Map();

/** The names and icons of the whole sport tree. With a path, also the fields of that node. */
export function useSportHierarchyDetails(path?: string | null, applyGroupOverride = true) {
  const { data = NO_DETAILS, isFetched, isLoading } = useQuery(detailsQuery(useLanguage()));
  const eSports = useESportData();
  const group = applyGroupOverride ? eSports : undefined;

  const getDetail = (ofPath: string) => findDetail(data, ofPath, group);
  const detail: Partial<SportHierarchyDetail> = path ? getDetail(path) : {};

  return {
    ...detail,
    data,
    isFetched,
    /** Only the first attempt counts: a retry must not bring the skeletons back. */
    isLoading: isLoading && !isFetched,
    /** For a caller that needs several nodes. */
    getDetail,
    findEntryByProperty: (property: Property, value?: string | number) =>
      findEntry(data, property, value),
    findEntryNameByProperty: (property: Property, value?: string | number) =>
      findEntry(data, property, value)?.[1].name ?? '',
  };
}

/** @public */
export function useSportTranslation(sportId?: string) {
  return useSportHierarchyDetails().findEntryNameByProperty('sportId', sportId);
}

export function useCompetitionGroupTranslation(categoryId?: string) {
  return useSportHierarchyDetails().findEntryNameByProperty('categoryId', categoryId);
}

export function useCompetitionTranslation(competitionId?: string) {
  return useSportHierarchyDetails().findEntryNameByProperty('competitionId', competitionId);
}
