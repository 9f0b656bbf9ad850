import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LINE_HEIGHT } from '../rowText';

interface Props {
  /** The star and the clock. */
  status: ReactNode;
  badges: ReactNode;
  names: ReactNode;
  score?: ReactNode;
  odds: ReactNode;
}

/** Where the pieces of a live event stand in a line of a list. */
export function LiveLineLayout({ status, badges, names, score, odds }: Props) {
  return (
    <>
      <View style={liveStyles.header}>
        <View style={liveStyles.start}>{status}</View>
        {badges}
      </View>
      <View style={liveStyles.body}>
        <View style={liveStyles.names}>{names}</View>
        {score}
        {odds}
      </View>
    </>
  );
}

export const liveStyles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    height: LINE_HEIGHT,
  },
  start: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4 },
  body: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, minHeight: 3 * LINE_HEIGHT },
  names: { flex: 1, minWidth: 48 },
});
