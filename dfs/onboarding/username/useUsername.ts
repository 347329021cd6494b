import {validateUsername} from '@dfs/account/validators'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {AuthenticationMethods} from '@dfs/enums/users'
import {tellError} from '@dfs/errors/tellError'
import {batch, useAppDispatch, useStoreSelector} from '@dfs/store'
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
import {useCheckUsername} from '@dfs/useCases/account/useCheckUsername'
import {useGenerateUsername} from '@dfs/useCases/account/useGenerateUsername'
import {useSignUp} from '@dfs/useCases/account/useSignUp'
import {useConfigService} from '@dfs/useCases/useService'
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
  const {generateUsername} = useGenerateUsername()
  const {checkUsername} = useCheckUsername()
  const {signUp} = useSignUp()
  const submission = useOneAtATime()
  const generating = useOneAtATime()

  const campaign = useStoreSelector(selectAttributionCampaign)
  const isByPhone =
    useStoreSelector(selectRegistrationMethod) === AuthenticationMethods.PHONE
  const channels = configService.getValue<CodesByChannel>(
    `${SETTINGS}.promoCodesByChannel`,
    {},
  )
  const takesPromoCode = !isCampaignHidden(
    campaign,
    configService.getValue(`${SETTINGS}.hidePromoCampaigns`),
  )

  const [username, setUsername] = useState(
    useStoreSelector(selectRegistrationUsername) ?? '',
  )
  const [promoCode, setPromoCode] = useState(() =>
    takesPromoCode ? codeOfCampaign(campaign, channels) : '',
  )
  const [hasNoCode, setHasNoCode] = useState(false)
  const isValid = validateUsername(username)

  const generate = async () => {
    const result = await generateUsername()
    if (result.error) tellError(result.error)
    else setUsername(result.username)
  }

  /** Keeps what was chosen; the code's channel counts as who brought the player. */
  const keep = () => {
    const channel = channelOf(promoCode, channels)
    const code = promoCode.toLowerCase()
    batch(() => {
      dispatch(keepUsername({username}))
      if (!channel) return
      dispatch(setAttributionCampaign({campaign: code}))
      dispatch(setAttributionChannel({channel}))
    })
    return channel ? {referredBy: null, channel, campaign: code} : undefined
  }

  const submit = async () => {
    const check = await checkUsername({username})
    if (check.error) {
      tellError(check.error)
      return
    }
    if (check.exists || !check.valid) {
      const problem = check.exists ? 'usernameExists' : 'invalidUsername'
      tellError({errorCode: `localErrors.${problem}`})
      return
    }
    const referral = keep()
    if (isByPhone) {
      await push({name: NAVIGATION_SCREENS.ONBOARDING.ADD_EMAIL})
      return
    }
    const result = await signUp({ignoreEmail: false, username, referral})
    // The name is taken now, by this very player: the form must not be sent again.
    if (result.error) tellError(result.error)
    else setUsername('')
  }

  return {
    username,
    setUsername,
    isValid,
    isBusy: submission.isBusy,
    isGenerating: generating.isBusy,
    isByPhone,
    takesPromoCode,
    promoCode,
    hasNoCode,
    changePromoCode: (text: string) => {
      setPromoCode(text)
      setHasNoCode(false)
    },
    toggleNoCode: () => {
      if (!hasNoCode) {
        setPromoCode(configService.getValue(`${SETTINGS}.default`, ''))
      }
      setHasNoCode(!hasNoCode)
    },
    generate: () => generating.run(generate),
    submit: () => isValid && submission.run(submit),
  }
}
