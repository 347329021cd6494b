/*
 * Places a multi-line entry against a local backend and checks what keptPicks takes from the
 * store: nothing once the picks are placed, and the selections without their multipliers once the
 * same picks are made again. Both checks read one shared store, so the placement has to finish
 * before the picks are added anew.
 */
import {formatSelections} from '@dfs/contests/submission'
import {services} from '@dfs/services'
import {store} from '@dfs/store'
import {addPrizeData, addSelection} from '@dfs/store/slices/pickEm'
import {useVerifyAndSubmitEntry} from '@dfs/useCases/entries/useVerifyAndSubmitEntry'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {permissions} from '@platform/permissions'
import {act} from '@testing-library/react-native'
import Decimal from 'decimal.js'
import {keptPicks} from './keepPicks'

const server = withLocalBackend()
const contestId = 'contest-pick-em'
const contest = {contestId, contestRenderType: 'multiLine'} as const
const selections = Object.fromEntries(
  ['delaney', 'whitlock'].map(athlete => {
    const id = `${contestId}-nba-${athlete}-points`
    return [id, `${id}-2-over`]
  }),
)

const pick = () => {
  for (const [questionId, choiceId] of Object.entries(selections)) {
    store.dispatch(addSelection({...contest, questionId, choiceId}))
  }
}
/**
 * Records with missing or empty selections are left out, so an empty list means that no picks
 * remain, not that the slice has no keys.
 */
const kept = () =>
  Object.values(keptPicks(store.getState()).pickEm).filter(
    picks => Object.keys(picks.selections ?? {}).length > 0,
  )

test('a reload keeps picks, not their quote, also when they were placed once before', async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('granted')
  await server.signIn()
  pick()
  const {prizesPerGroup} =
    await services.contestService.getMultiLineMultipliers({
      contestId,
      groupId: 'pelto-everyone',
      selections: formatSelections(selections),
    })
  const {result} = renderUseCase(() =>
    useVerifyAndSubmitEntry({
      ...contest,
      contestType: 'multiLine',
      selections,
      entryFee: new Decimal(500),
      prizesPerGroup,
    }),
  )
  await act(() => result.current.verifyAndSubmitEntry())
  expect(kept()).toEqual([])

  pick()
  // Puts a quote beside the picks, so that its absence below is the work of keptPicks and not of a
  // store without one.
  store.dispatch(
    addPrizeData({...contest, prizeData: {}, rawMultipliers: prizesPerGroup}),
  )
  expect(kept()).toEqual([expect.objectContaining({selections})])
  expect(kept()[0]).not.toHaveProperty('rawMultipliers')
})
