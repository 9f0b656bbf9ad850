/*
 * Serves the consent texts and keeps what a customer decides about them. Both GET routes take
 * container names and share one helper that looks up the definitions; they differ in the record
 * made of each, since only the signed-in one knows the customer's answers. Decisions are checked
 * against the same definitions before they are stored on the customer, where the next read finds
 * them.
 */
import { z } from 'zod';
import type { Area } from '../frame/area';
import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { bodyOf, type Call } from '../frame/http/route';
import type { Session } from './accounts';
import { CONSENT_DEFINITIONS, type ConsentDefinition } from './consentDefinitions';
import type { Customer } from './customer';
import { ok, publicRoute, signedInRoute } from './envelope';

/** In an app's request: what a customer accepts and what not. */
export const decisionsSchema = z.array(
  z.strictObject({ container: z.string(), definitionId: z.int(), accepted: z.boolean() }),
);

export function consentArea(frame: Frame): Area {
  return {
    routes: [
      publicRoute('GET', '/customer/consents/containers/public/:containers', publicConsents),
      signedInRoute(frame, 'GET', '/customer/consents/containers/:containers', (call, session) =>
        ownConsents(call, session, frame),
      ),
      signedInRoute(frame, 'POST', '/customer/consents/definitions', decide),
    ],
  };
}

function publicConsents(call: Call) {
  // Spreading `false` adds nothing, so the three extra members appear for sources of funds alone.
  return containers(call, ({ id, title, text, type, container }) => ({
    definitionId: id,
    name: nameOf(title, text),
    type,
    containerId: id,
    container,
    ...(container === 'SOF' && { visibleForPlayer: true, tags: [], withCustomData: false }),
  }));
}

function ownConsents(call: Call, { customer }: Session, { forms }: Frame) {
  return containers(call, ({ id, title, text, type, container }) => {
    // Sources of funds are a single choice, kept as a title. Elsewhere the stored decision counts,
    // and without one a required document is taken as accepted.
    const isSource = container === 'SOF';
    const isAccepted = isSource
      ? title === customer.sourceOfFunds
      : (customer.consents.get(container) ?? type === 'REQUIRED');
    const record = {
      definitionId: id,
      definitionName: nameOf(title, text),
      definitionType: type,
      definitionContainerName: container,
      isAccepted,
      withCustomData: false,
      tags: [],
    };
    return forms(`consent ${id}`).lean(record, [
      'tags',
      ...(isAccepted ? [] : (['isAccepted'] as const)),
      ...(isSource ? [] : (['withCustomData'] as const)),
    ]);
  });
}

function decide(call: Call, { customer }: Session) {
  keepDecisions(customer, bodyOf(call, decisionsSchema));
  return ok();
}

export function keepDecisions(customer: Customer, decisions: z.output<typeof decisionsSchema>) {
  // Every decision is looked up before the first is stored, so an unknown container or id fails
  // the call with the customer unchanged.
  const decided = decisions.map(({ container, definitionId, accepted }) => {
    const definition = definitionsOf(container).find(({ id }) => id === definitionId);
    demand(definition, `${container} has no definition ${definitionId}`);
    return { ...definition, accepted };
  });
  // The last decision for a container wins. Declining a source of funds changes nothing; accepting
  // one replaces the source held before.
  for (const { container, title, accepted } of decided) {
    if (container !== 'SOF') customer.consents.set(container, accepted);
    else if (accepted) customer.sourceOfFunds = title;
  }
}

function containers(call: Call, recordOf: (definition: ConsentDefinition) => object) {
  // `PEP,SOF` answers with two members, one list under each name. A single unknown name fails the
  // whole call.
  const names = call.param('containers').split(',');
  return ok(Object.fromEntries(names.map((name) => [name, definitionsOf(name).map(recordOf)])));
}

function definitionsOf(name: string) {
  const definitions = CONSENT_DEFINITIONS.filter(({ container }) => container === name);
  demand(definitions.length > 0, `no container ${name}`);
  return definitions;
}

function nameOf(title: string, text?: string) {
  // Sources of funds have no text, so their name is the bare title, without the bar.
  return text ? `${title}|${text}` : title;
}
