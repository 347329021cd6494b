/*
 * Shows a row of four pages, two animated scenes followed by two still pictures, above buttons
 * that depend on whether the wrapper lets its content through. The height of the pages is measured
 * here and handed down: the box around the carousel reports it, each page takes it, and a scene
 * then works out its scale from its page. Until that first measurement the pages have no height
 * and the scenes stay invisible.
 */
import play from '@dfs/assets/welcome/play.png'
import win from '@dfs/assets/welcome/win.png'
import type {RulesProps} from '@dfs/components/BottomBars/HowToPlayBottomBar'
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {Carousel} from '@dfs/components/Carousel/Carousel'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {UngatedWrapper} from '@dfs/components/SignedInGate/UngatedWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {IMAGE_WIDTH, styles} from '@dfs/modals/location/styles'
import {goToOnboarding, setNestedOnboardingRoot} from '@dfs/navigation/roots'
import {start} from '@platform/async/start'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {Picture} from '@platform/picture'
import {useState} from 'react'
import {View} from 'react-native'
import {PayoutScene} from './PayoutScene'
import {PickScene} from './PickScene'

const TEXTS = 'sports_ostrel.welcomeModal'

/** Introduces the games to somebody new. */
export function WelcomeModal({componentId}: ScreenProps & RulesProps) {
  // A page inside a row that scrolls has no height to fill.
  const [height, setHeight] = useState(0)
  const page = [styles.carouselPage, {height}]
  // Stands in for the single closing button when UngatedWrapper falls back, and offers signing up
  // and logging in side by side.
  const signedOutButtons = (
    <View style={styles.buttonRow}>
      <PrimaryButton
        text={{i18nKey: `${TEXTS}.signUp`}}
        style={styles.halfButton}
        onPress={goToOnboarding}
      />
      <SecondaryButton
        text={{i18nKey: `${TEXTS}.logIn`}}
        style={styles.halfButton}
        onPress={setNestedOnboardingRoot}
      />
    </View>
  )
  // The measuring is done on the box around the carousel, so the header and the buttons are
  // already left out of the height. The pictures come in the order in which they are written, play
  // before win, and their names are the keys, which must differ from those of the scenes.
  return (
    <View style={styles.container}>
      <ModalHeader showLogo componentId={componentId} />
      <View
        style={styles.carousel}
        onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
      >
        <Carousel dotContainerStyle={styles.carouselDots}>
          <View key="pick" style={page}>
            <PickScene />
          </View>
          <View key="payout" style={page}>
            <PayoutScene />
          </View>
          {Object.entries({play, win}).map(([name, picture]) => (
            <View key={name} style={page}>
              <Picture
                source={picture}
                fit="contain"
                style={styles.carouselImage}
              />
            </View>
          ))}
        </Carousel>
      </View>
      <View style={styles.bottomButtons}>
        <UngatedWrapper fallback={signedOutButtons}>
          <PrimaryButton
            text={{i18nKey: `${TEXTS}.button`}}
            style={{width: IMAGE_WIDTH}}
            onPress={() => start(Navigation.dismissModal(componentId))}
          />
        </UngatedWrapper>
      </View>
    </View>
  )
}

WelcomeModal.screenName = NAVIGATION_SCREENS.ONBOARDING.WELCOME_MODAL
