/*
 * Checks that useAuthForm has one request under way at a time, using a request that stays open
 * until the test answers it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { z } from 'zod';
import { useAuthForm } from './useAuthForm';

test('presses before the answer send nothing more; one after it sends again', async () => {
  // Each request adds its resolver here, so the length counts the requests sent and calling an
  // entry answers that one.
  const answers: (() => void)[] = [];
  const request = { mutateAsync: () => new Promise<void>((resolve) => answers.push(resolve)) };
  const schema = z.object({ password: z.string() });
  const { result } = renderHook(() =>
    useAuthForm({ schema, defaultValues: { password: 'a' }, request }),
  );
  const press = () => result.current.submit();

  // Two presses with no render between them, then a third after a render: both ways of pressing
  // too early are covered.
  await act(async () => {
    press();
    press();
  });
  await act(async () => press());
  expect(answers).toHaveLength(1);

  await act(async () => answers[0]?.());
  await act(async () => press());
  expect(answers).toHaveLength(2);
});
