/*
 * Draws the button that leads to one list of wagers, with a line below its label that counts down
 * to the list's closing or opening. The last status that PREFIXES knows is remembered across
 * renders, and it decides both whether the button can be pressed and which words stand before the
 * countdown. When the countdown ends, only its own line goes away, and the button keeps its state
 * until info brings another status.
 */
import {res} from '@app/constants/res'
import {CountdownText} from '@app/countdown/CountdownText'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {clock} from '@platform/clock'
import type {TextKey} from '@services/i18n/I18nManager'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {SectionInfo} from './sections'

/** What stands before the time that is left. */
const PREFIXES: Record<string, TextKey> = {
  active: 'lobby.play.closesIn',
  inactive: 'lobby.play.opensIn',
}

type BetNowButtonProps = {info: SectionInfo; onPress: () => void}

/** Only a new status from the server opens or closes it, not the clock. */
export function BetNowButton({info, onPress}: BetNowButtonProps) {
  const {status, scheduled} = info
  const known = useLastKnownStatus(status)
  // Before any known status has come, known is undefined and the button can be pressed.
  const isDisabled = known === 'inactive'
  const color = isDisabled ? Colors.inactiveGray : Colors.white

  return (
    <Button
      containerStyle={[styles.button, isDisabled && styles.disabled]}
      disabled={isDisabled}
      onPress={onPress}
    >
      <PeltoText i18nKey="lobby.play.betNow" style={[styles.label, {color}]} />
      {!!status && !!scheduled && (
        <TimeLeft
          key={scheduled}
          color={color}
          prefix={PREFIXES[known ?? '']}
          scheduled={scheduled}
        />
      )}
    </Button>
  )
}

/** A status of another kind changes nothing. */
function useLastKnownStatus(status: string | undefined): string | undefined {
  // Set while rendering and not in an effect, so React renders again with the new value before
  // anything is shown. The comparison with known is what keeps this from looping.
  const [known, setKnown] = useState<string>()
  const isKnown = !!status && status in PREFIXES
  if (isKnown && status !== known) setKnown(status)
  // After 'active', a status such as 'paused' still gives 'active' here, and a later 'inactive'
  // replaces it.
  return isKnown ? status : known
}

type TimeLeftProps = {
  prefix: TextKey | undefined
  scheduled: string
  color: string
}

function TimeLeft({prefix, scheduled, color}: TimeLeftProps) {
  // Read once, when the line mounts. The key={scheduled} above mounts a new line for a new time,
  // so a line hidden for the old time doesn't stay hidden for the next.
  const [hasPassed, setHasPassed] = useState(
    () => Date.parse(scheduled) < clock.now(),
  )
  if (hasPassed) return null
  const style = [text.note, styles.time, {color}]
  return (
    <View style={styles.line}>
      <PeltoText i18nKey={prefix} style={style} />
      <CountdownText
        endDate={scheduled}
        textStyle={style}
        onEnd={() => setHasPassed(true)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: Colors.darkBlue,
    borderColor: Colors.darkBlue,
    borderRadius: 30,
    borderWidth: 1,
    justifyContent: 'center',
    minHeight: 56,
    minWidth: 220,
    paddingHorizontal: 24,
    paddingVertical: 8,
  },
  disabled: {backgroundColor: Colors.white, borderColor: Colors.borderGray},
  label: {fontFamily: res.Fonts.FoundersGroteskBold, fontSize: 18},
  line: {flexDirection: 'row'},
  time: {fontVariant: ['tabular-nums']},
})
