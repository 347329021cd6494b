import {ContestTypes} from '@dfs/enums/contests'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import Decimal from 'decimal.js'
import {createEntry} from './createEntry'
import {keptPicks} from './keepPicks'

const selections = {delaney: 'over', whitlock: 'under'}
const other = {holt: 'over'}

const kept = () =>
  keptPicks({
    pickEm: {
      sent: {selections, prizeData: {}, rawMultipliers: {}},
      other: {selections: other},
    },
    squad: {},
    entryFees: {},
  }).pickEm
/** Without their quotes, which are good for the moment. */
const all = {sent: {selections}, other: {selections: other}}

/** The server answers when it is told to. */
function place() {
  let refuse = (_: unknown) => {}
  const answer = new Promise<never>((_, reject) => (refuse = reject))
  const placing = createEntry(
    {
      contestService: {createContestEntry: () => answer},
    } as never,
    {
      contestId: 'pick-em',
      contestType: ContestTypes.multiLine,
      selections,
      entryFee: new Decimal(1000),
      prizeType: 'default',
      xpointToken: '',
    },
    {groupId: 'group', known: {ids: new Set(), areAll: true}, pauses: []},
  )
  return {placing, refuse}
}

test('a reload brings back no picks that the server may have booked', async () => {
  expect(kept()).toEqual(all)
  const {placing, refuse} = place()
  expect(kept()).toEqual({other: all.other})

  refuse(new NetworkingError({statusCode: 400}))
  await expect(placing).rejects.toThrow()
  expect(kept()).toEqual(all)
})
