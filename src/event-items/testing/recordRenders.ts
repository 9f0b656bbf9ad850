// Listens to React as its developer tools do, so it must be imported before the renderer is.

interface Fiber {
  type: unknown;
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

/** React's mark on a component whose function it has run. */
const PERFORMED_WORK = 1;

let rendered: string[] = [];

Object.assign(globalThis, {
  __REACT_DEVTOOLS_GLOBAL_HOOK__: {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_: number, root: { current: Fiber }) => collect(root.current),
  },
});

/** The names of the components that rendered again because of the change, outermost first. */
export function recordRenders(change: () => void): string[] {
  rendered = [];
  change();
  return rendered;
}

function collect({ type, flags, child, alternate: before }: Fiber) {
  if (!before) return;
  if (typeof type === 'function' && flags & PERFORMED_WORK) rendered.push(type.name);
  if (child === before.child) return;
  for (let next = child; next; next = next.sibling) collect(next);
}
