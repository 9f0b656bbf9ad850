// Makes the global Function constructor throw, then loads the modules and checks a good event, a
// misnamed one and null.
test('messages are checked also by an engine that makes no code from texts', async () => {
  // Before zod loads, since it tries this out once.
  const makeCode = jest.spyOn(globalThis, 'Function').mockImplementation(() => {
    throw new EvalError('No code from texts');
  });
  const { recordedCalls } = await import('@/platform/recorder');
  const { item } = await import('../testing/records');
  const { WireEvent } = await import('./eventItem');
  const { createCheck } = await import('./messageCheck');
  // Forgets the calls made while the modules loaded, so the last expectation counts only later
  // ones.
  makeCode.mockClear();
  const { event } = item(1);
  const misnamed = { ...event, fixture: { eventName: { name: '', localizedName: { pl: 7 } } } };

  expect([event, misnamed, null].map(createCheck(WireEvent, 'test'))).toEqual([true, false, false]);
  // One report is for the text that is the number 7, the other for null.
  expect(recordedCalls('reporter')).toHaveLength(2);
  expect(makeCode).toHaveBeenCalled();
  makeCode.mockRestore();
});
