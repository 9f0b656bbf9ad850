import { z } from 'zod';
import { DATE_FORMATS, formatDate } from '@/app/format';
import { getLanguage } from '@/app/i18n';

export const MessagesCounter = z
  .object({ unreadCount: z.number() })
  .transform(({ unreadCount }) => unreadCount);

const ShownTime = z
  .number()
  .transform((ms) => formatDate(ms, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM_V2, getLanguage()));

export const MessageResponse = z.object({
  taskId: z.number(),
  profile: z.string(),
  subject: z.string(),
  message: z.string().optional(),
  expDate: ShownTime,
  regDate: ShownTime,
  status: z.string(),
  groupId: z.number(),
});

export const MessagesResponse = z.array(MessageResponse);

/** The inbox's tabs: all messages, then each type that the server names. */
export const MessagesTypes = z
  .array(z.object({ enumName: z.string(), type: z.number() }))
  .transform((types) =>
    [{ enumName: 'ALL', type: 0 }, ...types].map(({ enumName, type }) => ({
      id: type,
      type: enumName,
      title: `vm_common:account.messages.types.${enumName.toLowerCase()}`,
    })),
  );
