import {HowToPlayBottomBar} from '@dfs/components/BottomBars/HowToPlayBottomBar'
import {Carousel} from '@dfs/components/Carousel/Carousel'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContentTypes} from '@dfs/enums/configuration'
import type {ImageDescriptor} from '@dfs/store/records'
import {useConfigService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {Navigation, type ScreenProps, useStatusBar} from '@platform/navigation'
import {View} from 'react-native'
import {HowToPlayPicture} from './HowToPlayPicture'
import {pictures} from './pictures'
import {styles} from './styles'

/** How pick'em is played, in pictures. */
export function PickEmPrimer({
  componentId,
  showRules = false,
}: ScreenProps & {showRules?: boolean}) {
  const configService = useConfigService()
  useStatusBar('dark')
  const pages = configService.getValue<ImageDescriptor[]>(
    'defaults.howToPlay.evergreen',
    pictures.primer.map(() => ({})),
  )
  return (
    <View style={styles.primer}>
      <ModalHeader
        componentId={componentId}
        title={{i18nKey: 'pickSelection.primer.title'}}
      />
      <View style={styles.pages}>
        <Carousel dotContainerStyle={styles.dots}>
          {pages.map((image, index) => (
            <View key={image.path ?? index} style={styles.page}>
              <HowToPlayPicture
                image={image}
                fallback={pictures.primer[index]}
              />
            </View>
          ))}
        </Carousel>
      </View>
      <HowToPlayBottomBar
        dismissModal={() => start(Navigation.dismissModal(componentId))}
        showRules={showRules}
        rulesUrl={configService.getUrl(ContentTypes.HOW_TO_PLAY) ?? ''}
      />
    </View>
  )
}

PickEmPrimer.screenName = NAVIGATION_SCREENS.PICK_SELECTION.PICK_EM_PRIMER
