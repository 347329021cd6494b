/*
 * Makes the trifectas around a given time and turns them into a contest record and a home card.
 * The `entries` map is what the rest leans on: its keys tell who takes part, their order gives the
 * places once it is closed, and its values are the entry ids that the card passes on. Whether a
 * player has an entry also helps to choose the card's button.
 */
import {HOUR} from '../season/tournaments'

/**
 * Three picks for a day of golf. They are made on a web page of their own; here
 * counts only who has made them.
 */
export type Trifecta = {
  id: string
  title: string
  status: 'upcoming' | 'active' | 'closed'
  startsAt: Date
  prizes: [string, string, string]
  /** Player to entry; in the order of places once it is closed. */
  entries: Map<string, string>
}

export function makeTrifectas(
  now: Date,
  players: string[],
): Map<string, Trifecta> {
  // Cut down to the full hour, so that starts fall on the hour: at 14:37, 17 hours ahead means
  // 07:00 on the next day.
  const hour = Math.floor(now.getTime() / HOUR) * HOUR
  const [first = '', ...others] = players
  const trifecta = (
    id: string,
    title: string,
    hours: number,
    entrants: string[],
  ): Trifecta => ({
    id,
    title,
    status: hours < 0 ? 'closed' : 'upcoming',
    startsAt: new Date(hour + hours * HOUR),
    prizes: ['$500', '$200', '$100'],
    entries: new Map(
      entrants.map(userId => [userId, `trifecta-entry-${id}-${userId}`]),
    ),
  })
  // The closed one began six days ago, and the order of its entrants is its result. Players a to e
  // end up as b, c, d, a, e, which puts the first player fourth. With many players 13 take part:
  // twelve others and the first.
  const all = [
    trifecta('trifecta-1', 'Opening Trifecta', -144, [
      ...others.slice(0, 3),
      first,
      ...others.slice(3, 12),
    ]),
    trifecta('trifecta-2', 'Moving Day Trifecta', 17, players),
    trifecta('trifecta-3', 'Sunday Trifecta', 41, others.slice(0, 8)),
  ]
  return new Map(all.map(contest => [contest.id, contest]))
}

export const trifectaRecord = (contest: Trifecta) => ({
  _id: contest.id,
  status: contest.status,
  title: contest.title,
  // After every tournament: it must never become the current contest.
  priority: 1000,
  version: 1,
  description: '',
  type: 'pickEm',
  labels: ['trifecta'],
  scheduled: contest.startsAt.toISOString(),
  league: 'pga',
  restrictions: null,
  questionIds: [],
  games: [],
  prizes: [],
  extendedFields: {},
  contestData: {},
})

function actionFor(contest: Trifecta, hasPicked: boolean) {
  // Once it is active the button leads to the live view, whether or not the player has picked; the
  // entry matters only in the other states.
  if (contest.status === 'active') {
    return {button: 'trackLiveButton', action: 'goToTrackLive'}
  }
  return hasPicked
    ? {button: 'editPicksButton', action: 'goToEditPicks'}
    : {button: 'playButton', action: 'goToPlay'}
}

export function trifectaCard(contest: Trifecta, userId?: string) {
  const entryId = contest.entries.get(userId ?? '')
  const {button, action} = actionFor(contest, !!entryId)
  // The tuple runs from first to third place. The text names the first prize alone, and the
  // extended fields carry all three.
  const [firstPlacePrize, secondPlacePrize, thirdPlacePrize] = contest.prizes
  return {
    contestName: contest.title,
    prizeImageUrl: null,
    prizeText: `${firstPlacePrize} for the first three in order`,
    primaryButtonI18nPath: `lobby.home.trifecta.${button}`,
    primaryButtonActionVariant: action,
    backgroundImageUrl: null,
    contestId: contest.id,
    displayDate: contest.startsAt.toISOString(),
    entryId,
    extendedFields: {
      guaranteedPrizes: true,
      firstPlacePrize,
      secondPlacePrize,
      thirdPlacePrize,
    },
  }
}
