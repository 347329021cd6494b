/*
 * Builds the explanation of a league's points as one text, from the league's settings where they
 * are given and from fixed defaults elsewhere.
 */
import type {Translator} from '@app/domain/Translator'
import {ordinal} from '@app/domain/words'
import type {TextIn} from '@services/i18n/I18nManager'
import type {GroupDetails} from '@services/shared/records'

const WIN = 50
const TIE = 25
const PLACES = [50, 25, 10]

/** What the weeks of a league are worth, line by line. */
export function pointsTexts(
  i18n: Translator,
  settings: GroupDetails['scoringSettings'] = {},
): string {
  // The default parameter covers undefined alone; this catches null as well.
  const {pointsForMatchupWin, pointsForPlacement} = settings ?? {}
  // An empty list is kept and gives no place lines.
  const places: number[] = Array.isArray(pointsForPlacement)
    ? pointsForPlacement
    : PLACES
  const line = (name: TextIn<'leagueHome.standings'>, values?: object) =>
    i18n.t(`leagueHome.standings.${name}`, {...values})

  // A win worth 0 stays 0 because of ??. Places count from 1, so [30, 5] gives 1st 30 and 2nd 5.
  return [
    line('awardExplain'),
    '',
    line('awardTotalsLabel'),
    '',
    line('awardHeadsUp', {points: pointsForMatchupWin ?? WIN}),
    line('tieHeadsUp', {points: TIE}),
    ...places.map((points, index) =>
      line('awardPlace', {place: ordinal(index + 1), points}),
    ),
  ].join('\n')
}
