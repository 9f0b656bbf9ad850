/*
 * Lets the customer switch to another competition of the same category from the heading. A press
 * opens a modal whose rows come from the hierarchy store, and choosing a row calls back into the
 * heading component, which scrolls, navigates and closes the modal. The modal's content gets all
 * it needs about the screen as props, and reads only the paths and names from the store.
 */
import {
  LayoutAnimationConfig,
  LinearTransition,
  SlideInRight,
  SlideOutRight,
} from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import {
  sportHierarchyAllPathsSelector,
  sportHierarchyNameSelector,
  useSportHierarchyStore,
  useSportHierarchyStoreWithEq,
} from '@/hierarchy';
import { openModal, removeModal } from '@/kit/modals';
import { AnimatedBox } from '@/kit/motion';
import { reconnect } from '@/kit/network';
import { HeadingButton, Text } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { Filters } from '@/ui/icons';
import { ModalOption } from '@/ui/modal';
import { Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import { usePrematchList } from '../list/PrematchListProvider';
import { usePrematchParams } from '../list/PrematchParamsProvider';
import { competitionTarget } from '../tree/nodeTarget';
import { useCompetition } from './useCompetition';

const MODAL_KEY = 'prematch-competitions-modal';

/** The competition's name, which opens the choice of the others in its category. */
export function PrematchCompetitionsModal() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const list = usePrematchList();
  const { shown } = usePrematchParams();
  const { name } = useCompetition();

  // Runs for the competition already shown too: nothing here compares the path with the current
  // one. The modal is closed by the same key that opened it.
  function choose(path: string) {
    list?.scrollToTop();
    router(competitionTarget(path));
    removeModal(MODAL_KEY);
  }

  // The content element is built at the press, so it holds the `shown` paths and the `choose` of
  // that render. The list of competitions inside is still live, as it comes from the store.
  const openPicker = () =>
    openModal(MODAL_KEY, {
      icon: <Filters width={24} height={24} />,
      header: t('sb_base:competition'),
      contentClassName: 'p-0',
      content: <PrematchCompetitionsModalContent {...shown} onChoose={choose} />,
    });

  // The box is keyed by the name, so a new name mounts a new box that slides in while the old one
  // slides out. `skipEntering` leaves out the slide when the heading itself first appears, and
  // `skipExiting` when it goes.
  return (
    <HeadingButton
      level={2}
      testID="competition-picker"
      aria-label={`${t('sb_base:competition')}: ${name}`}
      onPress={openPicker}
      className="min-h-10 flex-row items-center"
    >
      <LayoutAnimationConfig skipEntering skipExiting>
        <AnimatedBox
          key={name}
          entering={SlideInRight}
          exiting={SlideOutRight}
          layout={LinearTransition}
          className="max-w-50"
        >
          <Text numberOfLines={1} className="text-md leading-6 font-medium">
            {name}
          </Text>
        </AnimatedBox>
      </LayoutAnimationConfig>
      <Chevron direction="down" />
    </HeadingButton>
  );
}

interface PickerProps {
  categoryPath: string;
  /** The one that the screen shows. */
  competitionPath: string;
  onChoose: (path: string) => void;
}

function PrematchCompetitionsModalContent(props: PickerProps) {
  // No paths counts as still loading, so the three skeletons stay until the store has at least
  // one.
  const paths = useSportHierarchyStoreWithEq(
    sportHierarchyAllPathsSelector(props.categoryPath, 'prematch'),
  );
  return (
    <SkeletonWrapper
      isLoading={paths.length === 0}
      onRetry={reconnect}
      layoutSkeleton={<Skeletons number={3} className="p-2" skeletonClassName="h-10" />}
    >
      {paths.map((path, index) => (
        <PrematchCompetitionsModalItem key={path} {...props} path={path} isFirst={index === 0} />
      ))}
    </SkeletonWrapper>
  );
}

function PrematchCompetitionsModalItem(props: PickerProps & { path: string; isFirst: boolean }) {
  const { categoryPath, competitionPath, path, isFirst, onChoose } = props;
  // Each row selects its own name, so that a changed name concerns that row alone. Until there is
  // one, the title is empty.
  const name = useSportHierarchyStore(sportHierarchyNameSelector(categoryPath, 'prematch', path));
  return (
    <ModalOption
      title={name ?? ''}
      isChosen={path === competitionPath}
      isFirst={isFirst}
      onPress={() => onChoose(path)}
    />
  );
}
