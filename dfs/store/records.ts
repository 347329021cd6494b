import type {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import type {
  EntryIndicator,
  EntryStatus,
  EntryTypes,
  PickEmPrizeTypes,
} from '@dfs/enums/entries'
import type {ImageType} from '@dfs/enums/interface'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {WheelSegment} from '@dfs/wheels/wheelSpin'

export type {I18NType, WheelSegment}

/**
 * What the back-end sends, kept as it came. Each record names the fields that
 * the library reads; any of them may be missing.
 */

export type ProfileImage = {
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

export type ContestData = {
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
  statLabel?: I18NType
  minEntryFee?: number
  maxEntryFee?: number
  minLegs?: number
  maxLegs?: number
}

export type SquadSection = {
  league?: string
  status?: string
  statistics?: SquadStatistic[]
}

export type WheelsPayout = {
  topPrizeMultiplier?: number
  topPrizeFrequency?: number
  totalOutcomes?: number
}

/** Payouts and fees by number of legs. */
export type PerLeg = Record<string, unknown>

export type FantasyContest = {
  _id: string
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
  wheelsData?: {layout?: WheelSegment[]} | null
  /** Of a squad contest: one for each league. */
  sections?: SquadSection[]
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
}

/** `source` names the configured address that `path` is appended to. */
export type ImageDescriptor = {
  type?: ImageType
  source?: string | null
  path?: string | null
}

/** Whose entry it is, as other players see them. */
export type EntryOwner = {username?: string; image?: ProfileImage | null}

export type TeamColors = {
  league?: string | null
  color?: string | null
  secondaryColor?: string | null
  accentColor?: string | null
}

export type EntrySelection = {
  indicator?: EntryIndicator
  questionId?: string
  question?: {_id?: string; renderType?: string; selectionIndex?: number}
  elements?: {
    player?: {image?: ImageDescriptor | null; jerseyNumber?: string | null}
    team?: TeamColors
  }[]
}

/** One step of a squad's payout; `progress` runs from 0 to 1. */
export type SquadLevel = {
  threshold?: number
  progress?: number
  multiplier?: number
}

export type EntryHeader = {
  title?: I18NType
  subtitle?: I18NType | null
  entry?: I18NType
  payoutHeader?: I18NType
  payout?: I18NType
  standing?: I18NType | null
  score?: I18NType | null
}

/** An answer of a free contest: a choice, a typed value or a score by team. */
export type FreeSelection = {
  questionId?: string
  question?: {_id?: string}
  selection?: Record<string, unknown>
}

export type FantasyEntry = {
  _id: string
  userId?: string
  user?: EntryOwner | null
  contestId?: string
  type?: EntryTypes
  status?: EntryStatus
  contestRenderType?: ContestRenderTypes
  createdAt?: string | number
  indicator?: EntryIndicator
  entryPrizeType?: PickEmPrizeTypes
  header?: EntryHeader
  selections?: EntrySelection[]
  gameScoreSelections?: FreeSelection[]
  multiSportSelections?: FreeSelection[]
  progressBar?: {
    title?: I18NType
    indicator?: EntryIndicator
    levels?: SquadLevel[]
  } | null
}

/** A contest as the lobby shows it. */
export type LobbyContest = FantasyContest & {
  __typename?: string
  title?: string
  subtitle?: string | null
  lobby?: {title?: I18NType; image?: ImageDescriptor | null} | null
  entriesCount?: number | null
  /** When entries close. */
  scheduled?: string | null
  prize?: {type: string; prize: number}[] | null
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
