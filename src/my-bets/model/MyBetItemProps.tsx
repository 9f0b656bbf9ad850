import { type ReactNode, useMemo } from 'react';
import { createRequiredContext } from '@/kit/hooks';
import { type ThemeColors, themes } from '@/ui/theme';
import { type BetReader, type BetRule, createBetReader } from './betReader';
import { useMyBetsProps } from './MyBetsProps';
import { isFantasyBet } from './status';
import { useMyBetsStoreWithEq } from './store';

interface MyBetItemProps {
  myBetId: string;
  variant: 'list' | 'details';
  isFantasy: boolean;
  /** A fantasy bet keeps its own colours inside the dark app. */
  themeColors: ThemeColors;
  read: BetReader;
}

const [MyBetItemPropsContext, useMyBetItemProps] =
  createRequiredContext<MyBetItemProps>('MyBetItemPropsProvider');

export { useMyBetItemProps };

type Props = Pick<MyBetItemProps, 'myBetId'> &
  Partial<Pick<MyBetItemProps, 'variant'>> & { children: ReactNode };

/** Names the bet for every piece of a card. It stands inside a `MyBetsPropsProvider`. */
export function MyBetItemPropsProvider({ myBetId, variant = 'list', children }: Props) {
  const { sharedBet } = useMyBetsProps();
  const read = useMemo(() => createBetReader(myBetId, sharedBet), [myBetId, sharedBet]);
  const isFantasy = useMyBetsStoreWithEq((state) => read(state, isFantasyBet));
  const themeColors = themes[isFantasy ? 'fantasy' : 'dark'].colors;

  return (
    <MyBetItemPropsContext value={{ myBetId, variant, isFantasy, themeColors, read }}>
      {children}
    </MyBetItemPropsContext>
  );
}

/** What a rule says of the card's bet. The caller renders again only when its content changes. */
export function useBet<T>(rule: BetRule<T>): T {
  const { read } = useMyBetItemProps();
  return useMyBetsStoreWithEq((state) => read(state, rule));
}
