/*
 * Pairs route ids with their icons, so that a menu can find an icon from the id alone. The keys
 * are computed from the route tables, so a changed id carries over by itself, but two routes with
 * the same id would share the later icon. The icons come from two imports whose names differ only
 * in the case of the first letter.
 */
import {
  DASHBOARD_ROUTES,
  PROFILE_ROUTES,
  PUBLIC_ROUTES,
  SETTINGS_ROUTES,
  USER_ROUTES,
} from '@/app/routes';
import { ownValue } from '@/kit/data';
import { type IconComponent, Navigation, navigation } from '@/ui/icons';

/**
 * Each entry of the table must supply both icons; NavigationButton draws Default.
 */
export interface RouteIcon {
  Default: IconComponent;
  Active: IconComponent;
}

// Not in the route tables themselves: those are plain data, and load where nothing renders.
const ICONS: Record<string, RouteIcon> = {
  [DASHBOARD_ROUTES.SPORTS.id]: Navigation.Sports,
  [DASHBOARD_ROUTES.LIVE.id]: navigation.Live,
  [DASHBOARD_ROUTES.VIRTUAL_SPORTS.id]: Navigation.VirtualSports,
  [DASHBOARD_ROUTES.FANTASY.id]: Navigation.Fantasy,
  [DASHBOARD_ROUTES.CARD_GAMES.id]: Navigation.CardGames,
  [DASHBOARD_ROUTES.GRIDORA.id]: Navigation.Gridora,
  [PUBLIC_ROUTES.CHAT.id]: Navigation.Chat,
  [PUBLIC_ROUTES.PROMOTIONS.id]: Navigation.Offer,
  [USER_ROUTES.MY_BETS.id]: navigation.MyBets,
  [USER_ROUTES.PROFILE.id]: Navigation.Profile,
  [PROFILE_ROUTES.BONUSES.id]: Navigation.Bonus,
  [PROFILE_ROUTES.MESSAGES.id]: Navigation.Message,
  [PROFILE_ROUTES.USER_DATA.id]: Navigation.PersonalData,
  [PROFILE_ROUTES.DOCUMENTS.id]: Navigation.Document,
  [PROFILE_ROUTES.DEPOSIT.id]: Navigation.Cashin,
  [PROFILE_ROUTES.WITHDRAW.id]: Navigation.Cashout,
  [PROFILE_ROUTES.TRANSACTION_HISTORY.id]: Navigation.Calendar,
  [PROFILE_ROUTES.SETTINGS.id]: Navigation.Settings,
  [SETTINGS_ROUTES.CONSENTS.id]: Navigation.Consent,
  [SETTINGS_ROUTES.LIMITS.id]: Navigation.Limits,
  [SETTINGS_ROUTES.ACCOUNT_SETTINGS.id]: Navigation.AccountSettings,
};

/**
 * A route need not have an icon: NavigationButton checks the result and shows the name alone when
 * there is none.
 */
export const getRouteIcon = (routeId: string) => ownValue(ICONS, routeId);
