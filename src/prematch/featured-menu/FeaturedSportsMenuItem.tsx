/*
 * Renders one featured entry as a pressable link: a sport icon, a competition flag that slightly
 * overlaps it, and the name. The icons are looked up in the hierarchy details by the entry's own
 * node ids, while the name is handed in by the caller. A press hides the keyboard first and then
 * routes to the target that `entryTarget` picks for the entry's type.
 */
import { Keyboard } from 'react-native';
import { useUnifiedRouter } from '@/app/router';
import { CompetitionFlag, SportIcon } from '@/event-items';
import { useSportHierarchyDetails } from '@/hierarchy';
import { Box, Text, TouchableView } from '@/kit/ui';
import { competitionPathOf, entryTarget, type FeaturedEntry } from './entry';

export function FeaturedSportsMenuItem({ entry, name }: { entry: FeaturedEntry; name: string }) {
  const { id } = entry;
  const router = useUnifiedRouter();
  const { getDetail } = useSportHierarchyDetails();
  // The sport id may be null or undefined, in which case the lookup gets an empty string.
  const sport = getDetail(entry.sportNodeId ?? '');
  const competition = getDetail(competitionPathOf(entry));

  const open = () => {
    Keyboard.dismiss();
    router(entryTarget(entry, name));
  };

  return (
    <TouchableView
      testID={`featuredSportsMenuItem_${id}`}
      role="link"
      onPress={open}
      className="min-h-10 flex-row items-center gap-2 rounded-sm bg-base-600 px-2 py-2.5"
    >
      <Box aria-hidden className="h-5 flex-row items-center">
        <SportIcon
          testID={`featuredSportsMenuItemSportIcon_${sport.icon}`}
          icon={sport.icon}
          size={20}
        />
        <Box
          testID={`featuredSportsMenuItemCategoryIcon_${competition.icon}`}
          className="-ml-1 overflow-hidden rounded-full border border-base-600"
        >
          <CompetitionFlag icon={competition.icon} size={20} />
        </Box>
      </Box>
      <Text numberOfLines={5} className="flex-1 text-md leading-5">
        {name}
      </Text>
    </TouchableView>
  );
}
