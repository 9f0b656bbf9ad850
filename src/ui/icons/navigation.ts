/*
 * Builds pairs of menu icons, one for the resting state and one for the active state. Each shape
 * passes through `createPair`, which calls `createIcon` twice with different looks; the caller
 * then picks `Default` or `Active`. Shapes are imported one by one from their own paths, so the
 * package's whole set is not loaded through its root.
 */
import type { LucideIcon } from 'lucide-react-native';
import BadgePercentShape from 'lucide-react-native/icons/badge-percent';
import BanknoteArrowDownShape from 'lucide-react-native/icons/banknote-arrow-down';
import BanknoteArrowUpShape from 'lucide-react-native/icons/banknote-arrow-up';
import CalendarDaysShape from 'lucide-react-native/icons/calendar-days';
import CircleMinusShape from 'lucide-react-native/icons/circle-minus';
import CircleUserRoundShape from 'lucide-react-native/icons/circle-user-round';
import ClipboardCheckShape from 'lucide-react-native/icons/clipboard-check';
import FileTextShape from 'lucide-react-native/icons/file-text';
import Gamepad2Shape from 'lucide-react-native/icons/gamepad-2';
import GaugeShape from 'lucide-react-native/icons/gauge';
import GiftShape from 'lucide-react-native/icons/gift';
import IdCardShape from 'lucide-react-native/icons/id-card';
import MailShape from 'lucide-react-native/icons/mail';
import MessageCircleShape from 'lucide-react-native/icons/message-circle';
import OctagonAlertShape from 'lucide-react-native/icons/octagon-alert';
import PuzzleShape from 'lucide-react-native/icons/puzzle';
import RadioShape from 'lucide-react-native/icons/radio';
import SettingsShape from 'lucide-react-native/icons/settings';
import ShirtShape from 'lucide-react-native/icons/shirt';
import SpadeShape from 'lucide-react-native/icons/spade';
import TicketShape from 'lucide-react-native/icons/ticket';
import TriangleAlertShape from 'lucide-react-native/icons/triangle-alert';
import UserRoundCogShape from 'lucide-react-native/icons/user-round-cog';
import VolleyballShape from 'lucide-react-native/icons/volleyball';
import { createIcon } from './createIcon';
import { INK } from './iconProps';

/**
 * The pairs are made once, when the module loads, so each component keeps its identity between
 * renders. Made inside a render, they would be new types each time and React would remount them.
 */
export const Navigation = {
  Sports: createPair(VolleyballShape),
  CardGames: createPair(SpadeShape),
  Gridora: createPair(PuzzleShape),
  VirtualSports: createPair(Gamepad2Shape),
  Fantasy: createPair(ShirtShape),
  Profile: createPair(CircleUserRoundShape),
  Bonus: createPair(GiftShape),
  Message: createPair(MailShape),
  PersonalData: createPair(IdCardShape),
  Document: createPair(FileTextShape),
  Cashin: createPair(BanknoteArrowUpShape),
  Cashout: createPair(BanknoteArrowDownShape),
  Calendar: createPair(CalendarDaysShape),
  Settings: createPair(SettingsShape),
  Consent: createPair(ClipboardCheckShape),
  Limits: createPair(GaugeShape),
  AccountSettings: createPair(UserRoundCogShape),
  WarningHexagon: createPair(OctagonAlertShape),
  RemoveCircle: createPair(CircleMinusShape),
  Danger: createPair(TriangleAlertShape),
  Chat: createPair(MessageCircleShape),
  Offer: createPair(BadgePercentShape),
};

/**
 * Differs from `Navigation` by case alone, and the two share no keys: check which one an import
 * names.
 */
export const navigation = {
  Live: createPair(RadioShape),
  MyBets: createPair(TicketShape),
};

/**
 * Has to stay a function declaration: the objects above call it while the module loads, before a
 * `const` here would be set.
 */
function createPair(shape: LucideIcon) {
  // The states differ in colour and line weight, not in fill. `Active` names no weight and so gets
  // Lucide's own, 2, against 1.75 at rest. A `color` from the caller replaces the colour of either
  // state.
  return {
    Default: createIcon(shape, { color: INK.muted, strokeWidth: 1.75 }),
    Active: createIcon(shape, { color: INK.yellow }),
  };
}
