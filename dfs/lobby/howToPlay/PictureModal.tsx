import {HowToPlayBottomBar} from '@dfs/components/BottomBars/HowToPlayBottomBar'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {ContentTypes} from '@dfs/enums/configuration'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {ImageDescriptor} from '@dfs/store/records'
import {useConfigService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {Navigation, useStatusBar} from '@platform/navigation'
import type {BundledPicture} from '@platform/picture'
import {View} from 'react-native'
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
  fallback: BundledPicture
  showRules: boolean
}) {
  const configService = useConfigService()
  useStatusBar('dark')
  return (
    <View style={styles.modal}>
      <ModalHeader componentId={componentId} title={title} />
      <View style={styles.picture}>
        <HowToPlayPicture
          image={configService.getValue<ImageDescriptor | null>(setting, null)}
          fallback={fallback}
        />
      </View>
      <HowToPlayBottomBar
        dismissModal={() => start(Navigation.dismissModal(componentId))}
        showRules={showRules}
        rulesUrl={configService.getUrl(ContentTypes.HOW_TO_PLAY) ?? ''}
      />
    </View>
  )
}
