/*
 * Shows the game's two steps in a modal and marks the introduction as shown for signed-in players.
 * The mark is set as soon as the modal mounts, not when it is dismissed, so closing it early still
 * counts. The bottom bar dismisses the modal by its componentId.
 */
import {FTUEBottomBar} from '@dfs/components/BottomBars/FTUEBottomBar'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {useAppDispatch} from '@dfs/store'
import {setShownSquadFtue} from '@dfs/store/slices/settings'
import {useIsSignedIn} from '@dfs/useCases/account/useIsSignedIn'
import {start} from '@platform/async/start'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {ScrollView} from '@platform/primitives'
import {useEffect, useEffectEvent} from 'react'
import {View} from 'react-native'
import {SquadLogo} from './SquadLogo'
import {Steps} from './Steps'
import {styles} from './styles'

/** The game in short, for a player's first time. */
export function SquadFTUE({componentId}: ScreenProps) {
  const dispatch = useAppDispatch()
  const isSignedIn = useIsSignedIn()
  const remember = useEffectEvent(() => {
    if (isSignedIn) dispatch(setShownSquadFtue())
  })
  // The empty list ties this to mounting: a player who signs in while the modal is open isn't
  // marked by it. The effect event reads isSignedIn without making it a dependency.
  useEffect(() => remember(), [])
  return (
    <View style={styles.modal}>
      <ModalHeader
        showLogo
        componentId={componentId}
        overrideLogo={<SquadLogo />}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Steps texts="squad.ftue" />
        <TextWrapper i18nKey="squad.ftue.subtitle" style={styles.step} />
        <TextWrapper i18nKey="squad.ftue.title" style={styles.title} />
      </ScrollView>
      <FTUEBottomBar
        dismissModal={() => start(Navigation.dismissModal(componentId))}
      />
    </View>
  )
}

SquadFTUE.screenName = NAVIGATION_SCREENS.SQUAD.SQUAD_FTUE
