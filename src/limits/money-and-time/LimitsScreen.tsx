import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { useRefreshOnVisit } from '@/kit/useRefreshOnVisit';
import {
  LIMIT_MAPPINGS,
  type LimitItem,
  limitValueText,
  refreshLimits,
  useLimitsData,
  useWaitingLimits,
} from '@/limit-rules';
import { Button } from '@/ui/button';
import { SettingsSection } from '@/ui/data-preview';
import { SkeletonLoader } from '@/ui/skeleton';
import { LoadingFailed } from '@/ui/status';
import { LimitRow } from './LimitRow';
import { LimitsForm } from './LimitsForm';

/** How much the customer may deposit, and how long play, in a day and in a month. */
export function LimitsScreen() {
  const { t } = useRazoruzuTranslation();
  const { data: limits, isLoading, isLoadingError, refetch } = useLimitsData();
  const [isEditing, setEditing] = useState(false);
  useRefreshOnVisit(refreshLimits);
  useWaitingLimits(limits);

  return (
    <SettingsSection title="vm_common:account.limits.limitsLabel" testID="limits-section">
      <Text className="leading-5 text-card-foreground" testID="limits-informations">
        {t('vm_common:account.limits.limitsValue')}
      </Text>
      {isLoading && <LoadingLimits />}
      {isLoadingError && (
        <LoadingFailed
          title={t('vm_common:account.limits.loadingFailed')}
          onRetry={refetch}
          className="py-4"
        />
      )}
      {isEditing && <LimitsForm limits={limits} onEnd={() => setEditing(false)} />}
      {!isEditing && !isLoadingError && (
        <LimitsView limits={limits} onEdit={() => setEditing(true)} />
      )}
    </SettingsSection>
  );
}

function LoadingLimits() {
  return LIMIT_MAPPINGS.map(({ id }) => (
    <Box key={id} className="gap-2">
      <SkeletonLoader height={16} wrapperStyle={{ width: '30%' }} />
      <SkeletonLoader height={16} wrapperStyle={{ width: '70%' }} />
    </Box>
  ));
}

function LimitsView({ limits, onEdit }: { limits: LimitItem[]; onEdit: () => void }) {
  const { t } = useRazoruzuTranslation();
  return (
    <>
      {limits.length > 0 && (
        <Box className="gap-4" testID="limits-data-list">
          {limits.map((limit) => (
            <LimitRow key={limit.type.code} limit={limit}>
              {!!limit.currentValue && (
                <Text className="text-xl" testID={`limitsDataPreview-${limit.type.name}`}>
                  {limitValueText(limit.currentValue, limit.extended.isTimeUnit, t)}
                </Text>
              )}
            </LimitRow>
          ))}
        </Box>
      )}
      <Button
        size="big"
        title={t('vm_common:account.limits.editLimitsButtonLabel')}
        disabled={limits.every(({ extended }) => extended.isPending)}
        onPress={onEdit}
        testID="limitsEditSaveButton"
      />
    </>
  );
}
