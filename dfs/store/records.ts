import type {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import type {
  EntryIndicator,
  EntryStatus,
  EntryTypes,
  PickEmPrizeTypes,
} from '@dfs/enums/entries'
import type {ImageType} from '@dfs/enums/interface'
import type {PlayerImageData} from '@dfs/services/clientBackend/multiLine'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {WheelSegment} from '@dfs/wheels/wheelSpin'

export type {WheelSegment}

/**
 * What the back-end sends, kept as it came. Each record names the fields that
 * the library reads; any of them may be missing.
 */

type ProfileImage = {
  path?: string
  status?: string
  visible?: string | boolean
}

export type UserProfile = {
  username?: string
  email?: {address?: string; verified?: boolean}
  phone?: {number?: string; verified?: boolean}
  image?: ProfileImage | null
  consent?: {
    marketingPush?: boolean
    marketingEmail?: boolean
    marketingPhone?: boolean
  }
}

export type IdentityVerification = {
  verified?: boolean | null
  attemptsRemaining?: number | null
  /** Noted by the app itself after a failed check. */
  hasAttemptedToVerify?: boolean
}

export type UserEvents = {
  identityVerification?: IdentityVerification | null
  signUp?: {timestamp?: string | number | null} | null
}

export type FantasyUser = {
  _id?: string
  profile?: UserProfile
  details?: Record<string, unknown>
  events?: UserEvents
  roles?: string[]
  /** Push tokens by product. */
  communication?: {fcmTokens?: Record<string, string[]>}
}

/** Whole cents. */
export type WalletBalance = {
  currentBalance: number
  bonusBalance: number
  withdrawableBalance: number
}

type ByPrizeType<Value> = {[PrizeType in PickEmPrizeTypes]?: Value}

type ContestData = {
  minLegsPerPrizeType?: ByPrizeType<number>
  maxLegsPerPrizeType?: ByPrizeType<number>
  minEntryFee?: number
  /** How likely a choice of the wheels may be. */
  wheelsConfig?: {
    minimumChoiceProbability?: number
    maximumChoiceProbability?: number
  } | null
}

export type SquadStatistic = {
  statistic?: string
  statLabel?: I18NType
  title?: I18NType
  explainer?: I18NType
  gameFilters?: {gameId: string; title?: I18NType; numQuestions?: number}[]
  questions?: FantasyQuestion[]
  minEntryFee?: number
  maxEntryFee?: number
  minLegs?: number
  maxLegs?: number
}

export type SquadSection = {
  league?: string
  status?: string
  tabTitle?: I18NType
  icon?: ImageDescriptor | null
  statistics?: SquadStatistic[]
}

type WheelsPayout = {
  topPrizeMultiplier?: number
  topPrizeFrequency?: number
  totalOutcomes?: number
}

/** Payouts and fees by number of legs. */
type PerLeg = Record<string, unknown>

type PayoutTable = {
  header?: I18NType[]
  rows?: (I18NType[] | null)[]
}

export type FantasyContest = {
  _id: string
  title?: string
  productIds?: string[]
  type?: ContestTypes
  renderType?: ContestRenderTypes
  status?: string
  contestData?: ContestData | null
  minEntryFee?: number
  minLegs?: number
  maxLegs?: number
  payoutPerLeg?: PerLeg
  payoutPerLegPerPrizeType?: {
    default?: PerLeg
    flex?: PerLeg
    wheels?: PerLeg & WheelsPayout
  }
  entryFeePerLegPerPrizeType?: ByPrizeType<PerLeg>
  promotionalMaxEntryFee?: number
  wheelsData?: {
    layout?: WheelSegment[]
    maxMultiplier?: number
    /** How likely each multiplier is. */
    payoutTable?: PayoutTable | null
  } | null
  /** Of a squad contest: one for each league. */
  sections?: SquadSection[]
  /** Of a free contest, like the prizes. */
  howToPlay?: {
    contestLogo?: ImageDescriptor | null
    exampleImage?: ImageDescriptor | null
    backgroundColor?: string | null
  } | null
  prize?: {type: string; prize: number; minEligibleScore?: number}[] | null
}

export type FantasyChoice = {
  _id: string
  status?: string
  choiceData?: {multiplier?: number; probability?: number}
}

export type FantasyQuestion = {
  _id: string
  status?: string
  renderType?: string
  /** Of a squad question, which has only one. */
  choice?: FantasyChoice
  teamId?: string
  promotionalLines?: unknown
  contestId?: string
  league?: string
  statistic?: string
  gameId?: string
  searchTerms?: string[]
  playerImage?: PlayerImageData | null
  title?: I18NType
  gameInfo?: I18NType
  timeInfo?: I18NType
  summaryTitle?: I18NType
  lockTime?: string
  lockBehavior?: {type: string; details: {lockTime: string}} | null
  /** Questions of one group lock together. */
  questionGrouping?: {identifier: string; type: string} | null
  sportsbookData?: {pairingId?: string} | null
  productIds?: string[]
}

/** `source` names the configured address that `path` is appended to. */
export type ImageDescriptor = {
  type?: ImageType
  source?: string | null
  path?: string | null
}

/** Whose entry it is, as other players see them. */
export type EntryOwner = {
  username?: string
  image?: ProfileImage | ImageDescriptor | null
}

type TeamColors = {
  league?: string | null
  color?: string | null
  secondaryColor?: string | null
  accentColor?: string | null
}

/** A player of a question, and how they do. */
export type EntryElement = {
  player?: {
    name?: I18NType
    adjustment?: I18NType | null
    image?: ImageDescriptor | null
    jerseyNumber?: string | null
  }
  team?: TeamColors & {abbreviation?: string | null}
  game?: {info?: I18NType | null; infoSplit?: I18NType | null}
  scoring?: {
    result?: string | null
    value?: I18NType | null
    unit?: I18NType | null
    clock?: I18NType | null
  } | null
  indicator?: EntryIndicator
}

export type EntrySelection = {
  indicator?: EntryIndicator
  questionId?: string
  question?: {
    _id?: string
    renderType?: string
    /** Which of a matchup's players was picked. */
    selectionIndex?: number
    title?: I18NType
    subTitle?: I18NType | null
    leagueIcon?: ImageDescriptor | null
  }
  elements?: EntryElement[]
}

/** One step of a squad's payout; `progress` runs from 0 to 1. */
export type SquadLevel = {
  threshold?: number
  progress?: number
  multiplier?: number
}

type EntryHeader = {
  title?: I18NType
  subtitle?: I18NType | null
  entry?: I18NType
  payoutHeader?: I18NType
  payout?: I18NType
  payoutRange?: I18NType | null
  entryExplainer?: I18NType | null
  standing?: I18NType | null
  score?: I18NType | null
  scoreMax?: I18NType | null
  winnings?: I18NType | null
}

/** An answer of a free contest: a choice, a typed value or a score by team. */
export type FreeSelection = {
  questionId?: string
  question?: {_id?: string}
  selection?: Record<string, unknown>
}

export type GameTeam = {
  _id: string
  name?: string
  image?: ImageDescriptor | null
}

export type GameScoreSelection = FreeSelection & {
  game?: {
    homeTeam: GameTeam
    awayTeam: GameTeam
    league?: string
    scheduled?: string
    /** Once the game has started. */
    scoreboard?: {status?: string | null} | null
  }
  /** Score by team, as it stands. */
  scoreboard?: Record<string, unknown> | null
  scoring?: I18NType | null
  clock?: I18NType | null
  indicator?: EntryIndicator
}

export type MultiSportSelection = FreeSelection & {
  trackingTitle?: string
  selectionTitle?: string
  isCorrect?: boolean
  correctChoiceTitle?: I18NType | null
  points?: I18NType | null
  scoring?: I18NType | null
  indicator?: EntryIndicator
}

export type FantasyEntry = {
  _id: string
  userId?: string
  user?: EntryOwner | null
  contestId: string
  type?: EntryTypes
  status?: EntryStatus
  contestRenderType?: ContestRenderTypes
  createdAt?: string | number
  indicator?: EntryIndicator
  entryPrizeType?: PickEmPrizeTypes
  /** In cents. */
  entryFee?: number
  /** Choice by question. */
  rawSelections?: Record<string, string>
  header?: EntryHeader
  selections?: EntrySelection[]
  gameScoreSelections?: GameScoreSelection[]
  multiSportSelections?: MultiSportSelection[]
  /** Of a free contest's standings. */
  pass?: number | null
  /** What each count of right picks pays, in cents. */
  entryPayouts?:
    | {correctAnswers: number; totalAnswers: number; payout: number}[]
    | null
  /** Of a squad: what it has reached together. */
  summary?: {title?: I18NType; indicator?: EntryIndicator} | null
  progressBar?: {
    title?: I18NType
    indicator?: EntryIndicator
    levels?: SquadLevel[] | null
  } | null
  /** Of a big spin: its multiplier, and how long ago it was. */
  prize?: {title?: I18NType; color?: string | null} | null
  entryAgeTitle?: I18NType
}

/** The wheel that the big spins were made on. */
export type RecentSpinsContest = {
  contestId: string
  title?: string
  maxMultiplier?: number
}

/** A contest as the lobby shows it. */
export type LobbyContest = FantasyContest & {
  __typename?: string
  subtitle?: string | null
  lobby?: {title?: I18NType; image?: ImageDescriptor | null} | null
  entriesCount?: number | null
  /** When entries close. */
  scheduled?: string | null
}

export type LobbySection = {
  type?: string
  title?: I18NType
  contests?: FantasyContest[]
}

export type LobbyHero = {
  type?: string
  action?: string
  image?: ImageDescriptor
  /** Where the picture shows a button, in the design's units. */
  button?: {marginTop: number; width: number; height: number} | null
  url?: string | null
  isUrlExternal?: boolean
  contest?:
    | (LobbyContest & {
        section?: string | null
        league?: string | null
        periodClassifier?: string | null
        statistic?: string | null
      })
    | null
}
