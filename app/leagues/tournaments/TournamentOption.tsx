/*
 * Draws one tournament as a checkbox with its title and days. It holds no state: whether it is
 * ticked comes from the caller, and a tap anywhere on the row is only reported back. Colours
 * follow the ticked state, the typeface whether it is a major.
 */
import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {panel, text} from '@app/theme/look'
import {Palette} from '@app/theme/Palette'
import {Button} from '@app/ui/Button'
import {PeltoCheckBox} from '@app/ui/PeltoCheckBox'
import {Text} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'
import {dayOf} from '../schedule/scheduleItems'

const colors = Palette.leagues.leagueTournamentItem

type TournamentOptionProps = {
  /**
   * Undefined counts as not a major.
   */
  isMajor: boolean | undefined
  title: string | undefined
  /** Days, as "2024-04-11". */
  start: string | undefined
  end: string | undefined
  /** Leaves out the space below. */
  isLast?: boolean
  checked: boolean
  handleChecked: () => void
}

/**
 * Days that are missing leave no gap: two give "(first - last)", one gives "(first)", and none
 * gives an empty text instead of empty brackets.
 */
function daysOf(start?: string, end?: string): string {
  const days = [dayOf(start), dayOf(end)].filter(Boolean)
  return days.length > 0 ? `(${days.join(' - ')})` : ''
}

export function TournamentOption({
  isMajor,
  title,
  start,
  end,
  isLast = false,
  checked,
  handleChecked,
}: TournamentOptionProps) {
  const i18n = useI18n()
  const color = checked ? colors.activeTextColor : colors.inactiveTextColor
  // Order matters in the styles: the ticked border must follow the plain one, and the last row's
  // zero margin the usual one. An empty title gets the same substitute as a missing one.
  return (
    <Button
      accessibilityRole="checkbox"
      aria-checked={checked}
      activeOpacity={1}
      containerStyle={[
        panel.row,
        styles.row,
        checked && styles.checked,
        isLast && styles.last,
      ]}
      onPress={handleChecked}
    >
      <PeltoCheckBox value={checked} />
      <Text style={[styles.title, isMajor && styles.major, {color}]}>
        {title || i18n.t('words.noTitle')}
      </Text>
      <Text style={[styles.days, {color}]}>{daysOf(start, end)}</Text>
    </Button>
  )
}

/**
 * Worked out once, when the module loads, so the title's size doesn't follow a later change of the
 * window.
 */
const styles = StyleSheet.create({
  row: {
    borderColor: Colors.inactiveGray,
    borderWidth: 1,
    gap: 10,
    marginBottom: 10,
    minHeight: 56,
    paddingVertical: 8,
  },
  checked: {borderColor: colors.borderColor},
  last: {marginBottom: 0},
  // A narrow phone would break a long word.
  title: {...text.label, flex: 1, fontSize: Math.min(16, wp(4.3))},
  major: {fontFamily: res.Fonts.FoundersGroteskBold},
  days: text.note,
})
