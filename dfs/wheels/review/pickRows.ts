import {
  playerKeysOf,
  shownLine,
  withLine,
} from '@dfs/contests/multiLine/question/question'
import type {PlayerSection} from '@dfs/contests/multiLine/section/sectionRows'
import {convertMinimalToI18NType} from '@dfs/errors/messages'
import type {PlayerImageData} from '@dfs/services/clientBackend/multiLine'
import type {I18NType} from '@dfs/setup/hostTypes'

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

const textOf = (text: PlayerSection['title']): I18NType =>
  convertMinimalToI18NType(text ?? {})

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

    const {line, value} = shownLine(question, choiceId)
    const side = line?.c.find(choice => choice?.[0] === choiceId)?.[1]
    const questionTitle = textOf(withLine(question.qT, value))
    return {
      isPromo: !!question.isPromo,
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
      sportdataKeys: playerKeysOf(section, question),
    }
  })
}
