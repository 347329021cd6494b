/*
 * Draws a tab made of a word and a picker side by side: the word runs the action it is given, and
 * the picker sets the chosen matchup in the store. The current league's matchups come from the
 * state of the bets tab, and `matchupItems` orders and labels them. The picker is disabled while
 * the tab isn't focused, so the tab has to be selected before its matchup can be changed.
 */
import {MatchupUtils} from '@app/domain/MatchupUtils'
import {useGolfDispatch, useRedux} from '@app/store'
import {
  selectBetsTab,
  selectCurrentLeagueId,
  selectUserId,
} from '@app/store/selectors'
import {setSelectedMatchup} from '@app/store/slices/betsTab'
import {type as text} from '@app/theme/look'
import {BaseSelector} from '@app/ui/BaseSelector'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {useI18n} from '@services/i18n/useI18n'
import type {Matchup} from '@services/shared/records'
import partition from 'lodash/partition'
import {useMemo} from 'react'
import {StyleSheet, View} from 'react-native'
import {tabColor} from './tabColor'

/**
 * The values are field names of `MatchupItem`, so a field renamed there has to be renamed here.
 */
const MAPPING = {label: 'matchupLabel', value: '_id', key: '_id'} as const

type MatchupItem = {_id: string; matchupLabel: string}

/**
 * One shared object gives a league without matchups the same reference at each render. A fresh
 * `{}` in its place would make the memo below build its items again every time.
 */
const NO_MATCHUPS: Record<string, Matchup> = {}

/** The player's own comes first. A bye has nobody on one side. */
export function matchupItems(
  matchups: Readonly<Record<string, Matchup>>,
  userId: string | null | undefined,
): Record<string, MatchupItem> {
  // `partition` keeps the order within both halves: of m1, m2 and m3, with m3 the player's own,
  // the result is m3, m1, m2.
  const [own, others] = partition(Object.values(matchups), matchup =>
    MatchupUtils.isUserInMatchup(matchup, userId),
  )
  // The order rests on the object's keys. JavaScript keeps string keys as they were inserted but
  // moves whole numbers to the front, so the player's own stays first only as long as ids aren't
  // plain integers.
  return Object.fromEntries(
    [...own, ...others].map(({_id, details}) => {
      // A side without a member or a name adds nothing, so a bye reads `Ann` with no `vs` after
      // it.
      const names = [details?.homeMember, details?.awayMember].flatMap(
        member => member?.displayName ?? [],
      )
      return [_id, {_id, matchupLabel: names.join(' vs ')}]
    }),
  )
}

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
  const {matchups, selectedMatchup} = useRedux(selectBetsTab)
  const leagueId = useRedux(selectCurrentLeagueId) ?? ''
  const userId = useRedux(selectUserId)
  const own = matchups[leagueId] ?? NO_MATCHUPS
  // Sorted and labelled again only when the league's matchups or the user change, not when another
  // matchup is selected.
  const items = useMemo(() => matchupItems(own, userId), [own, userId])

  return (
    <View style={styles.row}>
      <Button
        accessibilityRole="tab"
        accessibilityState={{selected: isFocused}}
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
        disabled={!isFocused}
        // Only the caret shows.
        forcedLabel=" "
        items={items}
        mapping={MAPPING}
        selectedItem={items[selectedMatchup]}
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
