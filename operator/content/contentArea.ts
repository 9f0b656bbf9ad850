/*
 * Serves the operator's published content and lets a control command replace parts of it while it
 * runs. The replacements live in one variable that the handlers read at each request, so a change
 * holds from the next answer on. Only the maintenance notice is also pushed to connections that
 * are already open.
 */
import { z } from 'zod';
import { CONSENT_DEFINITIONS } from '../account/consentDefinitions';
import { type Area, command } from '../frame/area';
import { inForm } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { type Answer, type Call, content, json, route } from '../frame/http/route';
import { SHOWCASE } from '../offer/catalogue/plans';
import { createOffer } from '../offer/offer';
import { page } from '../pages/page';
import { createAdvent } from './advent';
import { appPackage, PACKAGE_PATH, updateAnswer } from './appUpdate';
import { documents } from './documents';
import { features } from './features';
import { pdf } from './pdf';
import { createPainter } from './pictures/painter';
import { tutorialFilms, tutorials } from './tutorials';

const MAINTENANCE_PATH = '/online-api/v1/maintenance-mode';

const members = z.record(z.string(), z.unknown());
const replacementsSchema = z.strictObject({
  /** Laid over the flags; null takes one away. */
  features: members.optional(),
  /** Documents by file name; null takes one away. */
  cdn: members.optional(),
  /** The usual answer of the version check with this verdict; `version` replaces it whole. */
  update: z.enum(['LATEST', 'OPTIONAL', 'REQUIRED']).optional(),
  version: members.optional(),
  tutorials: members.optional(),
  maintenance: z.array(members).optional(),
});

/** What the operator publishes: flags, version, maintenance notice, documents and pictures. */
export function contentArea(frame: Frame) {
  const offer = frame.shared(createOffer);
  const advent = frame.shared(createAdvent);
  const paint = createPainter();
  let replaced: z.output<typeof replacementsSchema> = {};

  function flags() {
    // Later sources win: the advent calendar over the usual flags, and replacements over both.
    const all = Object.entries({
      ...features(frame.outsideOrigin),
      ...advent.features,
      ...replaced.features,
    });
    // Null is filtered after the merge, so it can remove a flag that one of the earlier sources
    // has set.
    return json(Object.fromEntries(all.filter(([, value]) => value !== null)));
  }

  function version(call: Call) {
    // The query must be exactly `platform=android`; a missing, different or additional member is
    // refused.
    inForm(z.strictObject({ platform: z.literal('android') }), call.query);
    return json(
      replaced.version ??
        updateAnswer(replaced.update ?? 'LATEST', call.origin, frame.forms('update')),
    );
  }

  function file(call: Call): Answer {
    const name = call.param('*');
    if (name.endsWith('.pdf')) {
      // A document without a definition still becomes a PDF, with its file name as the title.
      const definition = CONSENT_DEFINITIONS.find((one) => name === `regulations/${one.pdf}.pdf`);
      return content('application/pdf', pdf(definition?.title ?? name, definition?.text ?? ''));
    }
    // Whatever is neither a PDF nor JSON is taken as the name of a picture.
    if (!name.endsWith('.json')) return paint(name);
    // Every JSON document except this one must be asked for with a timestamp made of digits, and
    // nothing else.
    const query = name === 'tiny_url.json' ? {} : { timestamp: z.string().regex(/^\d+$/) };
    inForm(z.strictObject(query), call.query);
    // The replacements come last, so they can exchange a document, add a new one or set it to
    // null, which ends in a 404 below.
    const published = {
      ...documents(call.origin, frame.forms, offer.eventOfPlan(SHOWCASE)),
      'calendar.json': advent.document,
      ...replaced.cdn,
    }[name];
    return published ? json(published) : { status: 404 };
  }

  return {
    routes: [
      route('GET', '/online-api/v1/features', flags),
      route('GET', '/online-api/v1/tutorials', (call) =>
        json(replaced.tutorials ?? tutorials(call.origin, frame.forms('tutorial'))),
      ),
      route('GET', '/api/mobile/version/:installed', version),
      route('GET', PACKAGE_PATH, appPackage),
      ...tutorialFilms,
      route('GET', '/cdn/*', file),
      // Where the footer's social links lead.
      route('GET', '/pages/social.html', () =>
        page('pl', 'Kelvaro', '<section>Obserwuj nas</section>'),
      ),
    ],
    sockets: [
      {
        path: MAINTENANCE_PATH,
        // A new connection learns the present state at once; an empty list stands for no notice.
        onOpen: (connection) => connection.send(replaced.maintenance ?? []),
      },
    ],
    controls: {
      set: command(replacementsSchema, (next) => {
        // Flags and documents are merged one by one, so commands add up. The other members are
        // replaced whole, and one that the command doesn't mention keeps its earlier value.
        replaced = {
          ...replaced,
          ...next,
          features: { ...replaced.features, ...next.features },
          cdn: { ...replaced.cdn, ...next.cdn },
        };
        // An empty list passes this check, so ending the maintenance is announced too. A command
        // without the member sends nothing.
        if (!next.maintenance) return;
        for (const connection of frame.sockets.connections(MAINTENANCE_PATH))
          connection.send(next.maintenance);
      }),
    },
  } satisfies Area;
}
