/*
 * Builds the name, title and score texts for a pick from its raw i18n values, so that the closed
 * and open views word them alike.
 */
import {formatQuestionFullTitle} from '@dfs/contests/questionTitle'
import {getStatLabel} from '@dfs/contests/statLabels'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {EntryElement} from '@dfs/store/records'
import {useI18nService} from '@dfs/useCases/useService'

export function useSelectionTexts() {
  const i18n = useI18nService()
  return {
    nameOf: ({player}: EntryElement = {}) =>
      `${i18n.tSSR(player?.name)} ${i18n.tSSR(player?.adjustment)}`.trim(),

    titleOf: (title: I18NType | undefined) =>
      title
        ? i18n.tSSR(formatQuestionFullTitle({questionTitle: title, i18n}))
        : '',

    /** "27 Points" */
    scoreOf({scoring}: EntryElement = {}) {
      // The label follows the number: a value of 1 with the unit "Points" reads "1 Point", and 2
      // reads "2 Points".
      const label = getStatLabel({
        value: scoring?.value?.additionalOptions?.value,
        label: i18n.tSSR(scoring?.unit),
        inclusive: false,
      })
      return `${i18n.tSSR(scoring?.value)} ${label}`.trim()
    },
  }
}
