import type {KindView, PlayView} from '@app/play/playViews'
import type {GolfContest} from '@services/shared/records'

type Fields = GolfContest['extendedFields']

/** Whether a list of questions takes wagers, and until or from when. */
export type SectionInfo = {status?: string; scheduled?: string}

/** The whole tournament first. */
const SUB_TYPES = {
  winner: ['fullTournamentWinner', 'singleRoundWinner'],
  matchups: ['fullTournamentMatchups', 'singleRoundMatchups'],
  props: ['fullTournamentProps', 'singleRoundProps'],
} as const satisfies Record<KindView, PlayView[]>

type SubType = (typeof SUB_TYPES)[KindView][number]

export const KINDS = Object.keys(SUB_TYPES) as KindView[]

export const isKind = (view: PlayView): view is KindView => view in SUB_TYPES

export const subTypesOf = (view: PlayView): readonly SubType[] =>
  isKind(view) ? SUB_TYPES[view] : []

export const sectionOf = (fields: Fields, subType: SubType): SectionInfo =>
  (fields?.sectionInfo as Partial<Record<SubType, SectionInfo>> | undefined)?.[
    subType
  ] ?? {}

export const takesWagers = (fields: Fields, kind: KindView): boolean =>
  SUB_TYPES[kind].some(
    subType => sectionOf(fields, subType).status === 'active',
  )

const USUAL_ROUNDS = 4

/** In its last round, a tournament opens no more lists. */
export const isBettingOver = (fields: Fields): boolean =>
  fields?.roundIndex === (fields?.totalRounds ?? USUAL_ROUNDS)

/** A royale has no wagers on the whole tournament, and so no menu for it. */
export const viewOfKind = (kind: KindView, isRoyale: boolean): PlayView =>
  isRoyale ? SUB_TYPES[kind][1] : kind
