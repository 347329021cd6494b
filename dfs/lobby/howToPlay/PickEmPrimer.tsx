/*
 * Turns a list of image descriptors into carousel pages inside the shared how-to-play frame. The
 * list comes from the configuration or, failing that, has one empty descriptor for each built-in
 * picture. Each page falls back on the built-in picture of the same index.
 */
import type {RulesProps} from '@dfs/components/BottomBars/HowToPlayBottomBar'
import {Carousel} from '@dfs/components/Carousel/Carousel'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {ImageDescriptor} from '@dfs/store/records'
import {useConfigService} from '@dfs/useCases/useService'
import type {ScreenProps} from '@platform/navigation'
import {View} from 'react-native'
import {HowToPlayModal} from './HowToPlayModal'
import {HowToPlayPicture} from './HowToPlayPicture'
import {pictures} from './pictures'
import {styles} from './styles'

/** How pick'em is played, in pictures. */
export function PickEmPrimer({
  componentId,
  showRules = false,
}: ScreenProps & RulesProps) {
  const configService = useConfigService()
  // With two built-in pictures the default is [{}, {}]: two pages without a path, which get
  // fallbacks 0 and 1. A configured list sets the page count itself; a third entry has no built-in
  // counterpart, so its fallback is undefined.
  const pages = configService.getValue<ImageDescriptor[]>(
    'defaults.howToPlay.evergreen',
    pictures.primer.map(() => ({})),
  )
  // Pages are keyed by path, or by index where a descriptor has none, as in the default list.
  return (
    <HowToPlayModal
      componentId={componentId}
      title={{i18nKey: 'pickSelection.primer.title'}}
      showRules={showRules}
      style={styles.primer}
    >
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
    </HowToPlayModal>
  )
}

PickEmPrimer.screenName = NAVIGATION_SCREENS.PICK_SELECTION.PICK_EM_PRIMER
