/*
 * Pairs each modal's content with the way it is shown and passes both to toggleModal of the
 * nearest provider. None is dismissable, so neither a touch beside the content nor Modal's way
 * back closes them. The returned functions are new on each render, so effects should not depend on
 * them.
 */
import type {ViewStyle} from 'react-native'
import {EndContestModal} from './EndContestModal'
import {HowToPlayModal} from './HowToPlayModal'
import {LoadingModal} from './LoadingModal'
import {useModalToggle} from './ModalProvider'
import {ReconnectingModal} from './ReconnectingModal'

/**
 * Applied to the view that Modal slides.
 */
const AT_BOTTOM: ViewStyle = {justifyContent: 'flex-end'}

/** Opens the game's modals; they close by their own buttons only. */
export function useModal() {
  const {toggleModal, startAnimatingOut} = useModalToggle()
  return {
    // Closing from inside asks for the exit slide, whereas visible: false removes the rules at
    // once.
    toggleHowToPlayModal: ({
      contestId,
      visible,
    }: {
      contestId: string
      visible: boolean
    }) =>
      toggleModal(
        visible,
        <HowToPlayModal contestId={contestId} altOnPress={startAnimatingOut} />,
        false,
        'slide',
        AT_BOTTOM,
      ),

    // With 'none' the move takes 0 ms. It has no button, so the caller must hide it.
    toggleLoadingModal: ({visible}: {visible: boolean}) =>
      toggleModal(visible, <LoadingModal />, false, 'none'),

    // The button calls onExitPress alone and doesn't close the sheet.
    toggleReconnectingModal: ({
      visible,
      onExitPress,
    }: {
      visible: boolean
      onExitPress: () => void
    }) =>
      toggleModal(
        visible,
        <ReconnectingModal altOnPress={onExitPress} />,
        false,
        'slide',
        AT_BOTTOM,
      ),

    toggleWinningContestModal: ({
      visible,
      contestId,
      onPress,
      altOnPress,
    }: {
      visible: boolean
      contestId: string
      onPress: () => void
      altOnPress: () => void
    }) =>
      toggleModal(
        visible,
        <EndContestModal
          contestId={contestId}
          onPress={onPress}
          altOnPress={altOnPress}
          onClosePress={startAnimatingOut}
        />,
        false,
        'slide',
        AT_BOTTOM,
      ),
  }
}
