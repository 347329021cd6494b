/*
 * Puts the wheel logo into the shared modal header in place of its own logo. Width and height pass
 * through the same scaling, and the translated title is the picture's label for screen readers.
 */
import rondelLogo from '@dfs/assets/wheels/rondelLogo.png'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Picture} from '@platform/picture'

/** The top of the game's modals. */
export function LogoHeader({componentId}: {componentId: string}) {
  const i18nService = useI18nService()
  return (
    <ModalHeader
      showLogo
      componentId={componentId}
      overrideLogo={
        <Picture
          source={rondelLogo}
          fit="contain"
          accessibilityLabel={i18nService.t('wheels.topBarTitle')}
          style={{width: scaledWidth(113), height: scaledWidth(35.59)}}
        />
      }
    />
  )
}
