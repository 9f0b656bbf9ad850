export { BetBuilderOnListIcon } from './drawings/BetBuilderOnListIcon';
export { TaxFree, VedIdazeriZova, ZozUrorira } from './drawings/bonusBadges';
export { CalendarRewardsDecor } from './drawings/CalendarRewardsDecor';
export { GiftFilled, GiftFilled as GiftFulfilledIcon } from './drawings/GiftFilled';
export { InfoSquare } from './drawings/InfoSquare';
export {
  CheckSquareIcon,
  CloseSquareIcon,
  ReturnedSquareIcon,
  TotallyCashedOutIcon,
} from './drawings/resultSquares';
export { BlikLogo, ConfirmBlik, Przelewy24Logo, TpayLogo } from './drawings/paymentLogos';
export { VectorLogo } from './drawings/VectorLogo';
export { MarginZero, MarginZero as MarginZeroIcon } from './drawings/MarginZero';
export { DecreaseArrowIcon, IncreaseArrowIcon } from './drawings/oddsArrows';
export { Over18Icon } from './drawings/Over18Icon';
export { Vs } from './drawings/Vs';
export { QuickLinkBadgeEn, QuickLinkBadgePl } from './drawings/quickLinkBadges';
export {
  Bell,
  BetBuilderWithoutBg,
  Bonus,
  Bonus as GiftOutlineIcon,
  Boosted,
  Calendar,
  Cashback,
  Check,
  Check as CheckIcon,
  ChevronDownIcon,
  ChevronLeftIcon,
  Circle,
  CircleCross,
  CircleTick,
  CircleTick as CircleTickIcon,
  Close,
  Close as CloseIcon,
  Copy,
  Delete,
  EyeClose,
  EyeClose as EyeHiddenIcon,
  EyeOpen,
  EyeOpen as EyeVisibleIcon,
  Fantasy,
  Favourite,
  Favourite as Star,
  FavouriteFilled,
  FavouriteFilled as StarFilled,
  FavouriteList,
  Filters,
  Flash,
  Freebet,
  Gear,
  Global,
  Info,
  InfoCircle,
  Judge,
  LiveChat,
  LockBetIcon,
  Menu,
  Minus,
  Minus as MinusIcon,
  Mute,
  MoneySend,
  NoConnection,
  Passkey,
  Pin,
  PinFilled,
  Play,
  Plus,
  Plus as PlusIcon,
  RotateIcon,
  Search,
  Share,
  SnowflakeIcon,
  Unmute,
  Stop,
  Warning,
  Stream,
} from './glyphs';
export { ICON_SIZE, type IconComponent, type IconProps } from './iconProps';
export { Navigation, navigation } from './navigation';
export {
  Clock,
  CouponCreated,
  ErrorPicture as Error,
  FavouritesEmpty,
  MailSend,
  NoBonuses,
  NoEvents,
  NoLive,
  NoMessage,
  NoResultsFound,
  NoTransactionHistory,
  Pending,
  Success,
} from './pictures';
