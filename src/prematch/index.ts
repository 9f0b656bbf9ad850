export { PrematchCategoriesScreen } from './categories/PrematchCategoriesScreen';
export { PrematchCompetitionsScreen } from './competition/PrematchCompetitionsScreen';
export { PrematchSportsScreen } from './sports/PrematchSportsScreen';
