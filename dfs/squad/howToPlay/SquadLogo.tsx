/*
 * Draws the horizontal logo for modal headers in a box of 170 by 32 scaled units; "contain" shows
 * it whole, and the translated label names it for screen readers.
 */
import logo from '@dfs/assets/corvana_logo_horizontal.png'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Picture} from '@platform/picture'

export function SquadLogo() {
  const i18nService = useI18nService()
  return (
    <Picture
      source={logo}
      fit="contain"
      accessibilityLabel={i18nService.t('squad.topBarTitle')}
      style={{width: scaledWidth(170), height: scaledWidth(32)}}
    />
  )
}

SquadLogo.screenName = NAVIGATION_SCREENS.SQUAD.CORVANA_LOGO
