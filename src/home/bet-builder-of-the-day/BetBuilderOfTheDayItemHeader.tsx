/*
 * Draws the top strip of a card: the icons of sport and competition, the two competitors one above
 * the other, and the start time over an optional link to the details. The card hands in the
 * builder it has already read, so this part needs no store of its own. The badge is placed
 * absolutely and takes no room in the row.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { CompetitionFlag, SportIcon } from '@/event-items';
import { useSportHierarchyDetails } from '@/hierarchy';
import { Box } from '@/kit/ui';
import { CardText } from '../sections/CardText';
import { DetailsLink } from '../sections/DetailsLink';
import { useStartText } from '../sections/readyBets';
import { BetBuilderOfTheDayBadge } from './ornaments';
import type { Builder } from './useBuilder';

const TEAM_NAME = 'text-md leading-4.5 font-semibold';

interface Props {
  /**
   * This type leaves out the price, so nothing here can depend on it.
   */
  builder: Builder;
  /** Absent when the card shows all legs. */
  onDetails?: () => void;
}

export function BetBuilderOfTheDayItemHeader({ builder, onDetails }: Props) {
  const { t } = useRazoruzuTranslation();
  // One lookup serves both icons: it is given the sport's node id for the first and the
  // competition's path for the second.
  const { getDetail } = useSportHierarchyDetails();
  // The details modal words its start time with the same hook, so both read alike.
  const getStartText = useStartText();

  return (
    <Box
      testID={`bbotd-header-${builder.id}`}
      className="h-text-14 flex-row items-center gap-2 bg-background px-2 pt-2"
    >
      <Box testID="bbot-header-icons" className="flex-row">
        <SportIcon
          icon={getDetail(builder.sportNodeId).icon}
          size={18}
          alt="bet builder of the day sport icon"
          testID="bbotd-sport-icon"
        />
        <Box className="-ml-1">
          <CompetitionFlag
            icon={getDetail(builder.competitionPath).icon}
            size={18}
            alt="bet builder of the day competition icon"
          />
        </Box>
      </Box>
      <Box className="flex-1">
        <CardText testID="bbotd-header-home" className={TEAM_NAME}>
          {builder.competitor1}
        </CardText>
        <CardText testID="bbotd-header-away" className={TEAM_NAME}>
          {builder.competitor2}
        </CardText>
      </Box>
      <Box className="items-end">
        <CardText testID="bbotd-header-time" className="text-sm leading-3.5 text-base-100">
          {getStartText(builder.startEventDate)}
        </CardText>
        {onDetails && (
          <DetailsLink
            testID="bbotd-header-details"
            title={t('sb_base:details')}
            onPress={onDetails}
          />
        )}
      </Box>
      <BetBuilderOfTheDayBadge />
    </Box>
  );
}
