import {usePicksCheck} from '@dfs/contests/usePicksCheck'
import {takeBackPlayers} from '@dfs/squad/takeBackPlayers'
import {store} from '@dfs/store'
import {selectSquadSelections} from '@dfs/store/selectors'

/** Takes out the players who can't be picked any more. */
export const useValidateSquadSelections = ({contestId}: {contestId: string}) =>
  usePicksCheck({
    contestId,
    picksNow: () => selectSquadSelections({contestId})(store.getState()),
    takeBack: () => takeBackPlayers(contestId),
  })
