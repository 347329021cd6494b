/*
 * Builds the one screen that serves both signing up and logging in, with provider buttons in the
 * hero and the e-mail form below. The mode picks the form, the footer and the texts. A pressed
 * button runs signIn, which hands the method to socialButtonPressed and shows an error if one
 * comes back. The Google and Facebook libraries are set up when the screen mounts.
 */
import {FormPage} from '@dfs/components/FormPage/FormPage'
import {HeroHeader} from '@dfs/components/Hero/HeroHeader'
import {FONT_WEIGHTS, FONTS} from '@dfs/constants/fonts'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {AuthenticationMethods, AuthenticationModes} from '@dfs/enums/users'
import {tellError} from '@dfs/errors/tellError'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useSocialButtons} from '@dfs/useCases/account/useSocialButtons'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {isIOS} from '@platform/device/os'
import {facebook} from '@platform/facebook'
import {googleSignIn} from '@platform/googleSignIn'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import {useNavigation} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {useEffect} from 'react'
import {View} from 'react-native'
import {EmailForms} from '../forms/EmailForms'
import {EmailLogin} from '../forms/EmailLogin'
import {SignUpBottomContent} from '../home/SignUpBottomContent'
import {NoAccountFooter} from './NoAccountFooter'
import {SocialLogo} from './SocialLogo'

const {GOOGLE, FACEBOOK, APPLE} = AuthenticationMethods

/**
 * The order here is the order of the buttons from top to bottom. The logo widths are given before
 * scaling. At the proportions of the boxes in SocialLogo they come out almost equally high:
 * Apple's 20 gives 20 × 23 / 21, about 21.9, and Google's 23 gives 23 × 23 / 24, about 22.
 */
const PROVIDERS = [
  {method: GOOGLE, background: '#FFFFFF', text: '#000000', logo: 23},
  {method: FACEBOOK, background: '#1877F2', text: '#FFFFFF', logo: 23},
  {method: APPLE, background: '#000000', text: '#FFFFFF', logo: 20},
] as const

/** Signing up and logging in with a provider's account, or by e-mail. */
export function SocialOnboarding({mode}: {mode: AuthenticationModes}) {
  const i18nService = useI18nService()
  const {push} = useNavigation()
  const {socialButtonPressed} = useSocialButtons()
  // All the provider buttons share this flag, so while one sign-in runs, the others are disabled
  // as well.
  const {isBusy, run} = useOneAtATime()
  // Any other mode gives the sign-up variant. The mode's value is also part of the text keys
  // below, so changing the enum's values means changing the translations too.
  const isLogIn = mode === AuthenticationModes.LogIn
  // Apple's button appears on iOS alone: three buttons there, two elsewhere.
  const providers = PROVIDERS.filter(({method}) => isIOS || method !== APPLE)

  // The empty dependency list runs this once for each mount. Without a web client ID in the
  // environment, Google is configured with an empty object, so the key is left out instead of
  // being passed as undefined.
  useEffect(() => {
    const {googleWebClientId} = LibrarySetup.getInstance().envConfig()
    googleSignIn.configure(
      googleWebClientId ? {webClientId: googleWebClientId} : {},
    )
    facebook.initialize()
  }, [])

  const signIn = async (method: AuthenticationMethods) => {
    // It is up to socialButtonPressed whether the username page opens, so this screen does not
    // need to know if the account is new.
    const {error} = await socialButtonPressed({
      method,
      navigateToSignUp: () =>
        start(push({name: NAVIGATION_SCREENS.ONBOARDING.USERNAME})),
    })
    if (error) tellError(error)
  }

  // In a button's style array the later entries win. Its border first takes the colour of its
  // background, then Google's grey replaces it, without which the white button would have no
  // visible edge.
  return (
    <FormPage>
      <HeroHeader aspectRatio={Number(styles.hero.aspectRatio)}>
        <View style={styles.buttons}>
          {providers.map(({method, background, text, logo}) => (
            <PressableOpacity
              key={method}
              disabled={isBusy}
              visualDisable={false}
              style={[
                styles.button,
                {backgroundColor: background, borderColor: background},
                method === GOOGLE && styles.google,
              ]}
              onPress={() => run(() => signIn(method))}
            >
              <SocialLogo method={method} width={scaledWidth(logo)} />
              <Text style={[styles.buttonText, {color: text}]}>
                {i18nService.t(`onboarding.socialButtonText.${mode}.${method}`)}
              </Text>
            </PressableOpacity>
          ))}
        </View>
      </HeroHeader>
      <Text accessibilityRole="header" style={styles.mode}>
        {i18nService.t(`onboarding.modes.${mode}`)}
      </Text>
      <View style={styles.form}>
        {isLogIn ? <EmailLogin /> : <EmailForms />}
      </View>
      {isLogIn ? <NoAccountFooter /> : <SignUpBottomContent />}
    </FormPage>
  )
}

/**
 * On iOS the hero has a smaller aspect ratio, so it is higher for its width and has room for the
 * third button. Before scaling, three buttons take 3 × (43 + 12) = 165. On 16:9 screens the iOS
 * hero gets flatter, from 1.65 to 2.25, and the smaller margin brings the buttons down to 3 × (43
 * + 8) = 153. Change the button height, the margins and these ratios together.
 */
const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      hero: {aspectRatio: isIOS ? 1.65 : 2.5},
      buttons: {flex: 1, alignItems: 'center', justifyContent: 'center'},
      button: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: scaledWidth(10),
        width: scaledWidth(311),
        height: scaledWidth(43),
        marginTop: scaledWidth(12),
        borderWidth: 1,
        borderRadius: scaledWidth(8),
      },
      google: {borderColor: '#DDDDDD'},
      buttonText: isIOS
        ? {fontSize: scaledWidth(18), fontWeight: FONT_WEIGHTS.MEDIUM}
        : {fontSize: scaledWidth(18), fontFamily: FONTS.ROBOTO_CONDENSED_BOLD},
      mode: {
        ...Typography.BODY,
        marginTop: scaledWidth(12),
        fontWeight: FONT_WEIGHTS.BOLD,
        color: COLORS.SECONDARY_TEXT,
      },
      form: {
        alignItems: 'center',
        width: '100%',
        marginTop: scaledWidth(8),
        paddingBottom: scaledWidth(16),
        backgroundColor: COLORS.BASE_SURFACE,
      },
    },
    Ratios.SIXTEEN_BY_NINE({
      hero: {aspectRatio: isIOS ? 2.25 : 2.5},
      button: {marginTop: scaledWidth(8)},
    }),
  ),
})
