/*
 * Runs the username step of a sign-up, with its optional promotion code. Submitting checks the
 * name first, then stores it with the code's campaign and channel, and ends either on the e-mail
 * page for a phone registration or with the sign-up itself. What is stored lets a later page
 * finish the registration and fills the name in again on return.
 */
import {usernameProblem} from '@dfs/account/usernameProblem'
import {useUsernameField} from '@dfs/account/useUsernameField'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {AuthenticationMethods} from '@dfs/enums/users'
import {tellError} from '@dfs/errors/tellError'
import {batch, store, useAppDispatch, useStoreSelector} from '@dfs/store'
import {
  selectAttributionCampaign,
  selectRegistrationMethod,
  selectRegistrationUsername,
} from '@dfs/store/selectors'
import {
  setUsername as keepUsername,
  setAttributionCampaign,
  setAttributionChannel,
} from '@dfs/store/slices/registration'
import {earlierDetails} from '@dfs/useCases/account/signUpFields'
import {useCheckUsername} from '@dfs/useCases/account/useCheckUsername'
import {useSignUp} from '@dfs/useCases/account/useSignUp'
import {useConfigService} from '@dfs/useCases/useService'
import {useLatest} from '@platform/async/latest'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {useNavigation} from '@platform/navigation'
import {useState} from 'react'
import {
  type CodesByChannel,
  channelOf,
  codeOfCampaign,
  isCampaignHidden,
} from './promoCodes'

const SETTINGS = 'defaults.settings.promoCodes'

export function useUsername() {
  const dispatch = useAppDispatch()
  const configService = useConfigService()
  const {push} = useNavigation()
  const {checkUsername} = useCheckUsername()
  const {signUp} = useSignUp()
  const {isBusy, run} = useOneAtATime()
  // Whoever goes back to change something wants no account yet.
  const latest = useLatest()

  const campaign = useStoreSelector(selectAttributionCampaign)
  const isByPhone =
    useStoreSelector(selectRegistrationMethod) === AuthenticationMethods.PHONE
  const channels = configService.getValue<CodesByChannel>(
    `${SETTINGS}.promoCodesByChannel`,
    {},
  )
  // For a hidden campaign the code also starts empty, so keep finds no channel and leaves the
  // stored campaign alone.
  const takesPromoCode = !isCampaignHidden(
    campaign,
    configService.getValue(`${SETTINGS}.hidePromoCampaigns`),
  )

  const {username, isValid, ...field} = useUsernameField(
    useStoreSelector(selectRegistrationUsername) ?? '',
  )
  // Read on the first render only. When keep later stores the campaign in lower case, the text in
  // the field stays as it was.
  const [promoCode, setPromoCode] = useState(() =>
    takesPromoCode ? codeOfCampaign(campaign, channels) : '',
  )
  const [hasNoCode, setHasNoCode] = useState(false)

  /** Keeps what was chosen; the code's channel counts as who brought the player. */
  const keep = () => {
    // With "CADDIE" in the field and "caddie" in the podcast list, the store gets the campaign
    // "caddie" and the channel "podcast". A code in no list changes neither and gives no referral.
    const channel = channelOf(promoCode, channels)
    const code = promoCode.toLowerCase()
    batch(() => {
      dispatch(keepUsername({username}))
      // Leaves just the batch callback; the username is stored by then, and the return below still
      // runs.
      if (!channel) return
      dispatch(setAttributionCampaign({campaign: code}))
      dispatch(setAttributionChannel({channel}))
    })
    return channel ? {referredBy: null, channel, campaign: code} : undefined
  }

  const submit = async () => {
    // A generated name that is still to come is too late.
    field.changeUsername(username)
    const check = await latest(() => checkUsername({username}))
    if (!check) return
    if (check.error) {
      tellError(check.error)
      return
    }
    // Read from the store directly, since the state may have changed during the check, and before
    // keep writes to it.
    const earlier = earlierDetails(store.getState().registration)
    const problem = usernameProblem(check)
    // A problem is overlooked if the name equals the earlier one, so a player who comes back can
    // go on with the same name.
    if (problem && username !== earlier?.username) {
      tellError({errorCode: `localErrors.${problem}`})
      return
    }
    // Comes after the checks, so a refused name is never stored.
    const referral = keep()
    if (isByPhone) {
      await push({name: NAVIGATION_SCREENS.ONBOARDING.ADD_EMAIL})
      return
    }
    // The signal goes on to signUp so that leaving the page can cancel the request. The result may
    // then be missing, hence the optional chaining below.
    const result = await latest(signal =>
      signUp({ignoreEmail: false, username, referral, signal}),
    )
    if (result?.error) tellError(result.error)
  }

  return {
    ...field,
    username,
    isValid,
    isBusy,
    isByPhone,
    takesPromoCode,
    promoCode,
    hasNoCode,
    // Spaces at the ends are dropped but the case is kept: " Eagle " becomes "Eagle" in the field.
    changePromoCode: (text: string) => {
      setPromoCode(text.trim())
      setHasNoCode(false)
    },
    // Only ticking changes the code; unticking leaves the default in the field. Submitting looks
    // at the code alone and not at the tick.
    toggleNoCode: () => {
      if (!hasNoCode) {
        setPromoCode(configService.getValue(`${SETTINGS}.default`, ''))
      }
      setHasNoCode(!hasNoCode)
    },
    submit: () => isValid && run(submit),
  }
}
