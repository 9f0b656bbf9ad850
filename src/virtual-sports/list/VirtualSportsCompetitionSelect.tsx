/*
 * Shows the current competition of the active sport as a button, and opens a modal with all
 * competitions of that sport. Bar and modal read the same hook, so they agree on the list and on
 * the active path. A choice goes to the store, on the web also to the route, and then closes the
 * modal.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES } from '@/app/routes';
import { CompetitionFlag } from '@/event-items';
import { sportHierarchyTabsSelector, useSportHierarchyStoreWithEq } from '@/hierarchy';
import { removeModal, openModal } from '@/kit/modals';
import { isWebApp } from '@/kit/runMode';
import { cn } from '@/kit/styles';
import { Text, TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { decodeSportHierarchyPath } from '@/vocabulary';
import { useActiveNodes } from '../activeNodes';
import { useVirtualSportsStore } from '../store';

const MODAL_KEY = 'virtualSportsCompetitionSelector';
const FLAG_SIZE = 18;

/** The competition on show, which opens the choice of the sport's others. */
export function VirtualSportsCompetitionSelect() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const { competitions, activePath } = useCompetitions();
  // The active path is undefined when the chosen competition is withdrawn. The bar then names the
  // first one, so that the picker can still be opened, but the modal marks none as checked.
  const current = competitions.find(({ path }) => path === activePath) ?? competitions[0];
  if (!current) return null;

  // The store takes the whole path, while the route takes the node ids decoded from it. On the web
  // those ids come back to the list screen as a link, which `useVirtualSportsChoice` stores as the
  // choice in its turn.
  function choose(path: string) {
    useVirtualSportsStore.getState().setActiveCompetitionPath(path);
    const { sportNodeId, competitionNodeId } = decodeSportHierarchyPath(path);
    if (isWebApp) router(DASHBOARD_ROUTES.VIRTUAL_SPORTS.navigate(sportNodeId, competitionNodeId));
    removeModal(MODAL_KEY);
  }

  const openPicker = () =>
    openModal(MODAL_KEY, {
      header: t('sb_virtualSports:sport'),
      contentClassName: 'p-0',
      content: <VirtualSportsCompetitionsModal onChoose={choose} />,
    });

  return (
    <TouchableView
      testID="virtualSportsCompetitionSelector"
      aria-label={`${t('sb_virtualSports:sport')}: ${current.name}`}
      onPress={openPicker}
      className="m-3 h-10 flex-row items-center gap-2 rounded-md border border-border px-3"
    >
      <CompetitionFlag icon={current.icon} size={FLAG_SIZE} />
      <Text numberOfLines={1} className="flex-1 font-medium">
        {current.name}
      </Text>
      <Chevron direction="down" />
    </TouchableView>
  );
}

/**
 * Reads the competitions itself instead of taking them as props: its element is made once, on the
 * press, and would otherwise keep the list of that moment while the offer changes.
 */
function VirtualSportsCompetitionsModal({ onChoose }: { onChoose: (path: string) => void }) {
  const { competitions, activePath } = useCompetitions();
  return competitions.map(({ path, icon, name }) => (
    <TouchableView
      key={path}
      role="radio"
      aria-checked={path === activePath}
      onPress={() => onChoose(path)}
      className={cn(
        'h-12 flex-row items-center gap-2 border-l-3 px-3',
        path === activePath ? 'border-primary bg-base-400' : 'border-base-600 bg-base-600',
      )}
    >
      <CompetitionFlag icon={icon} size={FLAG_SIZE} />
      <Text numberOfLines={1} className="flex-1 text-lg">
        {name}
      </Text>
    </TouchableView>
  ));
}

function useCompetitions() {
  const { sportPath = '', competitionPath } = useActiveNodes();
  const competitions = useSportHierarchyStoreWithEq(
    sportHierarchyTabsSelector(sportPath, 'virtual'),
  );
  return { competitions, activePath: competitionPath };
}
