import {followEntries} from '@dfs/entries/followEntries'
import {services} from '@dfs/services'
import {pollingPauses} from '@dfs/services/pollingPauses'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {appState} from '@platform/appState'
import {makeLatest} from '@platform/async/latest'
import {LONGEST_TIMER_MS} from '@platform/async/timing'
import {nextChance} from '@platform/async/untilAnswered'
import {followDeposits} from './deposit/followDeposits'
import {followWithdrawals} from './withdrawal/followWithdrawals'

/** Each looks once at all that has no known end, and tells of what has one now. */
const FOLLOW = [followEntries, followDeposits, followWithdrawals]

/** Days, if need be. */
const MOST_LOOKS = 16

const latest = makeLatest()

/**
 * Follows what the signed-in player has entered, deposited and withdrawn to its end, and tells
 * of it. For every moment at which the player is there again, and for what a press leaves open.
 * The newest call takes over from those before it.
 */
export const followMoney = ({isFirstLookOver = false} = {}) =>
  latest(async signal => {
    const isSamePlayer = rememberPlayer()
    const isWanted = () => !signal.aborted && isSamePlayer()
    const last = pollingPauses(services.configService, 'entries').at(-1) ?? 1000
    const pauses = Array.from(
      {length: MOST_LOOKS},
      (_, look) => last * 2 ** (look + 1),
    )
    const looks = isFirstLookOver ? pauses : [0, ...pauses]

    await Promise.all(
      FOLLOW.map(async follow => {
        for (const pause of looks) {
          await nextChance(pause, signal)
          // Nobody would read it before they are back.
          while (isWanted() && appState.current() === 'background') {
            await nextChance(LONGEST_TIMER_MS, signal)
          }
          if (!isWanted()) return
          const found = await follow()
          if (!found.some(one => one && !one.isOver)) return
        }
      }),
    )
  })
