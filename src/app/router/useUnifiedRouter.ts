import { createRequiredContext } from '@/kit/hooks';
import type { Router } from './unifiedRouter';

/** The hook gives the one navigation call of the app. */
export const [UnifiedRouterContext, useUnifiedRouter] =
  createRequiredContext<Router>('UnifiedRouterProvider');
