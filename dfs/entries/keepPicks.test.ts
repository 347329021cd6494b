import {ContestTypes} from '@dfs/enums/contests'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import Decimal from 'decimal.js'
import {createEntry} from './createEntry'
import {keptPicks} from './keepPicks'

const selections = {delaney: 'over', whitlock: 'under'}
const other = {holt: 'over'}

const contestsKept = () =>
  Object.keys(
    keptPicks({
      pickEm: {
        sent: {selections, prizeData: {}, rawMultipliers: {}},
        other: {selections: other},
      },
      squad: {},
      entryFees: {},
    }).pickEm,
  )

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
    {groupId: 'group', known: undefined, pauses: []},
  )
  return {placing, refuse}
}

test('a reload brings back no picks that the server may have booked', async () => {
  expect(contestsKept()).toEqual(['sent', 'other'])
  const {placing, refuse} = place()
  expect(contestsKept()).toEqual(['other'])

  refuse(new NetworkingError({statusCode: 400}))
  await expect(placing).rejects.toThrow()
  expect(contestsKept()).toEqual(['sent', 'other'])
})
