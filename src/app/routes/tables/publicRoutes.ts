/*
 * Route entries for chat, promotions, the information pages and e-mail verification. The
 * information pages have fixed targets, while the others build their address from arguments,
 * encoding each value so that it cannot break out of its segment or query field.
 */
import { idPiece, stringifyParams, type Piece } from '../pathPieces';
import { INFORMATION_PATHS, PATHS } from '../paths';
import { MAIN_SCREENS } from '../screenNames';
import { plainRoute } from './plainRoute';

export const PUBLIC_ROUTES = {
  CHAT: {
    id: MAIN_SCREENS.CHAT,
    name: 'vm_core:core.navigation.chat',
    path: PATHS.CHAT,
    navigate: chatTarget,
  },
  APPLICATIONS: plainRoute(
    'applications',
    'vm_core:core.navigation.applications',
    PATHS.APPLICATIONS,
  ),
  PROMOTIONS: {
    id: 'promotions',
    name: 'vm_core:core.navigation.promotions',
    path: PATHS.PROMOTIONS,
    // Outer spaces are trimmed before encoding, and a slash in the name stays inside one segment:
    // ' a/b ' gives '/promotions/a%2Fb'.
    navigate: (name?: Piece) => ({
      path: name ? `${PATHS.PROMOTIONS}/${encodeURIComponent(name.trim())}` : PATHS.PROMOTIONS,
    }),
  },
  FAQ: plainRoute('faq', 'vm_core:core.navigation.faq', INFORMATION_PATHS.FAQ),
  REGULATIONS: plainRoute(
    'regulations',
    'vm_core:core.navigation.regulations',
    INFORMATION_PATHS.REGULATIONS,
  ),
  CONTACT: plainRoute('contact', 'vm_core:core.navigation.contact', INFORMATION_PATHS.CONTACT),
  CAREERS: plainRoute('careers', 'vm_core:core.navigation.careers', INFORMATION_PATHS.CAREERS),
  COOPERATION: plainRoute(
    'cooperation',
    'vm_core:core.navigation.cooperation',
    INFORMATION_PATHS.COOPERATION,
  ),
  LEGAL_BOOKMAKER: plainRoute(
    'legalBookmaker',
    'vm_core:core.navigation.legal-bookmaker',
    INFORMATION_PATHS.LEGAL_BOOKMAKER,
  ),
  RESPONSIBLE_GAMBLING: plainRoute(
    'responsibleGambling',
    'vm_core:core.navigation.responsible-gambling',
    INFORMATION_PATHS.RESPONSIBLE_GAMBLING,
  ),
  EMAIL_VERIFICATION: {
    id: 'email-verification',
    name: 'vm_core:core.navigation.email-verification',
    path: PATHS.EMAIL_VERIFICATION,
    // The values go out twice: encoded in the query, where 'a&b' becomes 'a%26b', and unchanged in
    // `params`.
    navigate: (code: string, customerId: number | string) => ({
      path: `${PATHS.EMAIL_VERIFICATION}?${stringifyParams({ code, customerId })}`,
      params: { code, customerId },
    }),
  },
} as const;

/** The id travels encoded twice: the chat screen decodes once more after the link parser. */
function chatTarget(eventId?: Piece) {
  // `idPiece` encodes once and the query encodes again. An empty id is turned into null because an
  // empty string would stay in the query as 'eventId='; with null the query is empty and the path
  // is plain '/chat'.
  const query = stringifyParams({ eventId: idPiece(eventId) || null });
  return { path: query ? `${PATHS.CHAT}?${query}` : PATHS.CHAT };
}
