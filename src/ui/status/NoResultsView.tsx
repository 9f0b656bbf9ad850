/*
 * Lays out an icon, a title, a description and a button in a centred column. Each part is left out
 * when its prop is missing, so the same view serves a bare message and one with a way on. It holds
 * no state: the caller decides when it appears and what the button does.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Box, Button, Text } from '@/kit/ui';

interface NoResultsViewProps {
  icon?: ReactNode;
  title?: string;
  /**
   * Laid inside a Text, whose style it takes. An empty string or 0 counts as no description.
   */
  description?: ReactNode;
  /** The way on. */
  action?: { title: string; onPress: () => void };
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** What a list or a section shows when it is empty or has failed. */
export function NoResultsView({
  icon,
  title,
  description,
  action,
  containerStyle,
  titleStyle,
  descriptionStyle,
  testID,
}: NoResultsViewProps) {
  return (
    <Box className="mt-2 items-center" style={containerStyle} testID={testID}>
      {icon}
      {!!title && (
        <Text
          as="h2"
          className="mt-10 text-center text-4xl leading-9 font-semibold"
          style={titleStyle}
        >
          {title}
        </Text>
      )}
      {!!description && (
        <Text className="mt-2 text-center text-xl leading-6 text-base-100" style={descriptionStyle}>
          {description}
        </Text>
      )}
      {action && (
        <Button
          variant="outline"
          size="big"
          className="mt-6 px-6"
          onPress={() => action.onPress()}
          testID="no-results-action"
        >
          {action.title}
        </Button>
      )}
    </Box>
  );
}
