import { useRazoruzuTranslation } from '@/app/i18n';
import { isPassing, showToast, useToastStore } from '@/kit/toasts';
import { Box, PressShield, Text } from '@/kit/ui';
import { Toast } from './Toast';
import { ToastText } from './ToastText';

/**
 * The newest of the toasts that stay until they are closed, and how many wait behind it. It covers
 * nothing: it takes its room from the screens above it. At their foot little moves when it comes, and
 * nothing while the keyboard is open. Mounted once, as the last of their column.
 */
export function StayingToasts() {
  const { t } = useRazoruzuTranslation();
  const staying = useToastStore((state) => state.toasts).filter((toast) => !isPassing(toast));
  const newest = staying.at(-1);

  return (
    <>
      {newest && (
        <Box className="bg-black p-2">
          <Toast
            key={newest.id}
            type={newest.type}
            title={newest.title}
            message={<ToastText toast={newest} />}
            onHide={() => showToast.hide(newest.id)}
            className="max-w-[514px] self-center"
          />
          {staying.length > 1 && (
            <Text className="mt-1 text-center text-sm text-white">
              {t('sb_base:toast.more', { count: staying.length - 1 })}
            </Text>
          )}
        </Box>
      )}
      {/* What has moved must not take a press that was meant for something else. */}
      <PressShield key={newest?.id} />
    </>
  );
}
