import { Text, View } from 'react-native';
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { Filters } from '@/kit/icons';
import { openModal } from '@/kit/modals';
import { TouchableView } from '@/kit/ui';
import {
  currentActiveMarketTypeSelector,
  hasTotalMarketsSelector,
  useActiveMarketStore,
} from '@/offer/active-market';
import { useBaseMarkets } from '@/offer/configuration';
import { type MarketType, useMarketTypes } from '@/offer/market-types';
import { Chevron } from '@/ui/chevron';
import { SkeletonLoader, SkeletonWrapper } from '@/ui/skeleton';
import { createThemedStyles } from '@/ui/theme';
import { ODDS_WIDTH } from '../../odds/EventItemBetNowOrSelections';
import { ONE_LINE, rowText } from '../../rowText';
import { MARKET_MODAL_KEY, MarketModalItems } from './MarketModalItems';
import { getActiveMarket, getActiveMarketName } from './marketNames';
import { TotalMarketSwitcher } from './TotalMarketSwitcher';

const SKELETON_TIMEOUT_MS = 2000;

/** The bar above a list: names the market that the sport's rows show, and lets one change it. */
export function HeaderContainer({ sportId, isLoading }: { sportId: string; isLoading?: boolean }) {
  const styles = useStyles();
  const { getMarketTypeById } = useMarketTypes();
  const baseMarkets = useBaseMarkets();
  const typeId = useActiveMarketStore(currentActiveMarketTypeSelector(sportId));
  const hasTotals = useActiveMarketStore(hasTotalMarketsSelector(sportId));
  const type =
    typeId && baseMarkets.getBaseMarketByActiveMarketId(sportId, typeId, getMarketTypeById);
  const bar = [styles.bar, hasTotals && styles.barWithTotals];

  return (
    <SkeletonWrapper
      key={sportId}
      isLoading={isLoading}
      timeout={SKELETON_TIMEOUT_MS}
      fallback={<View style={bar} />}
      layoutSkeleton={
        <View style={bar}>
          <SkeletonLoader height={15} minWidth={100} />
          <SkeletonLoader height={15} minWidth={187} />
        </View>
      }
    >
      <View testID="active-market-header" style={bar}>
        {!!type && <MarketTitle sportId={sportId} type={type} />}
        {!!type &&
          (hasTotals ? (
            <TotalMarketSwitcher sportId={sportId} type={type} />
          ) : (
            <ActiveMarket type={type} />
          ))}
      </View>
    </SkeletonWrapper>
  );
}

function MarketTitle({ sportId, type }: { sportId: string; type: MarketType }) {
  const { t } = useRazoruzuTranslation();
  const language = useLanguage();
  const styles = useStyles();

  const openPicker = () =>
    openModal(MARKET_MODAL_KEY, {
      icon: <Filters width={24} height={24} />,
      header: t('sb_sports:market'),
      contentClassName: 'p-0',
      content: <MarketModalItems sportId={sportId} />,
    });

  return (
    <TouchableView animateOpacity={false} onPress={openPicker} style={styles.picker}>
      <Text {...ONE_LINE} style={styles.title}>
        {getActiveMarketName(type, language)}
      </Text>
      <Chevron direction="down" size={12} />
    </TouchableView>
  );
}

function ActiveMarket({ type }: { type: MarketType }) {
  const language = useLanguage();
  const styles = useStyles();
  return (
    <View style={styles.labels}>
      {getActiveMarket(type, language).map((label, index) => (
        <Text key={index} {...ONE_LINE} style={styles.label}>
          {label}
        </Text>
      ))}
    </View>
  );
}

const useStyles = createThemedStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.spacing.sm,
    height: 32,
    paddingHorizontal: theme.spacing.sm,
    borderBottomWidth: 1,
    borderColor: theme.colors.divider1,
    backgroundColor: theme.colors.dark600,
  },
  barWithTotals: { height: 36 },
  picker: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', flexShrink: 1 },
  title: { ...rowText(theme, 'md', '500'), flexShrink: 1 },
  labels: { flexDirection: 'row', gap: 8, width: ODDS_WIDTH },
  label: { ...rowText(theme, 'md'), flex: 1, textAlign: 'center', color: theme.colors.dark100 },
}));
