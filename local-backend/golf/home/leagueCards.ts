/*
 * Builds the league cards of one player for the home screen. It picks the matchup leagues with
 * that player as a member and gives each a body by its status: the state of sign-up, the pairing
 * of the current contest, or the champion. The last two are worked out from the season, and
 * `memberRecord` turns a side into a name, a picture and a score.
 */
import type {World} from '../../World'
import type {Contest} from '../contests/contest'
import type {Group} from '../leagues/group'
import {nameOf, pictureOf} from '../leagues/records'
import {championOf, type Season, type Side, seasonOf} from '../leagues/season'
import {entryFor} from '../wagers/entries'
import {scoringOf} from '../wagers/entry'

type Wanted = {
  avatarBaseUrl: string
  shouldShowRepeatedGroups: boolean
  currentContestId: string
}

function inactiveBody({members, registration}: Group, isManager: boolean) {
  // Held at 0 once the minimum is reached: a minimum of 4 needs 1 more with three members and 0
  // with six. From then on the manager reads that the league can start, the others that it is
  // full.
  const playersNeeded = Math.max(0, registration.minUsers - members.length)
  const center =
    playersNeeded > 0
      ? 'playersNeeded'
      : isManager
        ? 'readyToStart'
        : 'leagueFull'
  return {bodyTypeVariant: 'inactive', center, playersNeeded}
}

export function leagueCards(world: World, userId: string, wanted: Wanted) {
  const {golf} = world
  const memberRecord = (side: Side | undefined, contest?: Contest) => {
    // A side can be a plain string in place of a member, and there may be no champion; neither has
    // a record to show.
    if (!side || typeof side === 'string') return undefined
    const entry = contest && entryFor(golf, contest.id, side.userId)
    const picture = pictureOf(world, side.userId)
    return {
      displayName: nameOf(world, side),
      avatarURL: picture && `${wanted.avatarBaseUrl}${picture}`,
      score: entry ? scoringOf(contest, entry).score : 0,
    }
  }

  const faceoffBody = ({weeks}: Season) => {
    const isMe = (side: Side) =>
      typeof side !== 'string' && side.userId === userId
    const week = weeks.find(
      ({contest}) => contest.id === wanted.currentContestId,
    )
    const pairing = week?.pairings.find(
      ({home, away}) => isMe(home) || isMe(away),
    )
    // Either the contest asked for is no week of this season, or the player is in none of that
    // week's pairings.
    if (!week || !pairing) {
      return {bodyTypeVariant: 'faceoff', center: 'noMatchup'}
    }
    const {home, away} = pairing
    // The player's own side goes to the left, whether it is home or away.
    const [left, right] = isMe(home) ? [home, away] : [away, home]
    return {
      bodyTypeVariant: 'faceoff',
      leftMember: memberRecord(left, week.contest),
      rightMember: memberRecord(right, week.contest),
    }
  }

  const bodyOf = (group: Group) => {
    if (group.status === 'registration') {
      return inactiveBody(group, group.managerId === userId)
    }
    const season = seasonOf(golf, group)
    if (group.status === 'active') return faceoffBody(season)
    return {
      bodyTypeVariant: 'winner',
      center: 'seasonCompleted',
      winner: memberRecord(championOf(season), season.weeks.at(-1)?.contest),
    }
  }

  // The ids that another group names as its predecessors. If `g2` lists `g1`, the card of `g1` is
  // left out unless repeated groups are wanted.
  const renewed = new Set(
    [...golf.groups.values()].flatMap(group => group.previousGroupIds),
  )
  return [...golf.groups.values()]
    .filter(
      ({id, type, members}) =>
        type === 'matchup' &&
        members.some(member => member.userId === userId) &&
        (wanted.shouldShowRepeatedGroups || !renewed.has(id)),
    )
    .map(group => {
      // The default lets `center` be taken out of a body that has none, such as a pairing with
      // both its members.
      const {center, ...body} = {center: undefined, ...bodyOf(group)}
      return {
        groupId: group.id,
        groupName: group.name,
        groupStatusVariant: group.status,
        cardBody: {
          ...body,
          cardBodyCenteri18nPath: center
            ? `lobby.home.leagueCard.${center}`
            : '',
        },
      }
    })
}
