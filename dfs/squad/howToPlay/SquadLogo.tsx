import logo from '@dfs/assets/corvana_logo_horizontal.png'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {scaledWidth} from '@dfs/styles/size'
import {Picture} from '@platform/picture'

export const SquadLogo = () => (
  <Picture
    source={logo}
    fit="contain"
    accessibilityLabel="Corvana"
    style={{width: scaledWidth(170), height: scaledWidth(32)}}
  />
)

SquadLogo.screenName = NAVIGATION_SCREENS.SQUAD.CORVANA_LOGO
