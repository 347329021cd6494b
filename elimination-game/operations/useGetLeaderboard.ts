/*
 * Reads two groups of players from the leaderboard and puts them in the store: those at the
 * contest's current top score as winners, those at the previous one as losers. The contest record
 * in the store sets it going, as its scores and its last completed pass make up the keys of the
 * reads. The losers wait for the winners' answer.
 */
import {useRead} from '@platform/reads/useRead'
import isNil from 'lodash/isNil'
import {useLayoutEffect} from 'react'
import type {LeaderboardGroup} from '../store/records'
import {contestSelector} from '../store/selectors'
import {
  resetLeaderboard,
  setLosers,
  setWinners,
} from '../store/slices/leaderboard'
import {store, useSelected} from '../store/store'
import {GetLeaderboard} from './documents'
import {fetchGraphQL, gameConfig} from './fetchGraphQL'
import {LONGEST_PAUSE} from './readGame'

const LISTED_PLAYERS = '25'

type Standing = {
  contestId: string
  pass: string | number | undefined
  score: number | undefined
}

async function fetchGroup(standing: Standing): Promise<LeaderboardGroup> {
  const {leaderboard} = await fetchGraphQL<{
    leaderboard?: Partial<LeaderboardGroup>
  }>({
    query: GetLeaderboard,
    operationName: 'getLeaderboard',
    variables: {
      ...standing,
      groupId: gameConfig().groupId,
      type: 'scoreGroups',
      score: String(standing.score),
      count: LISTED_PLAYERS,
    },
  })
  if (!leaderboard) throw new Error('The leaderboard isn’t there yet')
  const {count, users = [], winnings = 0} = leaderboard
  const named = users.filter(({username}) => username)
  // The server's count wins, as the list is capped: 140 players may come with 25 names. Without a
  // count, the users that have a name are counted.
  return {count: count ?? named.length, users: named, winnings}
}

function useGroup(
  isWanted: boolean,
  standing: Standing,
  take: (leaderboard: LeaderboardGroup) => void,
): boolean {
  const {contestId, pass, score} = standing
  // The pass is in the key because a score can stay the same from one pass to the next while the
  // players at it change.
  return useRead({
    key: isWanted ? ['live game', 'group', contestId, pass, score] : undefined,
    ask: () => fetchGroup(standing),
    take,
    longestPause: LONGEST_PAUSE,
  }).hasAnswer
}

/**
 * Keeps current who is still in after the contest's last completed pass and, read after
 * them, who has just gone out.
 */
export function useGetLeaderboard(contestId: string): void {
  const {
    currentTopScore: score,
    previousTopScore: scoreBefore,
    lastCompletedPass: pass,
  } = useSelected(contestSelector, contestId) ?? {}
  // Tests for null and undefined, not for falsy values: a score of 0 is known.
  const isKnown = ![score, scoreBefore, pass].some(isNil)

  // Ahead of the picture: those of the last pass must not stand under this one's result.
  useLayoutEffect(() => {
    const standing = [contestId, score, scoreBefore, pass]
    if (!standing.some(isNil)) store.dispatch(resetLeaderboard())
  }, [contestId, score, scoreBefore, pass])

  const hasWinners = useGroup(isKnown, {contestId, pass, score}, leaderboard =>
    store.dispatch(setWinners({leaderboard})),
  )
  useGroup(
    hasWinners && score !== scoreBefore,
    {contestId, pass, score: scoreBefore},
    leaderboard => store.dispatch(setLosers({leaderboard})),
  )
}
