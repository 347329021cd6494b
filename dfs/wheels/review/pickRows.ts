import {shownLine} from '@dfs/contests/multiLine/question/question'
import type {PlayerSection} from '@dfs/contests/multiLine/section/sectionRows'
import {SportdataSelections} from '@dfs/enums/questions'
import {convertMinimalToI18NType} from '@dfs/errors/messages'
import type {PlayerImageData} from '@dfs/services/clientBackend/multiLine'
import type {I18NType} from '@dfs/setup/hostTypes'
import {getSportDataKey} from '@dfs/store/slices/pickEm'

/** One pick as the review and the spin show it. */
export type WheelsPickRow = {
  isPromo: boolean
  contestId: string
  questionId: string
  choiceId: string
  playerTitle: I18NType
  playerImage: PlayerImageData
  questionTitle: I18NType
  /** What no other pick may hold while this one stands. */
  sportdataKeys: string[]
}

const SUMMARY = 'pickSelection.questionTitles.wheelsSummary'
const CHOICES = 'pickSelection.choiceTitles.multiLine'

const textOf = (text: unknown): I18NType =>
  convertMinimalToI18NType<I18NType>((text ?? {}) as I18NType) as I18NType

/** The picks in the order in which they were made. */
export function wheelsPickRows({
  contestId,
  selections,
  selectionsData,
}: {
  contestId: string
  /** Choice by question. */
  selections?: Readonly<Record<string, string>>
  /** The part of the board that each pick was made from. */
  selectionsData?: Readonly<Record<string, unknown>>
}): WheelsPickRow[] {
  return Object.entries(selections ?? {}).flatMap(([questionId, choiceId]) => {
    const section = selectionsData?.[questionId] as PlayerSection | undefined
    const question = section?.q?.[0]
    if (!section || !question) return []

    const {line, title} = shownLine(question, choiceId)
    const side = line?.c.find(([id]) => id === choiceId)?.[1]
    const questionTitle = textOf(title)
    const {gameId = '', playerId = ''} = section
    const isPromo = !!question.isPromo
    return {
      isPromo,
      contestId,
      questionId,
      choiceId,
      playerTitle: textOf(section.title),
      playerImage: section.playerImage ?? {},
      questionTitle: {
        i18nKey: SUMMARY,
        additionalOptions: {
          ...questionTitle.additionalOptions,
          type: `${CHOICES}.${side}-wheelsSummary`,
        },
      },
      sportdataKeys: [
        getSportDataKey({gameId, playerId}),
        ...(isPromo ? [SportdataSelections.promoQuestion] : []),
      ],
    }
  })
}
