/*
 * Runs useEntries against the shared store and checks which entries come back and in what order.
 */
import {setUserId, store} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {setEntries} from '@dfs/store/slices/entries'
import {renderUseCase} from '../renderUseCase'
import {useEntries} from './useEntries'

/**
 * The day lands behind a fixed zero in the date, so it has to be 1 to 9.
 */
const entry = (
  _id: string,
  status: FantasyEntry['status'],
  day: number,
  userId = 'me',
) => ({
  [_id]: {
    _id,
    contestId: 'c1',
    status,
    userId,
    createdAt: `2026-01-0${day}T12:00:00Z`,
  },
})

test('active entries come before open ones, whoever else has some', () => {
  store.dispatch(setUserId({userId: 'me'}))
  store.dispatch(
    setEntries({
      entriesMap: {
        ...entry('open', 'open', 5),
        ...entry('first', 'active', 1),
        ...entry('second', 'active', 2),
        ...entry('over', 'closed', 3),
        ...entry('theirs', 'open', 4, 'you'),
      },
    }),
  )
  const idsOf = (...statuses: NonNullable<FantasyEntry['status']>[]) =>
    renderUseCase(() => useEntries(statuses)).result.current.entries.map(
      ({_id}) => _id,
    )
  // Statuses sort by name whatever the order asked for, and 2 January comes before 1 January.
  // 'over' drops out by its status, 'theirs' by its owner.
  expect(idsOf('open', 'active')).toEqual(['second', 'first', 'open'])
  expect(idsOf()).toEqual([])
})
