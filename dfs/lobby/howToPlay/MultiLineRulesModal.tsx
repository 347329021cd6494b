/*
 * Shows the multi-line picture under a title of its own, without the way to the rules.
 */
import type {RulesProps} from '@dfs/components/BottomBars/HowToPlayBottomBar'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {ScreenProps} from '@platform/navigation'
import {PictureModal} from './PictureModal'
import {pictures} from './pictures'

/** For whoever picks without being signed in. */
export function MultiLineRulesModal({componentId}: ScreenProps & RulesProps) {
  // `showRules` is fixed at false here: only the component id is taken from the props, so a
  // caller's value changes nothing.
  return (
    <PictureModal
      componentId={componentId}
      title={{i18nKey: 'multiLine.pickSelection.primerTitle'}}
      setting="defaults.howToPlay.multiLine"
      fallback={pictures.multiLine}
      showRules={false}
    />
  )
}

MultiLineRulesModal.screenName = NAVIGATION_SCREENS.MULTI_LINE.RULES
