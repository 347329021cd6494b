/*
 * Fills the place of an empty player list with a title and a subtitle. The league is looked up
 * twice, once as a label for the title and once as running text for the subtitle, and both go into
 * the sentences as parameters.
 */
import type {I18NType} from '@dfs/setup/hostTypes'
import {useI18nService} from '@dfs/useCases/useService'
import {Unavailable} from '../Unavailable'

const TEXTS = 'squad.unavailable.section'

/** A league without players or, when one is named, a statistic without any. */
export function EmptySection({
  league,
  statistic,
  statLabel,
}: {
  league: string
  statistic?: string
  statLabel?: I18NType
}) {
  const i18nService = useI18nService()
  const named = (kind: 'leagueLabel' | 'leagueText') =>
    i18nService.t(
      [`pickSelection.${kind}.${league}`, `pickSelection.${kind}.default`],
      {league},
    )
  const stat = statLabel && i18nService.tSSR(statLabel)
  // The choice hangs on the statistic and not on its label, so a statistic without a label still
  // gets the statistic texts.
  const [title, subtitle] = statistic
    ? ['statisticTitle', 'statisticSubtitle']
    : ['title', 'subtitle']
  return (
    <Unavailable
      title={i18nService.t(`${TEXTS}.${title}`, {
        league: named('leagueLabel'),
        statLabel: stat,
      })}
      subtitle={i18nService.t(`${TEXTS}.${subtitle}`, {
        league: named('leagueText'),
        statLabel: stat,
      })}
    />
  )
}
