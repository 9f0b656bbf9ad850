import { type ComponentType, createElement } from 'react';

/**
 * `lazyScreen(() => LoginScreen)`: the bundler runs a module where its name is first used
 * (`inlineRequires` in metro.config.js), and this puts that off until the screen is opened.
 */
export function lazyScreen<Props extends object>(getScreen: () => ComponentType<Props>) {
  return function LazyScreen(props: Props) {
    return createElement(getScreen(), props);
  };
}
