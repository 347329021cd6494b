/*
 * Lets a day, an hour and a minute be picked separately and joins them into one Date on
 * confirming. The three choices are held as strings that must match the option values exactly, and
 * nothing is reported before the button is pressed.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {Picker} from '@platform/picker'
import {useState} from 'react'
import {View} from 'react-native'
import {styles} from './styles'

const DAYS = 60

const numbered = (count: number) =>
  Array.from({length: count}, (_, index) => {
    // Just the label is padded: 7 is shown as "07" but has the value "7", like
    // String(date.getHours()).
    const value = String(index)
    return {label: value.padStart(2, '0'), value}
  })
const HOURS = numbered(24)
const MINUTES = numbered(60)

/** From the day of the date on, or from today when that comes first. */
function daysFrom(date: Date) {
  // A date that has passed starts the list, so it can still be shown as chosen.
  const first = new Date(Math.min(date.getTime(), Date.now()))
  return Array.from({length: DAYS}, (_, index) => {
    const day = new Date(first)
    // Days past the end of a month roll over: 30 January plus 3 becomes 2 February.
    day.setDate(first.getDate() + index)
    // Cuts the year off the label, "Fri Jan 05 2024" to "Fri Jan 05"; the value keeps it.
    return {label: day.toDateString().slice(0, 10), value: day.toDateString()}
  })
}

/** A day and a time of day, in this device's time zone. */
export function LockTimePicker({
  date,
  onConfirm,
}: {
  date: Date
  onConfirm: (date: Date) => void
}) {
  // Built once, so the options do not shift while the picker is open.
  const [days] = useState(() => daysFrom(date))
  const [day, setDay] = useState(date.toDateString())
  const [hour, setHour] = useState(String(date.getHours()))
  const [minute, setMinute] = useState(String(date.getMinutes()))
  const confirm = () => {
    // A day without a time parses as local midnight, so the seconds stay at zero.
    const picked = new Date(day)
    picked.setHours(Number(hour), Number(minute))
    onConfirm(picked)
  }
  return (
    <View style={styles.picker}>
      <View style={styles.pickerFields}>
        <Picker
          label="Day"
          options={days}
          value={day}
          onChange={setDay}
          style={styles.pickerField}
        />
        <Picker
          label="Hour"
          options={HOURS}
          value={hour}
          onChange={setHour}
          style={styles.pickerField}
        />
        <Picker
          label="Minute"
          options={MINUTES}
          value={minute}
          onChange={setMinute}
          style={styles.pickerField}
        />
      </View>
      <PrimaryButton text="CONFIRM" onPress={confirm} />
    </View>
  )
}
