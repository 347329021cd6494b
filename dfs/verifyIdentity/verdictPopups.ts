/*
 * Puts the outcome of an identity check into a popup: success offers one button that runs the
 * caller's goOn, failure offers support or another try.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {showPopup} from '@dfs/navigation/messages'
import {openModalV2} from '@dfs/navigation/modals'

const SUCCESS = 'onboarding.identityVerification.verificationSuccess'
const ERROR = 'onboarding.identityVerification.verificationError'

export const tellVerified = (goOn: () => unknown) =>
  showPopup({
    title: {i18nKey: `${SUCCESS}.title`},
    content: {i18nKey: `${SUCCESS}.message`},
    buttons: [
      {type: 'primary', text: {i18nKey: `${SUCCESS}.ok`}, onPress: goOn},
    ],
  })

/**
 * The retry button has no onPress: the form underneath still holds its texts and can be submitted
 * again.
 */
export const tellNotVerified = () =>
  showPopup({
    title: {i18nKey: `${ERROR}.title`},
    content: {i18nKey: `${ERROR}.descriptionOptionalSSN`},
    buttons: [
      {
        type: 'secondary',
        text: {i18nKey: `${ERROR}.support`},
        onPress: () =>
          openModalV2({screen: NAVIGATION_SCREENS.HELP_CENTER.CONTACT_SUPPORT}),
      },
      {type: 'primary', text: {i18nKey: `${ERROR}.retry`}},
    ],
  })
