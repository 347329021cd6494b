import type {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import type {
  EntryStatus,
  EntryTypes,
  PickEmPrizeTypes,
} from '@dfs/enums/entries'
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
  promotionalLines?: unknown
}

export type FantasyEntry = {
  _id: string
  userId?: string
  contestId?: string
  type?: EntryTypes
  status?: EntryStatus
  contestRenderType?: ContestRenderTypes
  createdAt?: string | number
}

/** `source` names the configured address that `path` is appended to. */
export type ImageDescriptor = {source?: string; path?: string}

export type LobbySection = {contests?: FantasyContest[]}

export type LobbyHero = {
  type?: string
  image?: ImageDescriptor
}
