// Kinds and states as the server's records spell them.

type ValueOf<Table> = Table[keyof Table]

/**
 * `as const` keeps the values as literals, so the type below comes out as 'inactive' | 'faceoff' |
 * 'winner'; without it they would widen to string and the union would accept any text.
 */
export const HomeGroupCardBodyTypes = {
  inactive: 'inactive',
  faceoff: 'faceoff',
  winner: 'winner',
} as const
/**
 * Shares its name with the table above, since types and values live in separate namespaces: one
 * import gives both `HomeGroupCardBodyTypes.winner` and the type for a parameter.
 */
export type HomeGroupCardBodyTypes = ValueOf<typeof HomeGroupCardBodyTypes>

/** What the league area of the home screen shows. */
export const HomeGroupCardControlDisplayVariant = {
  welcomeVideo: 'welcomeVideo',
  noGroups: 'noGroups',
  groupsArray: 'groupsArray',
} as const
export type HomeGroupCardControlDisplayVariant = ValueOf<
  typeof HomeGroupCardControlDisplayVariant
>

/** What a royale card's button does. */
export const RoyaleCenterButtonActionVariant = {
  goToPlay: 'goToPlay',
  alreadyReserved: 'alreadyReserved',
  reserveAndGoToPlay: 'reserveAndGoToPlay',
  reserve: 'reserve',
} as const
/**
 * Derived from the table, so an action added there joins this union by itself.
 */
export type RoyaleCenterButtonActionVariant = ValueOf<
  typeof RoyaleCenterButtonActionVariant
>

/** What a trifecta card's main button does. */
export const TrifectaContestCardPrimaryButtonVariant = {
  goToPlay: 'goToPlay',
  goToEditPicks: 'goToEditPicks',
  goToTrackLive: 'goToTrackLive',
  goToPastResults: 'trifecta',
} as const
/**
 * The members are the values, not the keys: `goToPastResults` contributes 'trifecta', so the
 * literal 'goToPastResults' does not belong to this type.
 */
export type TrifectaContestCardPrimaryButtonVariant = ValueOf<
  typeof TrifectaContestCardPrimaryButtonVariant
>

/** The player's entry, as a royale card sees it. */
export const EntryStatusVariant = {
  closed: 'closed',
  reserved: 'reserved',
  none: 'none',
} as const
export type EntryStatusVariant = ValueOf<typeof EntryStatusVariant>

/**
 * 'closed' is spelled alike in EntryStatusVariant and UserStatusVariant. TypeScript compares
 * literals by their text, so the compiler doesn't notice when that value is taken from the wrong
 * table.
 */
export const GroupStatus = {
  registration: 'registration',
  active: 'active',
  incomplete: 'incomplete',
  seasonCompleted: 'seasonCompleted',
  closed: 'closed',
} as const
export type GroupStatus = ValueOf<typeof GroupStatus>

export const PeltoRoyaleGroupTypeVariant = {
  subContest: 'subContest',
} as const
/**
 * With one entry in the table the union is the single literal 'subContest'.
 */
export type PeltoRoyaleGroupTypeVariant = ValueOf<
  typeof PeltoRoyaleGroupTypeVariant
>

export const PeltoRoyaleGroupAccessLevelVariant = {
  accessLevel: 'accessLevel',
} as const
export type PeltoRoyaleGroupAccessLevelVariant = ValueOf<
  typeof PeltoRoyaleGroupAccessLevelVariant
>

export const ContestTypeVariant = {
  wagering: 'wagering',
  pickEm: 'pickEm',
} as const
export type ContestTypeVariant = ValueOf<typeof ContestTypeVariant>

export const LeaderboardTypes = {
  matchupStandings: 'matchupStandings',
  entryList: 'entryList',
} as const
export type LeaderboardTypes = ValueOf<typeof LeaderboardTypes>

export const UserStatusVariant = {
  banned: 'banned',
  unbanned: 'unbanned',
  closed: 'closed',
  reopened: 'reopened',
  deleted: 'deleted',
} as const
export type UserStatusVariant = ValueOf<typeof UserStatusVariant>

/** Where a button that the configuration describes belongs. */
export const ComponentTypeVariant = {
  lobbyButton: 'lobbyButton',
  settingsButton: 'settingsButton',
} as const
export type ComponentTypeVariant = ValueOf<typeof ComponentTypeVariant>

/** What a configured profile button does. */
export const ComponentActionVariant = {
  link: 'link',
  screen: 'screen',
  support: 'support',
  internalLink: 'internalLink',
  dfsLink: 'dfsLink',
} as const
export type ComponentActionVariant = ValueOf<typeof ComponentActionVariant>

/**
 * The string 'trifecta' is the one that TrifectaContestCardPrimaryButtonVariant.goToPastResults
 * carries too, so the two are equal at run time although their keys differ.
 */
export const PastResultCardVariant = {
  peltoRoyale: 'peltoRoyale',
  group: 'group',
  trifecta: 'trifecta',
} as const
export type PastResultCardVariant = ValueOf<typeof PastResultCardVariant>

export const PastResultsButtonActionVariant = {
  goToRoyaleResult: 'goToRoyaleResult',
  goToLeagueResult: 'goToLeagueResult',
  goToTrifecta: 'goToTrifecta',
} as const
export type PastResultsButtonActionVariant = ValueOf<
  typeof PastResultsButtonActionVariant
>

/** Where a shared link was opened. */
export const BranchChannels = {
  IN_APP_CHANNEL: 'app',
  EMAIL_NOTIFICATION: 'Email Notification',
} as const
/**
 * Keys and values differ here: EMAIL_NOTIFICATION stands for 'Email Notification', with a space
 * and capitals, so text is to be compared with the value and not with the key.
 */
export type BranchChannels = ValueOf<typeof BranchChannels>

/**
 * The spelling is that of the `status` field in the results of Promise.allSettled, whose other
 * value, 'rejected', has no entry here.
 */
export const PromiseAllSettledVariants = {
  fulfilled: 'fulfilled',
} as const
export type PromiseAllSettledVariants = ValueOf<
  typeof PromiseAllSettledVariants
>

export const AdvertisementKindVariant = {
  image: 'image',
  video: 'video',
} as const
export type AdvertisementKindVariant = ValueOf<typeof AdvertisementKindVariant>

/** The advertisement spots that a screen asks for. */
export const ClientAdSpots = {
  Profile: 'quorinProfile',
  TitleBar: 'quorinTitleBar',
  OndrelCards: 'ondrelCards',
  LeaguesCards: 'leaguesCards',
  RoyaleCards: 'royaleCards',
  PostPick: 'quorinPostPick',
} as const
/**
 * The strings for Profile, TitleBar and PostPick equal those in SponsorPlacementVariant. The three
 * card spots have no equal there: 'royaleCards' corresponds to five server slots, positions 1 to 4
 * and the last.
 */
export type ClientAdSpots = ValueOf<typeof ClientAdSpots>

/** Which wagers count towards an advertisement's showing. */
export const BetCountTypeVariants = {
  all: 'all',
  matchups: 'matchups',
  props: 'props',
  winner: 'winner',
} as const
export type BetCountTypeVariants = ValueOf<typeof BetCountTypeVariants>

/** Whose wagers count towards an advertisement's showing. */
export const WageringTypeVariants = {
  all: 'all',
  royale: 'royale',
  groups: 'groups',
} as const
/**
 * 'all' is a member of BetCountTypeVariants as well, so that value alone doesn't tell which of the
 * two tables it came from.
 */
export type WageringTypeVariants = ValueOf<typeof WageringTypeVariants>

/** The server's advertisement slots: top are the trifecta cards, middle the royale cards, bottom the league cards. */
export const SponsorPlacementVariant = {
  Profile: 'quorinProfile',
  TitleBar: 'quorinTitleBar',
  PostPick: 'quorinPostPick',
  OndrelCardPosition1: 'quorinTopCardPosition1',
  OndrelCardPosition2: 'quorinTopCardPosition2',
  OndrelCardPosition3: 'quorinTopCardPosition3',
  OndrelCardPosition4: 'quorinTopCardPosition4',
  OndrelCardPositionLast: 'quorinTopCardPositionLast',
  RoyaleCardsPosition1: 'quorinMiddleCardPosition1',
  RoyaleCardsPosition2: 'quorinMiddleCardPosition2',
  RoyaleCardsPosition3: 'quorinMiddleCardPosition3',
  RoyaleCardsPosition4: 'quorinMiddleCardPosition4',
  RoyaleCardsPositionLast: 'quorinMiddleCardPositionLast',
  LeagueCardsPosition1: 'quorinBottomCardPosition1',
  LeagueCardsPosition2: 'quorinBottomCardPosition2',
  LeagueCardsPosition3: 'quorinBottomCardPosition3',
  LeagueCardsPosition4: 'quorinBottomCardPosition4',
  LeagueCardsPositionLast: 'quorinBottomCardPositionLast',
} as const
/**
 * Covers 18 strings: three single spots, and five positions for each of the three card rows. Key
 * and value use different words, as OndrelCardPosition1 is 'quorinTopCardPosition1', so a slot's
 * string can't be derived from its key.
 */
export type SponsorPlacementVariant = ValueOf<typeof SponsorPlacementVariant>
