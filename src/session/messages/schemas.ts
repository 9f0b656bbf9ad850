/*
 * Reads the answers about messages and shapes them for display while parsing: the counter becomes
 * a bare number, times become text and types become tabs with title keys.
 */
import { z } from 'zod';
import { DATE_FORMATS, formatDate } from '@/app/format';
import { getLanguage, hasText } from '@/app/i18n';
import { optionalFields } from '@/kit/data';

export const MessagesCounter = z
  .object({ unreadCount: z.number() })
  .transform(({ unreadCount }) => unreadCount);

/**
 * The language is read at parsing time, so a message already parsed keeps its text when the
 * language changes.
 */
const ShownTime = z
  .number()
  .transform((ms) => formatDate(ms, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM_V2, getLanguage()));

export const MessageResponse = z.object({
  taskId: z.number(),
  ...optionalFields({
    subject: z.string(),
    message: z.string(),
    groupId: z.number(),
    regDate: ShownTime,
  }),
});

/**
 * Only taskId is required, but one message without it fails the whole list.
 */
export const MessagesResponse = z.array(MessageResponse);

const TYPE_TEXTS = 'vm_common:account.messages.types.';

/** The inbox's tabs: all messages, then each type that the server names, perhaps a new one. */
export const MessagesTypes = z
  .array(z.object({ enumName: z.string(), type: z.number() }))
  .transform((types) =>
    [{ enumName: 'ALL', type: 0 }, ...types].map(({ enumName, type }) => {
      const title = `${TYPE_TEXTS}${enumName.toLowerCase()}`;
      // WARNINGS looks up the key ending in "warnings"; a type without a text falls back to the
      // standard title, so a raw key is not shown.
      return { id: type, type: enumName, title: hasText(title) ? title : `${TYPE_TEXTS}standard` };
    }),
  );
