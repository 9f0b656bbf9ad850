export type { SportHierarchyDetail, SportHierarchyDetails } from './names/details';
export { getSportHierarchyDetailsData, getSportHierarchyDetailsQueryKey } from './names/query';
export {
  SportHierarchyDropdownProvider,
  useSportHierarchyDropdown,
} from './names/SportHierarchyDropdownProvider';
export { SportHierarchyProvider, useSportHierarchy } from './names/SportHierarchyProvider';
export {
  useCompetitionGroupTranslation,
  useCompetitionTranslation,
  useSportHierarchyDetails,
  useSportTranslation,
} from './names/useSportHierarchyDetails';
