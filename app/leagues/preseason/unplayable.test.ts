/*
 * Runs dropUnplayable on the real store with a group manager that only answers patchGroupDetails.
 * Without an error 'over' leaves the stored schedule; with one the schedule stays as it was.
 */
import {resetAllStateAction, store} from '@app/store'
import {addLeague} from '@app/store/slices/leagues'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import type {Group} from '@services/shared/records'
import {dropUnplayable} from './unplayable'

test.each([
  ['has agreed', ['open'], {}],
  ['refuses', ['over', 'open'], {error: {statusCode: 400}}],
])(
  'what is over is to leave the schedule: when the server %s, it holds %j',
  async (_, expected, answer) => {
    // The same league is passed in and stored, so the schedule counts as unchanged meanwhile and
    // the answer alone decides.
    const league: Group = {
      _id: 'g',
      details: {contestSchedule: {regularSeasonSchedule: ['over', 'open']}},
    }
    const patchGroupDetails = async () => answer
    managers.fill({
      groupManager: {patchGroupDetails},
    } as unknown as ManagerRegistry)
    // Clears what the case before has left, as both use the same league id.
    store.dispatch(resetAllStateAction())
    store.dispatch(addLeague({league}))
    await store.dispatch(dropUnplayable(league, ['over']))
    const {details} = store.getState().leagues.g ?? {}
    expect(details?.contestSchedule?.regularSeasonSchedule).toEqual(expected)
  },
)
