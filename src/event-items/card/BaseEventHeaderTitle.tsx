/*
 * Writes the title of a card's header, with the market's name after the competition if a flag asks
 * for it. Whether it is a link hangs on one value, `route`, which needs both a list that wants
 * links and a row that yields a route.
 */
import { Text } from 'react-native';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useUnifiedRouter } from '@/app/router';
import { useEvent } from '@/offer/event';
import {
  popularEventDataMarketNameSelector,
  unifiedEventDataLeagueRouteConfigSelector,
  useEventDataStore,
  useEventDataStoreWithEq,
} from '../row-data';
import { useHeaderStyles } from './useHeaderStyles';

/** The competition, as a link where the list wants one; on the home page also the market shown. */
export function BaseEventHeaderTitle({ competitionName }: { competitionName: string }) {
  const styles = useHeaderStyles();
  const router = useUnifiedRouter();
  const { eventId, competitionLink } = useEvent();
  const route = useEventDataStoreWithEq((row) =>
    competitionLink ? unifiedEventDataLeagueRouteConfigSelector(row) : undefined,
  );
  const marketName = useEventDataStore(popularEventDataMarketNameSelector);
  const showsMarket = useFeaturesStore(
    isFeatureActiveSelector(FEATURES.POPULAR_MARKET_NAME_ENABLED),
  );

  // Without a route, the role, test id, press handler and link style all fall away together,
  // leaving plain text. The separator needs a name before it: "League" and "Winner" give "League |
  // Winner", an empty competition just "Winner".
  return (
    <Text
      numberOfLines={1}
      role={route && 'link'}
      testID={route && `eventLeagueLink.${eventId}`}
      onPress={route && (() => router(route))}
      style={[styles.title, route && styles.link]}
    >
      <Text testID={`base-event-header-competition-name-${eventId}`}>{competitionName}</Text>
      {showsMarket && marketName && (
        <Text testID="base-event-header-market-name">
          {competitionName ? ` | ${marketName}` : marketName}
        </Text>
      )}
    </Text>
  );
}
