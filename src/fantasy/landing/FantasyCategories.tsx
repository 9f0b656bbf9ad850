import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { fantasyTestProps } from '@/app/testIds';
import { Box, Text, TouchableView } from '@/kit/ui';
import { CATEGORIES } from '../categories';
import { ImageGradient } from '../pictures';

/** The tiles that lead to the three lists. */
export function FantasyCategories() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();

  return (
    <Box testID={fantasyTestProps.fantasyCategories} className="flex-row gap-3">
      {Object.values(CATEGORIES).map(({ title, picture, listRoute }) => (
        <TouchableView
          key={title}
          role="link"
          testID={fantasyTestProps.fantasyCategory}
          onPress={() => router(listRoute.navigate)}
          className="h-12 flex-1 justify-center overflow-hidden rounded-md border border-border/60 bg-base-600"
        >
          <ImageGradient src={picture} />
          <Text numberOfLines={1} className="px-2 leading-5.5 font-semibold">
            {t(title)}
          </Text>
        </TouchableView>
      ))}
    </Box>
  );
}
