import type { ReactElement } from 'react';
import { getLanguage, translatorOf } from '@/app/i18n';
import { Filters } from '@/kit/icons';
import { openModal } from '@/kit/modals';

/** The modal in which the market of a list's rows is picked. */
export function openMarketPicker(modalKey: string, options: ReactElement) {
  openModal(modalKey, {
    icon: <Filters width={24} height={24} />,
    header: translatorOf(getLanguage())('sb_sports:market'),
    contentClassName: 'p-0',
    content: options,
  });
}
