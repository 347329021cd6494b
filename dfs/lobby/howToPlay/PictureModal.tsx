/*
 * Frames a single picture in the how-to-play layout. The caller names a configuration setting and
 * a built-in picture; the setting is read on each render, and both go to the picture component,
 * which fills the padded area between the header and the bottom bar.
 */
import type {I18NType} from '@dfs/setup/hostTypes'
import type {ImageDescriptor} from '@dfs/store/records'
import {useConfigService} from '@dfs/useCases/useService'
import type {BundledPicture} from '@platform/picture'
import {View} from 'react-native'
import {HowToPlayModal} from './HowToPlayModal'
import {HowToPlayPicture} from './HowToPlayPicture'
import {styles} from './styles'

/** One picture that explains the game. */
export function PictureModal({
  componentId,
  title,
  setting,
  fallback,
  showRules,
}: {
  componentId: string
  title?: I18NType
  /** Where the configuration may name another picture. */
  setting: string
  /**
   * Required here, though the picture component makes it optional, because the setting is read
   * without a default.
   */
  fallback: BundledPicture
  showRules: boolean
}) {
  const configService = useConfigService()
  return (
    <HowToPlayModal
      componentId={componentId}
      title={title}
      showRules={showRules}
      style={styles.modal}
    >
      <View style={styles.picture}>
        <HowToPlayPicture
          image={configService.getValue<ImageDescriptor>(setting)}
          fallback={fallback}
        />
      </View>
    </HowToPlayModal>
  )
}
