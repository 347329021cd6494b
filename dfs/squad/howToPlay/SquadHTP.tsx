/*
 * Lays out a title, the two illustrated steps and a closing text in a scroll view, above a bottom
 * bar that closes the modal or leads to the full rules. Unlike the introduction for new players,
 * it dispatches nothing, so opening it leaves no mark in the store. The showRules callback comes
 * from the opener, while the address of the rules is read from the configuration.
 */
import {
  HowToPlayBottomBar,
  type RulesProps,
} from '@dfs/components/BottomBars/HowToPlayBottomBar'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContentTypes} from '@dfs/enums/configuration'
import {useConfigService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {ScrollView} from '@platform/primitives'
import {View} from 'react-native'
import {SquadLogo} from './SquadLogo'
import {Steps} from './Steps'
import {styles} from './styles'

/** The game and its rules in short, with the way to the full ones. */
export function SquadHTP({componentId, showRules}: ScreenProps & RulesProps) {
  // The address is read while rendering, and a missing one reaches the bar as an empty string, so
  // rulesUrl is never undefined.
  const configService = useConfigService()
  return (
    <View style={styles.modal}>
      <ModalHeader
        showLogo
        componentId={componentId}
        overrideLogo={<SquadLogo />}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <TextWrapper i18nKey="squad.howToPlay.title" style={styles.title} />
        <Steps texts="squad.howToPlay" />
        <TextWrapper i18nKey="squad.howToPlay.bullets" style={styles.bullets} />
      </ScrollView>
      <HowToPlayBottomBar
        dismissModal={() => start(Navigation.dismissModal(componentId))}
        showRules={showRules}
        rulesUrl={configService.getUrl(ContentTypes.HOW_TO_PLAY_SQUAD) ?? ''}
      />
    </View>
  )
}

SquadHTP.screenName = NAVIGATION_SCREENS.SQUAD.SQUAD_HTP
