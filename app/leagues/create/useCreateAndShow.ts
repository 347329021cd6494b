/*
 * Turns the data of the flow into a league and replaces the form with the page that shows it.
 * createAndShow runs one creation at a time, createGroup makes the league and its invite, and the
 * result goes to the store before anything is shown. After a failure the player stays where they
 * are, since createGroup has already told them why.
 */
import {res} from '@app/constants/res'
import {useGolfDispatch} from '@app/store'
import {addLeague} from '@app/store/slices/leagues'
import {useLatest} from '@platform/async/latest'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {type NavigationProp, useNavigation} from '@react-navigation/native'
import type {CreatedParams} from './CreateLeagueComplete'
import {useCreateLeagueContext} from './CreateLeagueContext'
import {useCreateMatchupGroup} from './useCreateMatchupGroup'
import {useWantedSchedule} from './useWantedSchedule'

/** Creates the league of the flow and shows that it is there. */
export function useCreateAndShow() {
  const navigation =
    useNavigation<NavigationProp<ReactNavigation.RootParamList>>()
  const dispatch = useGolfDispatch()
  const {leagueData} = useCreateLeagueContext()
  const {schedule} = useWantedSchedule()
  const {createGroup} = useCreateMatchupGroup()
  const {isBusy, run} = useOneAtATime()
  const latest = useLatest()

  const create = async (onCreated?: () => void) => {
    const {name = '', size = 0} = leagueData
    // The signal tells createGroup whether this screen still waits for the answer, which decides
    // if the work counts as seen.
    const created = await latest(async signal => {
      const outcome = await createGroup(
        {groupName: name, contestIds: schedule, groupSize: size},
        () => !signal.aborted,
      )
      // Also for whoever has left meanwhile: else they would create it again.
      if (outcome) {
        // createGroup has stored the league without its invite; this adds it again with the
        // invite.
        const {group, inviteResult: invite} = outcome
        dispatch(addLeague({league: {...group, invite}}))
      }
      return outcome
    })
    if (!created) return
    // Runs only after a success and before the navigation, so a failed attempt isn't logged as a
    // created league.
    onCreated?.()
    const params: CreatedParams = {
      invite: created.inviteResult,
      group: created.group,
    }
    // No way back into a form whose league exists.
    navigation.reset({
      index: 0,
      routes: [{name: res.Navigation.CreateLeagueComplete, params}],
    })
  }

  return {
    isCreating: isBusy,
    createAndShow: (onCreated?: () => void) => run(() => create(onCreated)),
  }
}
