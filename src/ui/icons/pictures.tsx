/*
 * Makes the large pictures for results and empty lists, pairing a Lucide shape with a default ink.
 * `createPicture` returns a component that centres the shape over a faint disc; the caller can
 * still change size and colours. It is called above its own declaration, which works because
 * function declarations are hoisted.
 */
import type { LucideIcon } from 'lucide-react-native';
import CalendarXShape from 'lucide-react-native/icons/calendar-x';
import CheckShape from 'lucide-react-native/icons/check';
import ClockShape from 'lucide-react-native/icons/clock';
import GiftShape from 'lucide-react-native/icons/gift';
import HourglassShape from 'lucide-react-native/icons/hourglass';
import MailCheckShape from 'lucide-react-native/icons/mail-check';
import MailOpenShape from 'lucide-react-native/icons/mail-open';
import RadioOffShape from 'lucide-react-native/icons/radio-off';
import ReceiptTextShape from 'lucide-react-native/icons/receipt-text';
import SearchXShape from 'lucide-react-native/icons/search-x';
import StarShape from 'lucide-react-native/icons/star';
import TicketCheckShape from 'lucide-react-native/icons/ticket-check';
import TriangleAlertShape from 'lucide-react-native/icons/triangle-alert';
import { View } from 'react-native';
import { INK, type IconComponent } from './iconProps';

/**
 * The width when none is given, and through it the height.
 */
const PICTURE_SIZE = 90;

export const Success = createPicture(CheckShape, INK.green);
/**
 * Named so that it does not shadow the global `Error` here; the index exports it as `Error`.
 */
export const ErrorPicture = createPicture(TriangleAlertShape, INK.red);
export const Pending = createPicture(HourglassShape, INK.yellow);
export const Clock = createPicture(ClockShape, INK.yellow);
export const CouponCreated = createPicture(TicketCheckShape, INK.green);
export const MailSend = createPicture(MailCheckShape, INK.yellow);
/**
 * Muted ink marks the pictures for lists with nothing to show.
 */
export const NoBonuses = createPicture(GiftShape, INK.muted);
export const NoEvents = createPicture(CalendarXShape, INK.muted);
export const FavouritesEmpty = createPicture(StarShape, INK.muted);
export const NoLive = createPicture(RadioOffShape, INK.muted);
export const NoResultsFound = createPicture(SearchXShape, INK.muted);
export const NoMessage = createPicture(MailOpenShape, INK.muted);
export const NoTransactionHistory = createPicture(ReceiptTextShape, INK.muted);

/** The large picture of a result or an empty list: a shape on a soft disc of its own colour. */
function createPicture(Shape: LucideIcon, ink: string): IconComponent {
  // A lone `width` gives a square, but a lone `height` leaves the width at 90. `stroke` recolours
  // the shape alone, while `color` tints the disc too.
  return function Picture({
    width = PICTURE_SIZE,
    height = width,
    color = ink,
    stroke,
    style,
    testID,
  }) {
    // The shorter side keeps the disc round and inside the box: 90 by 60 gives a disc of 60 and a
    // shape of 30.
    const size = Math.min(width, height);
    return (
      <View
        aria-hidden
        testID={testID}
        className="items-center justify-center"
        style={[{ width, height }, style]}
      >
        <View
          className="absolute rounded-full opacity-15"
          style={{ width: size, height: size, backgroundColor: color }}
        />
        <Shape size={size / 2} color={stroke ?? color} strokeWidth={1.75} />
      </View>
    );
  };
}
