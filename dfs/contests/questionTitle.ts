/*
 * Turns the texts nested in a question's options into plain strings, while the title itself stays
 * untranslated for a later call. The question and its options are copied, not changed, and options
 * not named here pass through.
 */
import type {I18NType} from '@dfs/setup/hostTypes'
import type {TextOptions} from '@platform/texts'
import {getStatLabel} from './statLabels'

type Translator = {tSSR: (text: I18NType) => string}

type TitleOptions = TextOptions & {
  line?: unknown
  statistic?: I18NType
  periodClassifier?: I18NType
  /**
   * The result holds the translated name itself under opponent, and adjustment moves up beside it.
   */
  opponent?: {name?: I18NType; adjustment?: I18NType}
}

/** A question's title with the texts inside its options translated. */
export function formatQuestionFullTitle({
  questionTitle,
  i18n,
}: {
  questionTitle: I18NType
  i18n: Translator
}): I18NType {
  const options: TitleOptions = questionTitle.additionalOptions ?? {}
  // The line only decides between singular and plural: with 1, "Points" becomes "Point", with no
  // number before it.
  const {line, statistic, periodClassifier, opponent} = options
  const translate = (text: I18NType | undefined) => i18n.tSSR(text ?? {})
  return {
    ...questionTitle,
    additionalOptions: {
      ...options,
      statistic: getStatLabel({
        value: line,
        label: translate(statistic),
        inclusive: false,
      }),
      periodClassifier: translate(periodClassifier),
      opponent: translate(opponent?.name),
      adjustment: translate(opponent?.adjustment),
    },
  }
}
