/*
 * Draws one player of the picker as a radio row. It keeps no state: the caller says whether the
 * row is active and gets the press.
 */
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';

/**
 * Exported so that code placing the rows can count on this height; a long name is clipped, not
 * given a taller row.
 */
export const PLAYER_ROW_HEIGHT = 56;

interface Props {
  name: string;
  isActive: boolean;
  onPress: () => void;
}

/**
 * The left border is there, transparent, on an inactive row too, so the name does not shift when
 * the row becomes active.
 */
export function TopPlayersListItem({ name, isActive, onPress }: Props) {
  return (
    <TouchableView
      role="radio"
      aria-checked={isActive}
      className={cn(
        'flex-row items-center gap-3 overflow-hidden border-l-[3px] border-transparent pr-4 pl-[15px]',
        isActive && 'border-primary bg-muted',
      )}
      style={{ height: PLAYER_ROW_HEIGHT }}
      onPress={onPress}
    >
      <Box
        className={cn(
          'size-3 items-center justify-center rounded-full border border-white',
          isActive && 'border-primary',
        )}
      >
        {isActive && <Box className="size-[7px] rounded-full bg-primary" />}
      </Box>
      <Text
        numberOfLines={3}
        className={cn('flex-1 leading-5.5', !isActive && 'text-muted-foreground')}
      >
        {name}
      </Text>
    </TouchableView>
  );
}
