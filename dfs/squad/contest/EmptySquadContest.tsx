/*
 * Supplies the translated texts shown when a contest has no sections, with the contest's title
 * inside the heading.
 */
import {useI18nService} from '@dfs/useCases/useService'
import {Unavailable} from '../Unavailable'

const TEXTS = 'squad.unavailable.contest'

export function EmptySquadContest({title}: {title: string}) {
  const i18nService = useI18nService()
  return (
    <Unavailable
      title={i18nService.t(`${TEXTS}.title`, {title})}
      subtitle={i18nService.t(`${TEXTS}.subtitle`)}
    />
  )
}
