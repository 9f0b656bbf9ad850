import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LegacyImage } from '@/ui/images';
import { useRefreshControl } from '@/ui/scroll';
import { NoResultsView } from '@/ui/status';

interface Props extends Pick<
  ComponentProps<typeof NoResultsView>,
  'title' | 'description' | 'action'
> {
  /** The name of a picture on the content server. */
  name?: string;
  testID?: string;
}

/** A page of `NoEventsView` alone, which can be pulled like the list that it stands for. */
export function NoResultsViewWithIcon(props: Props) {
  const { uniqueKey, RefreshControl } = useRefreshControl();
  return (
    <ScrollView key={uniqueKey} refreshControl={RefreshControl} contentContainerStyle={styles.page}>
      <NoEventsView {...props} />
    </ScrollView>
  );
}

/** What a list shows when it has no events. */
export function NoEventsView({ name = 'NoLiveIcon', testID = 'no-results-view', ...texts }: Props) {
  return (
    <NoResultsView
      {...texts}
      testID={testID}
      containerStyle={styles.view}
      titleStyle={styles.title}
      icon={
        <LegacyImage
          aria-hidden
          testID="no-results-view-icon"
          src={`/graphical/nocontent/${name}.svg`}
          alt={`No results icon: ${name}`}
          width={90}
          height={90}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 16 },
  view: { marginTop: 60 },
  title: { marginTop: 10 },
});
