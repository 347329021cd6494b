/*
 * Settles how many regular and playoff tournaments a league needs, and words both demands. Numbers
 * and texts come from the same values, so a check and its message can't disagree.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {humanizeNumber} from '@app/domain/words'
import {useI18n} from '@services/i18n/useI18n'

const {RegularSeason, PlayoffSeason} = res.Groups.LeagueTournaments

/** The fewest tournaments that a league is played over, and how to say so. */
export function useTournamentValidation() {
  const i18n = useI18n()
  const settings = useConfig()?.defaults?.settings
  // The config goes before the built-in minimum. Only a missing value falls back: a configured 0
  // stands, and asks for none.
  const minRegularSeasonCount =
    settings?.minimumRegularSeasonTournaments ?? RegularSeason.Min
  const minPlayoffSeasonCount =
    settings?.minimumPlayoffSeasonTournaments ?? PlayoffSeason.Min
  // Each text gets its number twice, as it is and as humanizeNumber puts it.
  return {
    minRegularSeasonCount,
    minPlayoffSeasonCount,
    minimumRegularRequiredText: i18n.t(
      'createLeague.tournaments.minimumPopupRegular',
      {
        count: minRegularSeasonCount,
        humanRegularCount: humanizeNumber(minRegularSeasonCount),
      },
    ),
    minimumPlayoffRequiredText: i18n.t(
      'createLeague.tournaments.minimumPopupPlayoff',
      {
        count: minPlayoffSeasonCount,
        humanPlayoffCount: humanizeNumber(minPlayoffSeasonCount),
      },
    ),
  }
}
