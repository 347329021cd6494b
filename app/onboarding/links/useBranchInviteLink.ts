import {BranchChannels} from '@app/constants/variants'
import type {StackNavigation} from '@app/navigation/routes'
import {batch, store} from '@app/store'
import {selectIsSignedIn} from '@app/store/selectors'
import {setInvite} from '@app/store/slices/invite'
import {
  setBranchCampaign,
  setBranchChannel,
  setReferredBy,
} from '@app/store/slices/onboarding'
import type {LinkParameters} from '@platform/branch'
import {useNavigation} from '@react-navigation/native'
import {inviteLink, referralLink} from './linkData'

type Callback = (error: unknown, params?: LinkParameters) => Promise<void>

/** As it is when the link comes, not when the screen was drawn. */
const isSignedIn = () => selectIsSignedIn(store.getState())

/** What an invite or a referral does, for players who are signed in or not. */
export function useBranchInviteLink() {
  const navigation = useNavigation<StackNavigation>()

  const branchInviteCallback: Callback = async (error, params) => {
    const invite = inviteLink(params)
    if (error || !invite) return
    const {inviteId, groupName} = invite
    if (!groupName && !isSignedIn()) return
    // A player joins the league at once.
    store.dispatch(setInvite({inviteId, groupName}))
    // To a visitor the first screen shows it.
    if (!isSignedIn() && navigation.canGoBack()) navigation.popToTop()
  }

  const referralCallback: Callback = async (error, params) => {
    const referral = referralLink(params)
    if (error || !referral || isSignedIn()) return
    const {referredBy, campaign} = referral
    batch(() => {
      store.dispatch(setReferredBy({referredBy}))
      store.dispatch(setBranchChannel({channel: BranchChannels.IN_APP_CHANNEL}))
      if (campaign) store.dispatch(setBranchCampaign({campaign}))
    })
  }

  return {branchInviteCallback, referralCallback}
}
