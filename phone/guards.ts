import { format } from 'node:util';
import type { ReactTestRendererNode } from 'react-test-renderer';
import { reporter } from '@/platform/reporter';

type Rendered = ReactTestRendererNode | ReactTestRendererNode[] | null;

/** Complaints that say nothing about the app on a phone, each with the reason. */
const HARMLESS = [
  // The links of the account screens need these names; only `navigate` by a bare name would suffer.
  /Found screens with the same name nested inside one another/,
  // It looks for the native view of a scroll view, which the preset's has not.
  /animatedRef is not initialized in useScrollOffset/,
];

const TEXT_HOSTS = ['Text', 'TextInput', 'RCTText', 'RCTVirtualText', 'RNSVGText', 'RNSVGTSpan'];

const faults: string[] = [];

for (const level of ['error', 'warn'] as const) {
  console[level] = (...args) => faults.push(`console.${level}: ${format(...args)}`);
}

// An error that the app catches and reports, such as a missing API, is a fault all the same.
jest
  .spyOn(reporter, 'captureException')
  .mockImplementation((error) => faults.push(`Reported: ${format(error)}`));

// The phone's engine compiles a text slowly, and runs the result no faster than other code.
globalThis.Function = new Proxy(Function, {
  construct(target, texts) {
    faults.push(`Compiled on the phone: ${texts.join(' ')}`);
    return Reflect.construct(target, texts);
  },
});

/** The test renderer takes a text anywhere; the phone throws on one outside a `Text`. */
export function noteBareTexts(rendered: Rendered, host = 'the root') {
  for (const node of [rendered ?? []].flat()) {
    if (typeof node !== 'string') noteBareTexts(node.children, node.type);
    else if (node !== '' && !TEXT_HOSTS.includes(host))
      faults.push(`Bare text "${node}" in ${host}`);
  }
}

/** Throws what has gone wrong since the last call. */
export function expectNoFaults() {
  const harmful = [...new Set(faults.splice(0))].filter(
    (fault) => !HARMLESS.some((known) => known.test(fault)),
  );
  if (harmful.length > 0) throw new Error(harmful.map((it) => it.slice(0, 1500)).join('\n\n'));
}
