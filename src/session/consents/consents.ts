import { z } from 'zod';
import { CONSENT_TYPES, toDecision, type Regulation } from '../documents';

const { MARKETING_EMAIL, MARKETING_SMS, MARKETING_PHONE_CALL } = CONSENT_TYPES;
const { POLL_EMAIL, POLL_SMS, POLL_PUSH_NOTIFICATION } = CONSENT_TYPES;

export const CONSENTS_KEYS = [MARKETING_EMAIL, MARKETING_SMS, MARKETING_PHONE_CALL] as const;
export const RESEARCH_CONSENTS_KEYS = [POLL_EMAIL, POLL_SMS, POLL_PUSH_NOTIFICATION] as const;

const answer = z.boolean().optional();

/** How a customer may be sent offers. */
export const ConsentsSchema = z.strictObject({
  MARKETING_EMAIL: answer,
  MARKETING_SMS: answer,
  MARKETING_PHONE_CALL: answer,
});

/** How a customer may be asked for an opinion. */
export const ResearchConsentsSchema = z.strictObject({
  POLL_EMAIL: answer,
  POLL_SMS: answer,
  POLL_PUSH_NOTIFICATION: answer,
});

export type ConsentAnswers = Partial<Record<keyof typeof CONSENT_TYPES, boolean>>;

/** As the account platform takes them: one decision for each document, a blank one being a no. */
export function toConsents(answers: ConsentAnswers, documents: Record<string, Regulation>) {
  const given: Record<string, boolean | undefined> = answers;
  const consents = Object.values(documents).map((document) =>
    toDecision(document, given[document.container] ?? false),
  );
  return { consents };
}
