/*
 * Excludes the user for one to three years once a given word has been typed. The button stays
 * disabled until the text matches the translated word. After a success the user is logged out and
 * then told the period in a popup; after an error the screen stays, with an alert that depends on
 * the kind of error.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {DismissKeyboardView} from '@dfs/components/Inputs/DismissKeyboardView'
import {OnboardingInput} from '@dfs/components/Inputs/OnboardingInput'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {showNagAlert, showPopup} from '@dfs/navigation/messages'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useLogOut} from '@dfs/useCases/account/useLogOut'
import {useSelfExcludeUser} from '@dfs/useCases/limits/useSelfExcludeUser'
import {useI18nService} from '@dfs/useCases/useService'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {wasRefused} from '@platform/http/refusals'
import type {ScreenProps} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {useState} from 'react'
import {View} from 'react-native'
import {exclusionYears} from '../choices'

const TEXTS = 'profile.responsibleGaming'

/** The word must be typed as it is: what follows can't be undone. */
export function ConfirmExclusion({
  componentId,
  limit,
}: ScreenProps & {
  /** Years. */
  limit: 1 | 2 | 3
}) {
  const i18nService = useI18nService()
  const {selfExcludeUser} = useSelfExcludeUser()
  const {logOut} = useLogOut()
  const {isBusy, run} = useOneAtATime()
  const [text, setText] = useState('')
  // Comes from the translations, so it follows the language. The comparison is exact: another case
  // or a trailing space keeps the button disabled.
  const word = i18nService.t(`${TEXTS}.exclusionConfirmationText`)

  // An error that isn't a refusal leaves open whether the exclusion took hold, which is why there
  // are two messages.
  const exclude = async () => {
    const {error} = await selfExcludeUser({limit})
    if (error) {
      // To ask once more does no harm, to believe in a failure does.
      const text = wasRefused(error)
        ? 'confirmExclusionError'
        : 'exclusionUnconfirmed'
      // Here text is the key chosen just above, not the typed word, which it hides inside this
      // block.
      showNagAlert({type: 'error', i18nKey: `${TEXTS}.${text}`})
      return
    }
    // Awaited first, so the popup appears only once logging out is done.
    await logOut()
    // Borrows the label of the matching choice: a limit of 2 finds the entry with value 2, after
    // no limit and one year. It is lowercased to stand inside a sentence.
    const period = exclusionYears(i18nService).find(
      ({value}) => value === limit,
    )
    showPopup({
      title: {i18nKey: `${TEXTS}.selfExclusion`},
      content: {
        i18nKey: `${TEXTS}.exclusionSuccess`,
        additionalOptions: {period: period?.label.toLowerCase()},
      },
      buttons: [
        {type: 'primary', text: {i18nKey: 'errorMessaging.default.okLabel'}},
      ],
    })
  }

  // The keyboard's automatic capitals are off, as a changed first letter could spoil the match.
  // Being busy disables the button too, so a second press can't send the exclusion again.
  return (
    <DismissKeyboardView>
      <View style={styles.screen}>
        <ModalHeader componentId={componentId} />
        <Text accessibilityRole="header" style={styles.title}>
          {i18nService.t(`${TEXTS}.confirmExclusionTitle`)}
        </Text>
        <View style={styles.form}>
          <View>
            <OnboardingInputHeader
              text={i18nService.t(`${TEXTS}.confirmExclusionLabel`)}
            />
            <OnboardingInput
              testID="responsibleGaming.confirmExclusion"
              accessibilityLabel={i18nService.t(
                `${TEXTS}.confirmExclusionLabel`,
              )}
              value={text}
              autoCapitalize="none"
              onChangeText={setText}
            />
          </View>
        </View>
        <PrimaryButton
          text={{i18nKey: `${TEXTS}.confirmExclusionButton`}}
          disabled={text !== word || isBusy}
          style={styles.button}
          onPress={() => run(exclude)}
        />
      </View>
    </DismissKeyboardView>
  )
}

ConfirmExclusion.screenName =
  NAVIGATION_SCREENS.RESPONSIBLE_GAMING.CONFIRM_EXCLUSION

const {styles} = combineStyles({
  defaultStyles: {
    screen: {
      flex: 1,
      alignItems: 'center',
      backgroundColor: COLORS.BASE_BACKGROUND,
    },
    title: {
      ...Typography.TITLE,
      marginVertical: scaledWidth(24),
      marginHorizontal: scaledWidth(32),
    },
    form: {
      alignItems: 'center',
      width: '100%',
      marginBottom: scaledWidth(24),
      paddingVertical: scaledWidth(24),
      backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
    },
    button: {width: wp(83)},
  },
})
