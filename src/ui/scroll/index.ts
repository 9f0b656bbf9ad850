export { InfiniteQueryProvider } from './InfiniteQueryProvider';
export { useIntersectionScrollView } from './IntersectionScrollViewProvider';
export { RefreshControlProvider, useRefreshControlProvider } from './RefreshControlProvider';
export { ScrollList } from './ScrollList';
export { useRefreshControl } from './useRefreshControl';
export { useRefreshQueryControl } from './useRefreshQueryControl';
