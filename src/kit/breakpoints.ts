export const Breakpoints = { xs: 360, sm: 640, md: 768, lg: 1024, xl: 1280, xxl: 1440 } as const;

/** Lower than any phone: a split screen, or one that lies on its side. */
const LOW_WINDOW = 480;

export type WindowQuery = (width: number, height: number) => boolean;

const upTo = (limit: number) => (width: number) => width <= limit;

/** `isMobile` here is a window width; the run mode of the same name is in kit/runMode. */
export const BreakpointsQuery = {
  upToSm: upTo(Breakpoints.sm),
  upToMd: upTo(Breakpoints.md),
  upToLg: upTo(Breakpoints.lg),
  upToXl: upTo(Breakpoints.xl),
  isMobile: upTo(Breakpoints.md),
  isDesktop: (width) => width > Breakpoints.lg,
  isLow: (_width, height) => height < LOW_WINDOW,
} satisfies Record<string, WindowQuery>;
