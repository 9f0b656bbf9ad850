/*
 * Checks that flags known to the build lose empty and off values, keeping only "1" here, and that
 * the header menu then shows three paths.
 */
import { getNavRoutes, HEADER_ROUTES } from '../routes/menu';
import { getFeaturesConfig } from './defaults';

test('the flags of the build leave out what is empty or off', () => {
  const defaults = { soliticsBranch: '1', sysIds: [], betCore: '[]', flags: '', gtmId: 'false' };
  expect(getFeaturesConfig({ ...defaults, watchersEnv: undefined })).toEqual({
    soliticsBranch: '1',
  });
});

test('they switch no area on', () => {
  expect(getNavRoutes(HEADER_ROUTES).map(({ path }) => path)).toEqual([
    '/',
    '/live',
    '/promotions',
  ]);
});
