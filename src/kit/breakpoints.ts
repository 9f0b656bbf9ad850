export const Breakpoints = { xs: 360, sm: 640, md: 768, lg: 1024, xl: 1280, xxl: 1440 } as const;

export type WidthQuery = (windowWidth: number) => boolean;

const upTo =
  (limit: number): WidthQuery =>
  (width) =>
    width <= limit;

/** `isMobile` here is a window width; the run mode of the same name is in kit/runMode. */
export const BreakpointsQuery = {
  upToSm: upTo(Breakpoints.sm),
  upToMd: upTo(Breakpoints.md),
  upToLg: upTo(Breakpoints.lg),
  upToXl: upTo(Breakpoints.xl),
  isMobile: upTo(Breakpoints.md),
  isDesktop: (width) => width > Breakpoints.lg,
} satisfies Record<string, WidthQuery>;
