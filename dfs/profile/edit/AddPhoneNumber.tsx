/*
 * Adds a phone number to an existing account in two steps within one modal. The typed number lives
 * in the registration slice of the store, while local state records whether a code was sent and so
 * decides which step is drawn. A sent code leads to the second step, and asking for another number
 * leads back to the first. Success there moves the number to the user slice, resets the
 * registration and closes the modal.
 */
import {validatePhoneNumber} from '@dfs/account/validators'
import {PhoneInput} from '@dfs/components/Inputs/PhoneInput'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {AppThemes} from '@dfs/enums/interface'
import {VerificationIntents} from '@dfs/enums/users'
import {tellError} from '@dfs/errors/tellError'
import {VerifyPhoneCode} from '@dfs/onboarding/verifyCode/VerifyPhoneCode'
import {batch, store, useAppDispatch, useStoreSelector} from '@dfs/store'
import {selectRegistrationPhoneNumber} from '@dfs/store/selectors'
import {resetRegistration, setPhoneNumber} from '@dfs/store/slices/registration'
import {setPhone} from '@dfs/store/slices/user'
import {COLORS} from '@dfs/styles/colors'
import {useRequestPhoneCode} from '@dfs/useCases/account/useRequestPhoneCode'
import {useUpdateUserConsent} from '@dfs/useCases/account/useUpdateUserConsent'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {keyboard} from '@platform/keyboard'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {useState} from 'react'
import {View} from 'react-native'
import {EditModal, themedStyles} from './EditModal'

const TEXTS = 'profile.add.phoneNumber'
const intent = VerificationIntents.ADD_NUMBER_TO_ACCOUNT

/** First the number, then the code that was sent to it. */
export function AddPhoneNumber({componentId}: ScreenProps) {
  const i18nService = useI18nService()
  const dispatch = useAppDispatch()
  const phoneNumber = useStoreSelector(selectRegistrationPhoneNumber) ?? ''
  const {requestPhoneCode} = useRequestPhoneCode()
  const {updatePhoneConsent} = useUpdateUserConsent()
  const {isBusy, run} = useOneAtATime()
  // Undefined until a code was sent. The length is wrapped in an object because it may be missing:
  // {length: undefined} still counts as sent, while a bare undefined would keep the first step
  // open.
  const [sentCode, setSentCode] = useState<{length?: number}>()
  const isValid = validatePhoneNumber(phoneNumber)

  const sendCode = async () => {
    keyboard.dismiss()
    const sent = await requestPhoneCode({phoneNumber, intent})
    // After an error sentCode stays unset, so the form remains with the number that was typed.
    if (sent.error) tellError(sent.error)
    else setSentCode({length: sent.length})
  }

  const finish = async () => {
    // Read from the store when the code is accepted, not from the last render, and taken out
    // before the reset below is dispatched.
    const {phoneNumber: phone, marketingPhoneConsent} =
      store.getState().registration
    // Not awaited, so closing the modal doesn't wait for it. A consent that was never set is sent
    // as false.
    start(updatePhoneConsent(!!marketingPhoneConsent))
    batch(() => {
      dispatch(resetRegistration())
      dispatch(setPhone({phone, verified: true}))
    })
    await Navigation.dismissModal(componentId)
  }

  if (sentCode) {
    return (
      <View style={themedStyles.screen}>
        <ModalHeader
          componentId={componentId}
          barStyle={AppThemes.LIGHT}
          style={{backgroundColor: COLORS.BASE_BACKGROUND}}
        />
        <VerifyPhoneCode
          hasAccount
          codeLength={sentCode.length}
          intent={intent}
          onChangeNumber={() => {
            dispatch(setPhoneNumber({phoneNumber: ''}))
            setSentCode(undefined)
          }}
          onSuccess={finish}
        />
      </View>
    )
  }
  // The field shows an error only for text that fails validation, so an empty one isn't marked.
  return (
    <EditModal
      componentId={componentId}
      texts={TEXTS}
      isValid={isValid}
      isBusy={isBusy}
      onSubmit={() => isValid && run(sendCode)}
    >
      <PhoneInput
        accessibilityLabel={i18nService.t(`${TEXTS}.placeholder`)}
        value={phoneNumber}
        editable={!isBusy}
        error={!!phoneNumber && !isValid}
        onChangeText={text => dispatch(setPhoneNumber({phoneNumber: text}))}
      />
    </EditModal>
  )
}

AddPhoneNumber.screenName = NAVIGATION_SCREENS.PROFILE.ADD_PHONE_NUMBER
