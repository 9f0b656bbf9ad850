export type RouteParams = Record<string, unknown>;

/** `desktop` is a web address; `mobile` names nested screens, outermost first, joined by "/". */
interface LayoutPaths {
  desktop: string;
  mobile: string;
}

/** Where to go. Plain data, so that it can wait in the session for a sign-in. */
export interface NavigationTarget {
  path?: string | LayoutPaths;
  /** For the innermost screen of a nested path. */
  params?: RouteParams;
  /** Go back instead of going to `path`. */
  back?: boolean;
  /** Open an address of the operator's site outside the app. */
  useExternalNavigate?: boolean;
  /** This and the next two are hints for the web layout; the phone's router does not read them. */
  replace?: boolean;
  pop?: boolean;
  initial?: boolean;
}

/** A target that names a screen, with what that screen needs. */
export interface ScreenTarget extends NavigationTarget {
  path: LayoutPaths;
  params: RouteParams;
}

export interface RouteEntry {
  /** Also the name under which the screen is registered. */
  id: string;
  /** Translation key of the label. */
  name: string;
  path: string;
  navigate: NavigationTarget | ((...args: never[]) => NavigationTarget);
}
