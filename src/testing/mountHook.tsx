import { useEffect } from 'react';
import { QueryProvider } from '@/kit/query';
import { mount } from './mount';

/** Mounts a hook that reads the query cache, and gives a function for what it last returned. */
export async function mountHook<T>(useHook: () => T) {
  let latest: T;
  function Caller() {
    const result = useHook();
    useEffect(() => void (latest = result));
    return null;
  }
  await mount(
    <QueryProvider>
      <Caller />
    </QueryProvider>,
  );
  return () => latest;
}
