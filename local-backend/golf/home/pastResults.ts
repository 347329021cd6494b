/*
 * Gathers what a player has finished, from royales, leagues and trifectas, into one list of cards
 * with nearly the same fields. Each source gives `flatMap` an empty list for what isn't over or
 * what the player had no part in. Places count from 0 inside and from 1 on the card, and they come
 * from the ranking of entries, the season's table or the order of a trifecta's entries. The dates
 * are ISO strings, so `pastResults` can sort them as text.
 */
import type {World} from '../../World'
import {nameOf} from '../leagues/records'
import {championOf, seasonOf} from '../leagues/season'
import {rankingOf} from '../wagers/entries'

/**
 * Gives undefined when no account has the id, so a card can go without the winner's name.
 */
const usernameOf = ({accounts}: World, userId: string | undefined) =>
  accounts.accounts.get(userId ?? '')?.username

function royaleResults(world: World, userId: string) {
  const {golf} = world
  return [...golf.groups.values()].flatMap(({id, name, royale, status}) => {
    const contest = golf.contests.get(royale?.contestId ?? '')
    if (!contest || status !== 'closed') return []
    const ranking = rankingOf(golf, contest, id)
    // The card shows the `place` that the ranking gives this entry, not its position in the list;
    // the winner is whoever the list puts first.
    const own = ranking.find(({entry}) => entry.userId === userId)
    if (!own) return []
    return {
      cardVariant: 'peltoRoyale',
      seasonYearOrContestName: contest.tournament.name,
      groupName: name,
      userPlace: own.place + 1,
      totalCount: String(ranking.length),
      winnerUsername: usernameOf(world, ranking[0]?.entry.userId),
      buttoni18nPath: 'profile.pastResults.peltoRoyaleSeePastResults',
      buttonActionVariant: 'goToRoyaleResult',
      sortByDate: contest.starts.at(-1)?.toISOString(),
      groupId: id,
      entryId: own.entry.id,
      contestId: contest.id,
      contestPass: contest.passes.length,
      leaderboardType: 'entryList',
    }
  })
}

const OVER = ['seasonCompleted', 'closed']

function leagueResults(world: World, userId: string) {
  return [...world.golf.groups.values()].flatMap(group => {
    // A closed one is no longer among the player's leagues.
    if (group.royale || !OVER.includes(group.status)) return []
    const season = seasonOf(world.golf, group)
    // The position in the table is the place, so index 2 shows as 3. A player who isn't in the
    // table gives -1 and gets no card.
    const place = season.table.findIndex(row => row.member.userId === userId)
    if (place < 0) return []
    const champion = championOf(season)
    // The last week's contest supplies the date, the id and the number of passes. A season without
    // weeks leaves all three undefined.
    const last = season.weeks.at(-1)?.contest
    return {
      cardVariant: 'group',
      seasonYearOrContestName: String(group.seasonYear),
      groupName: group.name,
      userPlace: place + 1,
      totalCount: String(season.table.length),
      winnerUsername: champion && nameOf(world, champion),
      buttoni18nPath: 'profile.pastResults.leagueSeePastResults',
      buttonActionVariant: 'goToLeagueResult',
      sortByDate: last?.starts.at(-1)?.toISOString(),
      groupId: group.id,
      contestId: last?.id,
      contestPass: last?.passes.length,
      leaderboardType: 'matchupStandings',
    }
  })
}

function trifectaResults(world: World, userId: string) {
  return [...world.golf.trifectas.values()].flatMap(contest => {
    const players = [...contest.entries.keys()]
    // A Map keeps the order of insertion, so the index among its keys is the place. In a closed
    // trifecta whose entries are b, c, d and a, player a has index 3 and shows as fourth of 4.
    const place = players.indexOf(userId)
    if (contest.status !== 'closed' || place < 0) return []
    return {
      cardVariant: 'trifecta',
      seasonYearOrContestName: contest.title,
      groupName: 'Pelto Trifecta',
      userPlace: place + 1,
      totalCount: String(players.length),
      winnerUsername: usernameOf(world, players[0]),
      buttoni18nPath: 'profile.pastResults.trifectaSeePastResults',
      buttonActionVariant: 'goToTrifecta',
      sortByDate: contest.startsAt.toISOString(),
      entryId: contest.entries.get(userId),
      contestId: contest.id,
      leaderboardType: 'entryList',
    }
  })
}

/** The newest first. */
export const pastResults = (world: World, userId: string) =>
  [
    ...royaleResults(world, userId),
    ...leagueResults(world, userId),
    ...trifectaResults(world, userId),
  ].sort((one, other) =>
    String(other.sortByDate).localeCompare(String(one.sortByDate)),
  )
