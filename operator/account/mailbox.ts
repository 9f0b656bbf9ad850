import { z } from 'zod';
import { type Area, report } from '../frame/area';
import { timeText } from '../frame/clock';
import type { Frame } from '../frame/frame';

/** An e-mail, or a text message to a phone number. */
type Mail = { at: string; to: string; subject: string; code: string; link?: string };

/** Nothing is really sent: whoever waits for a code looks in here. */
export function createMailbox({ clock }: Frame) {
  const mails: Mail[] = [];
  return {
    mails,
    send: (mail: Omit<Mail, 'at'>) => void mails.push({ at: timeText(clock.now()), ...mail }),
  };
}

export function mailArea(frame: Frame) {
  const { mails } = frame.shared(createMailbox);
  return { controls: { mail: report(z.strictObject({}), () => mails) } } satisfies Area;
}
