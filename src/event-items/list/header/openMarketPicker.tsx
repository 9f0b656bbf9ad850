import type { ReactElement } from 'react';
import { getLanguage, translatorOf } from '@/app/i18n';
import { openModal } from '@/kit/modals';
import { Filters } from '@/ui/icons';

/** The modal in which the market of a list's rows is picked. */
export function openMarketPicker(modalKey: string, options: ReactElement) {
  openModal(modalKey, {
    icon: <Filters width={24} height={24} />,
    header: translatorOf(getLanguage())('sb_sports:market'),
    contentClassName: 'p-0',
    content: options,
  });
}
