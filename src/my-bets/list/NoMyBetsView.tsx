/*
 * Fills the place of the list when a tab has no bets, with texts that depend on the tab and on
 * whether the dates are narrowed. Only without such a filter does it offer the way to the betting
 * offer.
 */
import type { ReactElement } from 'react';
import { type RefreshControlProps, ScrollView, StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { NoResultsFound } from '@/ui/icons';
import { NoResultsView, useOfferAction } from '@/ui/status';
import type { TabStatus } from '../model/vocabulary';

/**
 * Beside `FILTERED` the keys are the tab statuses themselves, so a status picks its title and
 * description directly.
 */
const TEXTS = {
  FILTERED: ['sb_myBets:noResultsFilterTitle', 'sb_myBets:noResultsFilterDescription'],
  OPEN: ['sb_myBets:noResultsOpenTitle', 'sb_myBets:noResultsOpenDescription'],
  COMPLETED: ['sb_myBets:noResultsTitle', 'sb_myBets:noResultsDescription'],
} as const;

interface Props {
  tabStatus: TabStatus;
  isActiveCalendarFilter?: boolean;
  RefreshControl?: ReactElement<RefreshControlProps>;
}

export function NoMyBetsView({ tabStatus, isActiveCalendarFilter, RefreshControl }: Props) {
  const { t } = useRazoruzuTranslation();
  const seeOffer = useOfferAction();
  // The filter outranks the tab: `COMPLETED` with narrowed dates takes the `FILTERED` texts.
  const [title, description] = TEXTS[isActiveCalendarFilter ? 'FILTERED' : tabStatus];

  // Scrollable although the content is short, because the refresh control needs a scroll view to
  // be pulled.
  return (
    <ScrollView refreshControl={RefreshControl}>
      <NoResultsView
        icon={<NoResultsFound width={90} height={90} />}
        title={t(title)}
        description={t(description)}
        // A narrowed range of dates has its own way back above the list.
        action={isActiveCalendarFilter ? undefined : seeOffer}
        containerStyle={styles.view}
        titleStyle={styles.title}
        testID="noMyBetsView"
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  view: { paddingTop: 32, paddingHorizontal: 16 },
  title: { marginTop: 36 },
});
