/*
 * Lets a player set a stake by buttons or by dragging a track, shows what it would win, and hands
 * the wager to the desk. While the balance is unknown, a spinner or a retry takes the place of the
 * controls. The stake is kept together with the occasion it was set for and starts anew when that
 * changes. Once a wager is under way, the desk's amount replaces the player's own and the controls
 * are locked until the desk drops it.
 */
import {useConfig} from '@app/config/useConfig'
import {formatCents} from '@app/domain/money'
import {wp} from '@app/domain/screenShares'
import {useOwnEntriesRead} from '@app/loading/useOwnEntriesRead'
import {useNoBalancePopup} from '@app/play/pickers/useNoBalancePopup'
import {UNKNOWN, type Unknown} from '@app/store/known/unknown'
import {Colors} from '@app/theme/Colors'
import {space, text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {FailedContent} from '@app/ui/FailedContent'
import {GolfButton} from '@app/ui/GolfButton'
import {Icon} from '@app/ui/Icon'
import {Spinner} from '@app/ui/Spinner'
import {useHasModal} from '@app/ui/useModalTurn'
import {useHasSettled} from '@platform/async/useHasSettled'
import {News} from '@platform/notice/News'
import {Text} from '@platform/primitives'
import {useKept} from '@platform/visit/useKept'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupState} from '@services/popup/PopupProvider'
import type {Odds} from '@services/shared/records'
import {useState} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {getOddsInfo} from './oddsInfo'
import {StakeTrack} from './StakeTrack'
import {
  type Balance,
  firstStake,
  lessStake,
  lowBalance,
  moreStake,
  stakeRange,
} from './stakes'
import {useWagerDesk} from './WagerDesk'

type WageringSliderProps = {
  questionId: string
  /**
   * Without a choice or odds the panel can still be drawn and the stake changed, but submitting
   * does nothing.
   */
  choiceId: string | undefined
  odds: Odds | undefined
  balance: Balance
  /** In a list whose next question moves up under the finger. */
  position?: number
  /** With the choice, once the wager's outcome is known. */
  onSubmitted?: (choiceId: string) => void
  containerStyle?: StyleProp<ViewStyle>
}

/** Where a player sets how much to risk on a choice, and places it. */
export function WageringSlider({
  balance,
  containerStyle,
  ...wager
}: WageringSliderProps) {
  return (
    <View style={[styles.panel, containerStyle]}>
      {balance === UNKNOWN ? (
        <Awaited />
      ) : (
        <Stake balance={balance} {...wager} />
      )}
    </View>
  )
}

/** Where the stake will be. */
function Awaited() {
  // The balance comes with the player's own entries, so a failed read of them is what can be tried
  // again here.
  const {hasFailed, isReading, readNow} = useOwnEntriesRead()
  return hasFailed ? (
    <FailedContent isRetrying={isReading} onRetry={readNow} />
  ) : (
    <Spinner style={styles.awaited} />
  )
}

type StakeProps = Omit<WageringSliderProps, 'balance' | 'containerStyle'> & {
  /**
   * Stake is only drawn once the balance is known. It may still be undefined, which the stake
   * functions count as 0.
   */
  balance: Exclude<Balance, Unknown>
}

function Stake({
  questionId,
  choiceId,
  odds,
  balance,
  position,
  onSubmitted,
}: StakeProps) {
  const i18n = useI18n()
  const limit = useConfig()?.defaults?.settings?.maxWagerLimit
  const {underWay, place} = useWagerDesk()
  // A balance of 25000 cents without a limit gives a least of 10000, steps of 10000 and a most of
  // 25000. With 450, least and most are both 450, so neither button can be pressed.
  const range = stakeRange(balance, limit)
  // Names what the stake was set for. It serves both to drop an outdated stake and to restart the
  // wait before submitting.
  const occasion = `${balance} ${choiceId} ${range.min}`
  const {stake: chosen, setStake} = useStake(
    firstStake(balance, range.min),
    occasion,
  )
  // The track tells its own changes.
  const [isByButton, setIsByButton] = useState(false)
  // The flag gives News a text to announce; for changes made on the track that text stays empty.
  const stepTo = (next: number) => {
    setIsByButton(true)
    setStake(next)
  }
  // The balance may change before the outcome is told.
  const placing = choiceId ? underWay[choiceId] : undefined
  // Compared with undefined, so that even an amount of 0 would count as under way.
  const isBusy = placing !== undefined
  const stake = placing ?? chosen
  // Stakes are cents: 1000 at odds of 5/2 win 2500. Missing odds count as 0, so the win reads as
  // nothing.
  const win = stake * getOddsInfo({odds}).computedOdds
  const amount = `${i18n.t('pickSelection.wager')}: ${formatCents(stake)}`
  const gain = `${i18n.t('pickSelection.toWin')}: ${formatCents(win)}`
  const showNoBalance = useNoBalancePopup()
  const hasPopup = usePopupState().visible
  // While a modal or popup covers the panel, the value below becomes false. Its return starts the
  // wait anew, so a second tap meant for the modal can't place a wager.
  const isInSight = !useHasModal() && !hasPopup
  // The stake is missing: whoever changes it knows what they do.
  const hasSettled = useHasSettled(
    isInSight && JSON.stringify([position, occasion, odds]),
  )

  function submitWager() {
    if (!choiceId || !questionId || !odds) return
    // The choice may have been made before the balance was known.
    if (lowBalance(balance)) return showNoBalance()
    const selection = {choiceId, questionId, amountRisked: stake, odds}
    // The choice is the one held at the press, even if another has been picked by the time the
    // outcome is known.
    place(selection, () => onSubmitted?.(choiceId))
  }

  return (
    <>
      <View style={styles.row}>
        <StepButton
          sign="minus"
          disabled={isBusy || stake <= range.min}
          onPress={() => stepTo(lessStake(stake, range))}
        />
        <StakeTrack
          stake={stake}
          range={range}
          disabled={isBusy}
          onChange={next => {
            // Without this, a drag that follows a button press would be announced by News as well.
            setIsByButton(false)
            setStake(next)
          }}
        />
        <StepButton
          sign="plus"
          disabled={isBusy || stake >= range.max}
          onPress={() => stepTo(moreStake(stake, range))}
        />
      </View>
      <View style={styles.row}>
        <News
          text={isByButton ? `${amount} ${gain}` : ''}
          style={styles.amounts}
        >
          <Text style={text.body}>{amount}</Text>
          <Text style={text.label}>{gain}</Text>
        </News>
        <GolfButton
          label={i18n.t('pickSelection.submit')}
          isBusy={isBusy}
          disabled={!(isInSight && hasSettled)}
          visualDisable={false}
          style={styles.submit}
          onPress={submitWager}
        />
      </View>
    </>
  )
}

/** A new balance, another choice or another least stake starts anew. */
function useStake(first: number, occasion: string) {
  // Returns the stake to show now and a setter that ties each new stake to the present occasion.
  const [kept, keep] = useKept('golf stake', {stake: first, occasion})
  let {stake} = kept
  if (kept.occasion !== occasion) {
    // The local value changes too, so this very drawing already shows the first stake rather than
    // the outdated one.
    stake = first
    keep({stake, occasion})
  }
  const setStake = (next: number) => keep({stake: next, occasion})
  return {stake, setStake}
}

type StepButtonProps = {
  sign: 'minus' | 'plus'
  disabled: boolean
  onPress: () => void
}

/**
 * The sign picks the icon as well as the spoken label, which is the button's only text.
 */
function StepButton({sign, disabled, onPress}: StepButtonProps) {
  const i18n = useI18n()
  return (
    <Button
      accessibilityLabel={i18n.t(`pickSelection.${sign}`)}
      containerStyle={[styles.step, disabled && styles.stepDisabled]}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
    >
      <Icon name={sign} size={20} color={Colors.white} />
    </Button>
  )
}

const styles = StyleSheet.create({
  panel: {gap: space.line, padding: 12},
  awaited: {height: 100},
  row: {alignItems: 'center', flexDirection: 'row', gap: 12},
  amounts: {flex: 1},
  submit: {minWidth: wp(33), paddingHorizontal: 16},
  step: {
    alignItems: 'center',
    backgroundColor: Colors.darkBlue,
    borderRadius: 18,
    height: 36,
    justifyContent: 'center',
    width: 36,
  },
  stepDisabled: {backgroundColor: Colors.disabledSliderButton},
})
