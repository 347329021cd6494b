/*
 * Draws one of the buttons that share a row, each for a kind of wager. An active one opens its
 * view through setPlayView; an inactive one looks faded but still takes the press and opens a
 * popup with the reason.
 */
import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import type {PlayView} from '@app/play/playViews'
import {Colors} from '@app/theme/Colors'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {StyleSheet} from 'react-native'

type WagerTypeSelectionButtonProps = {
  active?: boolean
  /** The view to open. */
  type: PlayView
  label: string
  setPlayView: (view: PlayView) => void
  /**
   * Only picks the text of the popup, so it has no effect while active is true.
   */
  isBettingOver?: boolean
}

/** Always to be pressed: while there is nothing to wager on, it tells why. */
export function WagerTypeSelectionButton({
  active = true,
  type,
  label,
  setPlayView,
  isBettingOver = false,
}: WagerTypeSelectionButtonProps) {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()

  // Runs only from a press while active is false. The label is put into the text, so the popup
  // names the kind that was pressed.
  function explain() {
    const reason = isBettingOver
      ? i18n.t('lobby.play.bettingOver', {label})
      : i18n.t('lobby.play.bettingOngoing', {label})
    togglePopup(true, {
      body: reason,
      okButtonLabel: i18n.t('pickSelection.ok'),
      modalStyle: styles.popup,
    })
  }

  // The button gets no disabled prop, since that would keep the press from reaching explain. The
  // inactive styles come last in their arrays, so they win over the normal colours.
  return (
    <Button
      containerStyle={[styles.button, !active && styles.inactive]}
      onPress={active ? () => setPlayView(type) : explain}
    >
      <PeltoText
        adjustsFontSizeToFit
        numberOfLines={1}
        style={[styles.label, !active && styles.inactiveLabel]}
      >
        {label.toUpperCase()}
      </PeltoText>
    </Button>
  )
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: Colors.darkBlue,
    borderColor: Colors.darkBlue,
    borderRadius: 26,
    borderWidth: 1,
    flex: 1,
    height: 52,
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  inactive: {backgroundColor: Colors.white, borderColor: Colors.borderGray},
  label: {
    color: Colors.white,
    fontFamily: res.Fonts.FoundersGroteskBold,
    // A small phone's third has to hold the longest.
    fontSize: Math.min(16, wp(4.3)),
  },
  inactiveLabel: {color: Colors.inactiveGray},
  popup: {borderRadius: 30},
})
