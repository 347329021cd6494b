/*
 * Shows the hero set in the configuration, a mascot in front of a background, or the plain logo
 * hero when none is set or the mascot can't be loaded. The pictures' addresses are put together
 * from a common media address and the configured paths.
 */
import blueHero from '@dfs/assets/blueHero.png'
import {HeroHeader} from '@dfs/components/Hero/HeroHeader'
import {COLORS} from '@dfs/styles/colors'
import {useConfigService} from '@dfs/useCases/useService'
import {Picture} from '@platform/picture'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {LoginHeroHeader} from './LoginHeroHeader'

/** Paths below the address for media. */
type SignUpHero = {
  /**
   * May be missing, as blueHero then stands in for it.
   */
  backgroundImage?: string
  mascotImage?: string
  /** Only tells that there is a hero; it isn't drawn. */
  textImage?: string
}

/** The hero that the configuration sets, else the one of the log-in. */
export function OnboardingCarousel() {
  const configService = useConfigService()
  // Stays set until the component unmounts, so a mascot that failed isn't tried again.
  const [hasMascotFailed, setHasMascotFailed] = useState(false)
  const hero = configService.getValue<SignUpHero>(
    'defaults.onboarding.signUp',
    {},
  )
  // Joined to the paths as plain text, so the slash has to come from one of the two: "media/" and
  // "a.png" give "media/a.png".
  const media = configService.getUrl('media') ?? ''

  if (!hero.textImage || hasMascotFailed) return <LoginHeroHeader />
  return (
    <HeroHeader aspectRatio={2}>
      <View style={styles.hero}>
        <Picture
          source={hero.backgroundImage && media + hero.backgroundImage}
          fallback={blueHero}
          style={StyleSheet.absoluteFill}
        />
        <Picture
          source={media + (hero.mascotImage ?? '')}
          fit="contain"
          style={styles.mascot}
          onFailure={() => setHasMascotFailed(true)}
        />
      </View>
    </HeroHeader>
  )
}

const styles = StyleSheet.create({
  hero: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.SIGNUP_LOGIN_HERO_BACKGROUND,
  },
  mascot: {width: '100%', height: '100%'},
})
