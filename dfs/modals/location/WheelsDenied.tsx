import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {PickEmContestRenderTypes} from '@dfs/enums/contests'
import {QuestionStatus} from '@dfs/enums/questions'
import {NeedLocationSvg} from '@dfs/icons/location'
import {start} from '@platform/async/start'
import {sleep} from '@platform/async/timing'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {Navigation} from '@platform/navigation'
import {DenialGate} from './DenialGate'

const {LOBBY} = NAVIGATION_ROOTS
const {PICK_EM} = NAVIGATION_SCREENS.PICK_SELECTION

/** So that the modals leave a screen that is already drawn. */
const PAUSE_MS = 250

/** The same contest without its wheel, in the lobby's own tab. */
async function playWithoutWheel(contestId: string): Promise<void> {
  await Navigation.popToRoot(LOBBY)
  await Navigation.push(LOBBY, {
    id: PICK_EM,
    name: PICK_EM,
    passProps: {
      contestId,
      questionStatuses: [QuestionStatus.available],
      renderType: PickEmContestRenderTypes.evergreen,
    },
  })
  await Navigation.mergeOptions(LOBBY, {bottomTabs: {currentTabId: LOBBY}})
  await sleep(PAUSE_MS)
  // The tabs are a modal as well, over the golf app.
  await Navigation.dismissModalsOver(LOBBY)
}

/** The server refused a spin-wheel entry for the player's state. */
export function WheelsDenied({
  componentId,
  contestId,
}: {
  componentId: string
  contestId: string
}) {
  const {run} = useOneAtATime()
  return (
    <DenialGate
      componentId={componentId}
      texts="geolocation.wheels"
      picture={NeedLocationSvg}
      onAccept={() => run(() => playWithoutWheel(contestId))}
      onReject={() => start(Navigation.dismissModal(componentId))}
    />
  )
}

WheelsDenied.screenName = NAVIGATION_SCREENS.LOCATION.WHEELS_DENIED
