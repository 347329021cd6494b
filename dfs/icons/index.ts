export {AngleUp} from './AngleUp'
export {VaskIcon, VaskLogoSVG} from './brand'
export {ComingSoon} from './ComingSoon'
export {
  AmexIcon,
  DinersClubIcon,
  DiscoverIcon,
  GenericCardIcon,
  JCBIcon,
  JCBString,
  MasterCardIcon,
  VisaIcon,
} from './cards'
export {
  Flipper,
  ShieldIcon,
  SwordIcon,
  TrophyIcon,
  UsersIcon,
  WheelIcon,
} from './game'
export {
  AngleDown,
  ArrowsIcon,
  ChevronLeftIcon,
  ChevronRightIcon,
  CloseIcon,
  DeleteIcon,
  EditIcon,
  ExternalLinkIcon,
  FilterIcon,
  LeftArrowIcon,
  MoreOptionsIcon,
  PlusIcon,
  PlusSquare,
  SearchIcon,
} from './interface'
export {AllowLocationSvg, DeniedLocationSvg, NeedLocationSvg} from './location'
export {
  AlternateVaskLogo,
  AlternateVaskLogoAndName,
  InvertedVaskLogo,
  LeagueFallback,
  VaskName,
} from './marks'
export {
  CommentIcon,
  Discord,
  DocumentIcon,
  EmailIcon,
  Envelope,
  History,
  InviteFriends,
  Landmark,
  LightningIcon,
  Logout,
  PhoneIcon,
  RateApp,
  ResponsibleGamingLogo,
  Withdraw,
} from './menu'
export {
  BlueHelp,
  FatalErrorIcon,
  Help,
  InfoIcon,
  Information,
  QuestionIcon,
  SuccessIcon,
  WarningIcon,
} from './messages'
export {MultiSportAnswer, MultiSportSummaryChoice} from './multiSport'
export {NoQuestionsIcon} from './NoQuestionsIcon'
export {NotFoundIcon} from './NotFoundIcon'
export {Notification, NotificationBell} from './notification'
export {PayPalIcon, Venmo} from './payment'
export {BasketballJerseyIcon, HelmetIcon, PlayerBackground} from './players'
export {ReloadIcon} from './ReloadIcon'
export {Canceled, Correct, Incorrect, Tied} from './results'
export {SupportIcon} from './SupportIcon'
export {VaskLogo} from './VaskLogo'
