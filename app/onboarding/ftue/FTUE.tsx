/*
 * Shows a series of slides about the game and then leads to the tabs. The button and the skip text
 * share one `finish`, so skipping is recorded just like reading to the end. It runs through
 * attempt, and isBusy from there goes to both controls.
 */
import {res} from '@app/constants/res'
import type {StackNavigation} from '@app/navigation/routes'
import {useGolfDispatch} from '@app/store'
import {setUserDetails} from '@app/store/slices/user'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {managers} from '@services/registry/managers'
import {View} from 'react-native'
import {BackgroundContainer} from '../kit/BackgroundContainer'
import {commonStyles} from '../kit/commonStyles'
import {Logo} from '../kit/Logo'
import {OnboardingButton} from '../kit/OnboardingButton'
import {useAttempt} from '../session/useAttempt'
import {FTUESkipText} from './FTUESkipText'
import {FTUESwiperCard} from './FTUESwiperCard'
import {Swiper} from './Swiper'
import type {Slide} from './slideText'
import {styles} from './styles'

/** What a new player is told about the game. */
export function FTUE() {
  const i18n = useI18n()
  const navigation = useNavigation<StackNavigation>()
  const dispatch = useGolfDispatch()
  const userManager = managers.get('userManager')
  const {isBusy, attempt} = useAttempt()

  // returnObjects gives the whole branch of the translations instead of one text. Its values
  // become the slides in the order of their keys, so adding, removing or moving a slide is done in
  // the strings.
  const texts = i18n.t('onboarding.ftue', {returnObjects: true})
  const slides = Object.values(texts) as Slide[]

  // The server is told first. If patchUser rejects, the store isn't changed and the player stays
  // on this screen, so the two don't drift apart.
  const finish = () =>
    attempt(async () => {
      // The same object goes to the server and to the store, so both record the same state.
      const details = {ftue: res.FTUEStates.ftueFalseNewUserTrue}
      await userManager.patchUser({dataFields: {details}})
      dispatch(setUserDetails({details}))
      // The tabs may lie below: then there is no second set of them.
      navigation.popTo(res.Navigation.BottomTabNavigator)
    })

  return (
    <BackgroundContainer>
      <View style={styles.logo}>
        <Logo />
      </View>
      <Swiper
        collection={slides}
        SwiperComponent={FTUESwiperCard}
        SubmitButtonComponent={
          <OnboardingButton
            styleMode="dark"
            text={i18n.t('onboarding.linkFlow.endButton')}
            containerStyle={commonStyles.buttonSize}
            isBusy={isBusy}
            onPress={finish}
          />
        }
        SkipToEndComponent={
          <FTUESkipText isBusy={isBusy} handleNavigate={finish} />
        }
      />
    </BackgroundContainer>
  )
}
