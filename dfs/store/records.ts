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
  image?: ProfileImage
  consent?: {
    marketingPush?: boolean
    marketingEmail?: boolean
    marketingPhone?: boolean
  }
}

export type IdentityVerification = {
  verified?: boolean
  /** Null when none is left. */
  attemptsRemaining?: number | null
  /** Noted by the app itself after a failed check. */
  hasAttemptedToVerify?: boolean
}

export type UserEvents = {
  identityVerification?: IdentityVerification
  signUp?: {timestamp?: string | number}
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
  }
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
  icon?: ImageDescriptor
  statistics?: SquadStatistic[]
}

type WheelsPayout = {
  topPrizeMultiplier?: number
  topPrizeFrequency?: number
  totalOutcomes?: number
}

/** Payouts and fees by number of legs. */
type PerLeg = Record<string, unknown>

type Cells = (I18NType | undefined)[]

type PayoutTable = {header?: Cells; rows?: Cells[]}

export type FantasyContest = {
  _id: string
  title?: string
  productIds?: string[]
  type?: ContestTypes
  renderType?: ContestRenderTypes
  status?: string
  contestData?: ContestData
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
    payoutTable?: PayoutTable
  }
  /** Of a squad contest: one for each league. */
  sections?: SquadSection[]
  /** Of a free contest, like the prizes. */
  howToPlay?: {
    contestLogo?: ImageDescriptor
    exampleImage?: ImageDescriptor
    backgroundColor?: string
  }
  prize?: {type: string; prize: number; minEligibleScore?: number}[]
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
  playerImage?: PlayerImageData
  title?: I18NType
  gameInfo?: I18NType
  timeInfo?: I18NType
  summaryTitle?: I18NType
  lockTime?: string
  lockBehavior?: {type: string; details: {lockTime: string}}
  /** Questions of one group lock together. */
  questionGrouping?: {identifier: string; type: string}
  sportsbookData?: {pairingId?: string}
  productIds?: string[]
}

/** `source` names the configured address that `path` is appended to. */
export type ImageDescriptor = {
  type?: ImageType
  source?: string
  path?: string
}

/** Whose entry it is, as other players see them. */
export type EntryOwner = {
  username?: string
  image?: ProfileImage | ImageDescriptor
}

type TeamColors = {
  league?: string
  color?: string
  secondaryColor?: string
  accentColor?: string
}

/** A player of a question, and how they do. */
export type EntryElement = {
  player?: {
    name?: I18NType
    adjustment?: I18NType
    image?: ImageDescriptor
    jerseyNumber?: string
  }
  team?: TeamColors & {abbreviation?: string}
  game?: {info?: I18NType; infoSplit?: I18NType}
  scoring?: {
    result?: string
    value?: I18NType
    unit?: I18NType
    clock?: I18NType
  }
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
    subTitle?: I18NType
    leagueIcon?: ImageDescriptor
  }
  /** One that failed leaves its place empty. */
  elements?: (EntryElement | undefined)[]
}

/** One step of a squad's payout; `progress` runs from 0 to 1. */
export type SquadLevel = {
  threshold?: number
  progress?: number
  multiplier?: number
}

type EntryHeader = {
  title?: I18NType
  subtitle?: I18NType
  entry?: I18NType
  payoutHeader?: I18NType
  payout?: I18NType
  payoutRange?: I18NType
  entryExplainer?: I18NType
  standing?: I18NType
  score?: I18NType
  scoreMax?: I18NType
  winnings?: I18NType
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
  image?: ImageDescriptor
}

export type GameScoreSelection = FreeSelection & {
  game?: {
    homeTeam: GameTeam
    awayTeam: GameTeam
    league?: string
    scheduled?: string
    /** Once the game has started. */
    scoreboard?: {status?: string}
  }
  /** Score by team, as it stands. */
  scoreboard?: Record<string, unknown>
  scoring?: I18NType
  clock?: I18NType
  indicator?: EntryIndicator
}

export type MultiSportSelection = FreeSelection & {
  trackingTitle?: string
  selectionTitle?: string
  isCorrect?: boolean
  correctChoiceTitle?: I18NType
  points?: I18NType
  scoring?: I18NType
  indicator?: EntryIndicator
}

export type FantasyEntry = {
  _id: string
  userId?: string
  user?: EntryOwner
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
  pass?: number
  /** What each count of right picks pays, in cents. */
  entryPayouts?: {
    correctAnswers: number
    totalAnswers: number
    payout: number
  }[]
  /** Of a squad: what it has reached together. */
  summary?: {title?: I18NType; indicator?: EntryIndicator}
  progressBar?: {
    title?: I18NType
    indicator?: EntryIndicator
    levels?: SquadLevel[]
  }
  /** Of a big spin: its multiplier, and how long ago it was. */
  prize?: {title?: I18NType; color?: string}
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
  subtitle?: string
  lobby?: {title?: I18NType; image?: ImageDescriptor}
  entriesCount?: number
  /** When entries close. */
  scheduled?: string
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
  button?: {marginTop: number; width: number; height: number}
  url?: string
  isUrlExternal?: boolean
  contest?: LobbyContest & {
    section?: string
    league?: string
    periodClassifier?: string
    statistic?: string
  }
}
