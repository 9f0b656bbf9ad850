/*
 * Shows the three tab families, underlined, simple underlined and badge, on constant data. The
 * section owns the selection for the sport, period and filter rows and passes it back down, so a
 * press travels through a setter and a re-render before a tab looks active. The badge rows all
 * read one filter value, which makes them change together. The bet type row gets neither an active
 * tab nor a change handler from here.
 */
import { useState } from 'react';
import { Text } from '@/kit/ui';
import { StarFilled } from '@/ui/icons';
import {
  BadgeSize,
  BadgeTabs,
  BadgeVariant,
  SimpleUnderlinedTabItem,
  SimpleUnderlinedTabs,
  UnderlinedTabs,
  type BadgeTabRecord,
  type TabRecord,
} from '@/ui/tabs';
import { Sample, Section } from '../Section';

const BET_TYPES: TabRecord[] = [
  { id: 'single', title: 'Pojedynczy' },
  { id: 'combo', title: 'AKO' },
  { id: 'multiwin', title: 'Multiwin', badge: true },
  { id: 'system', title: 'System', disabled: true },
];
/**
 * SmallStar is read here while the module loads, before its declaration further down. That works
 * because function declarations are hoisted; a const arrow function there would throw at this
 * point.
 */
const SPORTS: TabRecord[] = [
  { id: 'boosted', title: 'Top kursy', icon: SmallStar, withTitleColor: true },
  { id: 'football', title: 'Piłka nożna' },
  { id: 'tennis', title: 'Tenis' },
  { id: 'basketball', title: 'Koszykówka' },
  { id: 'volleyball', title: 'Siatkówka' },
];
/**
 * Builds a lookup keyed by tab id, where the id doubles as the icon's path: 'football' becomes {
 * path: 'football', dir: { active: 'graphical/sport', inactive: 'system/sport' } }. Renaming an id
 * in SPORTS therefore changes the icon path too.
 */
const SPORT_ICONS = Object.fromEntries(
  SPORTS.map(({ id }) => [
    id,
    { path: id, dir: { active: 'graphical/sport', inactive: 'system/sport' } },
  ]),
);
const PERIODS = ['Mecz', '1. połowa', '2. połowa'];
/**
 * The last four filters use their title as id, so 'Gole' gives { id: 'Gole', title: 'Gole' }.
 * Titles must stay distinct, or two badges would share an id.
 */
const FILTERS: BadgeTabRecord[] = [
  { id: 'top', title: 'Top', beforeAddon: (color) => <SmallStar color={color} /> },
  ...['Gole', 'Rzuty rożne', 'Kartki', 'Zawodnicy'].map((title) => ({ id: title, title })),
];

export function TabsSection() {
  const [sport, setSport] = useState('football');
  const [period, setPeriod] = useState('Mecz');
  // Starts undefined, which matches no id in FILTERS, so no badge is selected until the first
  // press.
  const [filter, setFilter] = useState<string>();
  const pills = { tabs: FILTERS, activeTabId: filter, onChange: setFilter };

  return (
    <Section title="Tabs">
      <Sample label="Sharing the width, with a novelty and a disabled tab">
        <UnderlinedTabs tabs={BET_TYPES} />
      </Sample>
      <Sample label={`Scrolling, with icons and a counter: ${sport}`}>
        <UnderlinedTabs
          scrollEnabled
          tabs={SPORTS}
          icons={SPORT_ICONS}
          badges={{ tennis: <Text className="text-md text-primary">12</Text> }}
          activeTab={sport}
          onChange={setSport}
          testID="sport-tabs"
        />
      </Sample>
      <Sample label="Simple">
        <SimpleUnderlinedTabs
          data={PERIODS}
          keyExtractor={(title) => title}
          renderItem={({ item }) => (
            <SimpleUnderlinedTabItem
              title={item}
              isActive={item === period}
              onPress={() => setPeriod(item)}
            />
          )}
        />
      </Sample>
      {Object.values(BadgeSize).map((size) => (
        <Sample key={size} label={`Badges ${size}, scrolling`}>
          <BadgeTabs {...pills} scrollEnabled size={size} variant={BadgeVariant.FILLED} />
        </Sample>
      ))}
      <Sample label="Badges outlined, wrapping">
        <BadgeTabs {...pills} size={BadgeSize.XL} variant={BadgeVariant.OUTLINED} />
      </Sample>
      <Sample label="Badges loading">
        <BadgeTabs {...pills} isLoading size={BadgeSize.SM} variant={BadgeVariant.OUTLINED} />
      </Sample>
    </Section>
  );
}

function SmallStar({ color }: { color?: string }) {
  return <StarFilled color={color} width={14} height={14} />;
}
