import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {untilAnswered} from '@platform/async/untilAnswered'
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

const LISTED_PLAYERS = '25'

type Standing = {
  contestId: string
  pass: string | number
  currentTopScore: number
  previousTopScore: number
}

async function groupAt(
  score: number,
  {contestId, pass}: Standing,
): Promise<LeaderboardGroup | undefined> {
  const {leaderboard} = await fetchGraphQL<{
    leaderboard?: Partial<LeaderboardGroup>
  }>({
    query: GetLeaderboard,
    operationName: 'getLeaderboard',
    variables: {
      contestId,
      groupId: gameConfig().groupId,
      type: 'scoreGroups',
      pass,
      score: String(score),
      count: LISTED_PLAYERS,
    },
  })
  if (!leaderboard) return
  const {count, users = [], winnings = 0} = leaderboard
  const named = users.filter(({username}) => username)
  return {count: count ?? named.length, users: named, winnings}
}

/** Who is still in after the last completed pass, then who has just gone out. */
async function fetchGroups(
  standing: Standing,
  signal: AbortSignal,
): Promise<void> {
  const {currentTopScore, previousTopScore} = standing
  const winners = await groupAt(currentTopScore, standing)
  if (signal.aborted) return
  if (winners) store.dispatch(setWinners({leaderboard: winners}))

  if (currentTopScore === previousTopScore) return
  const losers = await groupAt(previousTopScore, standing)
  if (signal.aborted || !losers) return
  store.dispatch(setLosers({leaderboard: losers}))
}

/** Keeps the winners and losers of the contest's last completed pass current. */
export function useGetLeaderboard(contestId: string): void {
  const latest = useLatest()
  const {currentTopScore, previousTopScore, lastCompletedPass} =
    useSelected(contestSelector, contestId) ?? {}

  // Ahead of the picture: those of the last pass must not stand under this one's result.
  useLayoutEffect(() => {
    if (isNil(currentTopScore) || isNil(previousTopScore)) return
    if (isNil(lastCompletedPass)) return
    const standing = {
      contestId,
      pass: lastCompletedPass,
      currentTopScore,
      previousTopScore,
    }
    store.dispatch(resetLeaderboard())
    start(
      latest(signal =>
        untilAnswered(() => fetchGroups(standing, signal), signal),
      ),
    )
  }, [contestId, currentTopScore, previousTopScore, lastCompletedPass, latest])
}
