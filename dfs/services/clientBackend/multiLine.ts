import type {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import type {PromotionalLineTypes} from '@dfs/enums/questions'
import type {LeagueStatus} from '@dfs/enums/sports'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {FantasyContest, ImageDescriptor} from '@dfs/store/records'

/** A server text in short: its keys, the first that exists wins, and options. */
export type CompactText = {k: string[]; o?: Record<string, unknown>}

/** A player's badge. */
export type PlayerImageData = {
  abbreviation?: string
  accentColor?: string
  color?: string
  secondaryColor?: string
  image?: ImageDescriptor
  jerseyNumber?: string
  league?: string
  bottomText?: I18NType
}

/** Id, side and multiplier of one choice. */
export type CompactChoice = [id: string, side: string, multiplier: number]

export type MinimalQuestion = {
  _id: string
  /** The title. */
  qT: CompactText
  statPopup?: {
    title?: I18NType
    subTitle?: I18NType
    table?: I18NType
    body?: I18NType
  }
  /** The lines, each with its value and its choices. One that failed leaves its place empty. */
  c: ({l: number; c: (CompactChoice | undefined)[]} | undefined)[]
  /** The place of the current line in `c`. */
  pci: number
  /** The title over the choices. */
  cT?: CompactText
  choiceTitlesByType?: Record<string, CompactText>
  isPromo?: boolean
  renderDisabledChoice?: boolean
  searchTerms?: string[]
}

/** One player or game with its questions. */
export type QuestionGroup = {
  /** The group's identifier, which bulk changes of questions name. */
  qgI: string
  gameId?: string
  playerId?: string
  teamId?: string
  periodClassifier?: string
  lockTime?: string
  numQuestions?: number
  searchTerms?: string[]
  promoData?: {
    isPromo?: boolean
    lockTime?: string
    type?: PromotionalLineTypes
  }
  playerImage?: PlayerImageData
  title?: CompactText
  gameInfo?: CompactText
  timeInfo?: CompactText
  q: MinimalQuestion[]
}

export type LeagueSection = {
  id: string
  league: string
  periodClassifier?: string
  status: LeagueStatus
  title?: I18NType
  icon?: ImageDescriptor
  gameFilters?: {
    gameId: string
    title?: I18NType
    fullTitle?: I18NType
    numQuestions?: number
    /** The identifier that bulk changes of the game's questions name. */
    qgI?: string
    lockTime?: string
  }[]
  qG: QuestionGroup[]
}

/** The banner of another contest that the pick'em tab shows. */
export type ContestAdvertisement = {
  image?: ImageDescriptor
  contestId: string
  /** Only squads and the wheel are advertised. */
  renderType: ContestRenderTypes
  league?: string
  periodClassifier?: string
  statistic?: string
}

export type MultiLineContest = {
  type: ContestTypes
  contestData: Record<string, unknown>
  wheelsData?: FantasyContest['wheelsData']
  /** The place of the section to open first. */
  activeSection?: number
  sections: LeagueSection[]
}
