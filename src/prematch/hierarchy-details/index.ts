export type { SportHierarchyDetail, SportHierarchyDetails } from './details';
export { getSportHierarchyDetailsData, getSportHierarchyDetailsQueryKey } from './query';
export {
  SportHierarchyDropdownProvider,
  useSportHierarchyDropdown,
} from './SportHierarchyDropdownProvider';
export { SportHierarchyProvider, useSportHierarchy } from './SportHierarchyProvider';
export {
  useCompetitionGroupTranslation,
  useCompetitionTranslation,
  useSportHierarchyDetails,
  useSportTranslation,
} from './useSportHierarchyDetails';
