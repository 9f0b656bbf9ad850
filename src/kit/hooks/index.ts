export { createRequiredContext } from './createRequiredContext';
export { useBetweenRenders } from './useBetweenRenders';
export { useDebounce } from './useDebounce';
export { useDebounced } from './useDebounced';
export { useDidMountEffect } from './useDidMountEffect';
export { useHasLasted } from './useHasLasted';
export { useLatest } from './useLatest';
export { useOneAtATime } from './useOneAtATime';
