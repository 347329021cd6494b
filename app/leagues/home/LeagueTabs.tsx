/*
 * Draws the two tabs of a league page and reports which one was pressed. It keeps no state: the
 * caller holds the selected tab and passes it back in, and that moves the underline and the text
 * colour.
 */
import {res} from '@app/constants/res'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {StyleSheet, View} from 'react-native'

const {LeagueStandings, LeagueSchedule} = res.Navigation

export type LeagueTab = typeof LeagueStandings | typeof LeagueSchedule

/**
 * Their order here is their order on the screen. Through as const the text keys stay literal types
 * instead of widening to string.
 */
const TABS = [
  {tab: LeagueStandings, i18nKey: 'leagueHome.tab.standings'},
  {tab: LeagueSchedule, i18nKey: 'leagueHome.tab.schedule'},
] as const

export function LeagueTabs({
  selected,
  onSelect,
}: {
  selected: LeagueTab
  onSelect: (tab: LeagueTab) => void
}) {
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {TABS.map(({tab, i18nKey}) => {
        const isSelected = tab === selected
        return (
          <Button
            key={tab}
            accessibilityRole="tab"
            aria-selected={isSelected}
            containerStyle={[styles.tab, isSelected && styles.selected]}
            onPress={() => onSelect(tab)}
          >
            <PeltoText
              i18nKey={i18nKey}
              style={[text.label, !isSelected && styles.resting]}
            />
          </Button>
        )
      })}
    </View>
  )
}

/**
 * Both tabs have the border of 3, transparent at rest, so a selection changes its colour and moves
 * no text. The width of 50% fits exactly two tabs; a third entry in TABS would need another width.
 */
const styles = StyleSheet.create({
  row: {backgroundColor: Colors.white, flexDirection: 'row'},
  tab: {
    alignItems: 'center',
    borderBottomColor: Colors.transparent,
    borderBottomWidth: 3,
    justifyContent: 'center',
    minHeight: 48,
    width: '50%',
  },
  selected: {borderBottomColor: Colors.darkBlue},
  resting: {color: Colors.mediumGray},
})
