import rondelLogo from '@dfs/assets/wheels/rondelLogo.png'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {scaledWidth} from '@dfs/styles/size'
import {Picture} from '@platform/picture'

/** The top of the game's modals. */
export const LogoHeader = ({componentId}: {componentId: string}) => (
  <ModalHeader
    showLogo
    componentId={componentId}
    overrideLogo={
      <Picture
        source={rondelLogo}
        fit="contain"
        accessibilityLabel="Rondel"
        style={{width: scaledWidth(113), height: scaledWidth(35.59)}}
      />
    }
  />
)
