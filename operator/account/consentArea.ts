import { z } from 'zod';
import type { Area } from '../frame/area';
import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { bodyOf, type Call } from '../frame/http/route';
import type { Session } from './accounts';
import { CONSENT_DEFINITIONS, type ConsentDefinition } from './consentDefinitions';
import { ok, publicRoute, signedInRoute } from './envelope';

const decisionsSchema = z.array(
  z.strictObject({ container: z.string(), definitionId: z.int(), accepted: z.boolean() }),
);

export function consentArea(frame: Frame): Area {
  return {
    routes: [
      publicRoute('GET', '/customer/consents/containers/public/:containers', publicConsents),
      signedInRoute(frame, 'GET', '/customer/consents/containers/:containers', ownConsents),
      signedInRoute(frame, 'POST', '/customer/consents/definitions', decide),
    ],
  };
}

function publicConsents(call: Call) {
  return containers(call, ({ id, title, text, type, container }) => ({
    definitionId: id,
    name: `${title}|${text}`,
    type,
    containerId: id,
    container,
    ...(container === 'SOF' && { visibleForPlayer: true, tags: [], withCustomData: false }),
  }));
}

function ownConsents(call: Call, { customer }: Session) {
  return containers(call, ({ id, title, text, type, container }) => ({
    definitionId: id,
    definitionName: `${title}|${text}`,
    definitionType: type,
    definitionContainerName: container,
    isAccepted: customer.consents.get(container) ?? type === 'REQUIRED',
    withCustomData: false,
    tags: [],
  }));
}

function decide(call: Call, { customer }: Session) {
  const decisions = bodyOf(call, decisionsSchema);
  for (const { container, definitionId } of decisions)
    demand(
      definitionOf(container).id === definitionId,
      `${container} has no definition ${definitionId}`,
    );
  for (const { container, accepted } of decisions) customer.consents.set(container, accepted);
  return ok();
}

function containers(call: Call, recordOf: (definition: ConsentDefinition) => object) {
  const names = call.param('containers').split(',');
  return ok(Object.fromEntries(names.map((name) => [name, [recordOf(definitionOf(name))]])));
}

function definitionOf(name: string) {
  const definition = CONSENT_DEFINITIONS.find(({ container }) => container === name);
  demand(definition, `no container ${name}`);
  return definition;
}
