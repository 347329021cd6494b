/*
 * Offers the given matchups in a BaseSelector behind a fixed, underlined label. Each matchup
 * becomes an item with an id and a label, and the id of the chosen item is turned back into the
 * matchup that setMatchup receives.
 */
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {BaseSelector} from '@app/ui/BaseSelector'
import {useI18n} from '@services/i18n/useI18n'
import type {Matchup} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import {StyleSheet} from 'react-native'

/**
 * These name the fields of the items built below, so a field renamed there has to change here too.
 */
const MAPPING = {label: 'label', value: '_id', key: '_id'} as const

type MatchupsSelectorProps = {
  matchups?: readonly Matchup[]
  matchup: Matchup | undefined
  /**
   * Receives undefined if none of the matchups has the chosen id.
   */
  setMatchup: (matchup: Matchup | undefined) => void
}

/** A bye has nobody on one side. */
const makeLabel = ({details}: Matchup): string =>
  [details?.homeMember, details?.awayMember]
    .flatMap(member => member?.displayName ?? [])
    .join(' vs. ')

/** The league's other matchups of the week. */
export function MatchupsSelector({
  matchups = [],
  matchup,
  setMatchup,
}: MatchupsSelectorProps) {
  const i18n = useI18n()
  if (!matchup) return null
  // For Ann against Bob the label is "Ann vs. Bob"; with Bob's side empty it is just "Ann".
  const items = matchups.map(one => ({_id: one._id, label: makeLabel(one)}))
  return (
    <BaseSelector
      forcedLabel={i18n.t('questionComponent.seeMore')}
      items={keyBy(items, '_id')}
      mapping={MAPPING}
      selectedItem={{_id: matchup._id}}
      showCaret={false}
      styles={{picker: styles.picker, pickerLabel: styles.label}}
      onSelectItem={({_id}) =>
        setMatchup(matchups.find(one => one._id === _id))
      }
    />
  )
}

const styles = StyleSheet.create({
  picker: {minHeight: 44, paddingHorizontal: 8},
  label: {
    ...text.note,
    color: Colors.darkBlue,
    textDecorationLine: 'underline',
  },
})
