export { BetBuilderOnListIcon } from './drawings/BetBuilderOnListIcon';
export { Logo } from './drawings/Logo';
export { MarginZero, MarginZero as MarginZeroIcon } from './drawings/MarginZero';
export { Over18Icon } from './drawings/Over18Icon';
export {
  Check,
  Check as CheckIcon,
  ChevronDownIcon,
  ChevronLeftIcon,
  CircleTick,
  CircleTick as CircleTickIcon,
  Close,
  Close as CloseIcon,
  EyeClose,
  EyeClose as EyeHiddenIcon,
  EyeOpen,
  EyeOpen as EyeVisibleIcon,
  Favourite,
  Favourite as Star,
  FavouriteFilled,
  FavouriteFilled as StarFilled,
  Filters,
  InfoCircle,
  LockBetIcon,
  Minus,
  Minus as MinusIcon,
  Passkey,
  Plus,
  Plus as PlusIcon,
  Search,
} from './glyphs';
export { ICON_SIZE, type IconComponent, type IconProps } from './iconProps';
export { Navigation, navigation } from './navigation';
export {
  ErrorPicture as Error,
  MailSend,
  NoEvents,
  NoResultsFound,
  Pending,
  Success,
} from './pictures';
