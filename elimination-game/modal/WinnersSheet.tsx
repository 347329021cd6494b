/*
 * Opens the winners' modal over the game as soon as the contest asks for its end to be shown.
 * Opener draws nothing; it watches the store and toggles the modal in the provider around it,
 * where Modal draws it. That provider is separate from any other, so a modal opened elsewhere
 * doesn't replace the winners.
 */
import {useEffect, useEffectEvent} from 'react'
import {useGetConfig} from '../config/useGetConfig'
import {shareGame} from '../game/shareGame'
import type {GameProps} from '../game/useGame'
import {contestSelector} from '../store/selectors'
import {setShouldShowEndModal} from '../store/slices/game'
import {store, useSelected} from '../store/store'
import {useTexts} from '../texts/initI18n'
import {Modal} from './Modal'
import {ModalProvider} from './ModalProvider'
import {useModal} from './useModal'

/** Lies over the game once the host shows its winners; the rules, over both, leave it there. */
export const WinnersSheet = (props: GameProps) => (
  <ModalProvider>
    <Opener {...props} />
    <Modal />
  </ModalProvider>
)

function Opener({contestId, onClosePress, onLogEvent}: GameProps) {
  const t = useTexts()
  const {urls} = useGetConfig()
  const {toggleWinningContestModal} = useModal()
  const {extendedFields} = useSelected(contestSelector, contestId) ?? {}
  // A missing contest or field counts as not over.
  const isOver = extendedFields?.displayEndOfGameMessaging === true

  // An effect event, because toggleWinningContestModal and the callbacks are new on each render;
  // as dependencies they would reopen the sheet and slide it in again.
  const showWinners = useEffectEvent(() =>
    toggleWinningContestModal({
      visible: true,
      contestId,
      onPress: () => {
        onLogEvent('mirell_share_tap')
        shareGame(
          t('progressiveElimination.game.winnerShareMessage'),
          urls?.deepLink,
        )
      },
      // Clears the store's flag first, then leaves through onClosePress.
      altOnPress: () => {
        store.dispatch(setShouldShowEndModal({value: false}))
        onClosePress()
      },
    }),
  )
  // Runs when isOver changes, so the sheet opens once for each turn to true; a turn back to false
  // doesn't close it.
  useEffect(() => {
    if (isOver) showWinners()
  }, [isOver])
  return null
}
