/*
 * Shows the first-time picture with the way to the rules, and notes in the settings slice that it
 * was shown.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {useAppDispatch} from '@dfs/store'
import {setShownMultilineFtue} from '@dfs/store/slices/settings'
import type {ScreenProps} from '@platform/navigation'
import {useEffect} from 'react'
import {PictureModal} from './PictureModal'
import {pictures} from './pictures'

/** The tour for a player's first time. An invitation to deposit waits for it. */
export function MultiLineFtueModal({componentId}: ScreenProps) {
  const dispatch = useAppDispatch()
  // Runs on mounting, so the tour counts as shown once it opens, not once it is dismissed. `void`
  // drops the dispatch's result, as an effect may return nothing but a cleanup function.
  useEffect(() => void dispatch(setShownMultilineFtue()), [dispatch])
  return (
    <PictureModal
      showRules
      componentId={componentId}
      setting="defaults.howToPlay.multiLineFtue"
      fallback={pictures.multiLineFtue}
    />
  )
}

MultiLineFtueModal.screenName = NAVIGATION_SCREENS.MULTI_LINE.FTUE
