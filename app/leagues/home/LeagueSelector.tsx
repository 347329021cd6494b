/*
 * Offers the leagues that the given selector picks and writes the chosen id to the store. The item
 * it shows is derived from that same id, so a choice comes back through the store and there is no
 * local copy that could differ from it.
 */
import {res} from '@app/constants/res'
import {type GroupsById, groupsOf} from '@app/domain/groups'
import {type GolfRootState, useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentLeagueId} from '@app/store/selectors'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {text} from '@app/theme/look'
import {BaseSelector} from '@app/ui/BaseSelector'
import {eventLogger} from '@platform/eventLogger'
import type {Group} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import {useRef} from 'react'
import {StyleSheet} from 'react-native'

export const mapping = {label: 'groupName', value: '_id', key: '_id'} as const

/** Changes the league for the whole app. */
export function LeagueSelector({
  selectorOverride,
}: {
  /** Which leagues it offers. */
  selectorOverride: (state: GolfRootState) => GroupsById
}) {
  const dispatch = useGolfDispatch()
  const leagues = groupsOf(useRedux(selectorOverride))
  const currentLeagueId = useRedux(selectCurrentLeagueId)
  const lastLoggedId = useRef<string>(undefined)

  const selectedItem = leagues.find(({_id}) => _id === currentLeagueId)
  // Nothing is drawn when the current league isn't among those offered, or when none is current
  // yet.
  if (!selectedItem) return null

  const choose = ({_id}: Group) => {
    // Logs real changes alone. If a is current and b is pressed twice before the store's new value
    // is drawn, the ref holds b by the second press and keeps it from being logged again.
    if (_id !== currentLeagueId && _id !== lastLoggedId.current) {
      const payload = {currentLeagueId: _id}
      eventLogger.event(res.customAppEvents.leaguesSelectionDropdown, payload)
      lastLoggedId.current = _id
    }
    dispatch(setCurrentLeagueId({currentLeagueId: _id}))
  }
  // A single league leaves nothing to choose, so the picker is disabled and loses its caret.
  const hasChoice = leagues.length > 1

  return (
    <BaseSelector
      disabled={!hasChoice}
      items={keyBy(leagues, '_id')}
      mapping={mapping}
      selectedItem={selectedItem}
      showCaret={hasChoice}
      styles={{picker: styles.picker, pickerLabel: text.heading}}
      onSelectItem={choose}
    />
  )
}

const styles = StyleSheet.create({picker: {flexShrink: 1, minHeight: 44}})
