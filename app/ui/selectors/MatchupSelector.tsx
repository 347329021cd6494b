/*
 * Puts two controls into one tab: the word, which calls the tab bar's press, and a picker for the
 * matchup. A choice goes to the store, and `useMatchupChoice` reads it from there on the next
 * draw, so the component keeps no copy of it. The picker works only while the tab is focused, so a
 * player first presses the word and then chooses.
 */
import {useGolfDispatch} from '@app/store'
import {setSelectedMatchup} from '@app/store/slices/betsTab'
import {text} from '@app/theme/look'
import {BaseSelector} from '@app/ui/BaseSelector'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'
import {tabColor} from './tabColor'
import {useMatchupChoice} from './useMatchupChoice'

/**
 * Names the fields of an item that the picker reads. `as const` keeps them as literal types
 * instead of plain strings.
 */
const MAPPING = {label: 'matchupLabel', value: '_id', key: '_id'} as const

/** A tab's word, and the choice of the matchup that the tab shows. */
export function MatchupSelector({
  additionalPress,
  isFocused = false,
}: {
  additionalPress?: () => void
  isFocused?: boolean
}) {
  const i18n = useI18n()
  const dispatch = useGolfDispatch()
  // `items` is keyed by matchup id, so `shownId` finds the selected item directly.
  const {items, shownId} = useMatchupChoice()

  return (
    <View style={styles.row}>
      <Button
        accessibilityRole="tab"
        aria-selected={isFocused}
        containerStyle={styles.word}
        onPress={additionalPress}
      >
        <PeltoText
          i18nKey="words.matchup"
          style={[text.label, {color: tabColor(isFocused)}]}
        />
      </Button>
      <BaseSelector
        accessibilityLabel={i18n.t('betsTab.chooseMatchup')}
        accessibilityRole="tab"
        disabled={!isFocused}
        // Only the caret shows.
        forcedLabel=" "
        items={items}
        mapping={MAPPING}
        selectedItem={items[shownId]}
        styles={{picker: styles.picker}}
        onSelectItem={({_id}) => dispatch(setSelectedMatchup({_id}))}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', flexDirection: 'row', justifyContent: 'center'},
  word: {justifyContent: 'center', minHeight: 46},
  picker: {minHeight: 46, minWidth: 40},
})
