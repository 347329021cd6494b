/*
 * Shows the current league in a picker of the leagues that can be chosen. The items are built from
 * the store, and a choice writes the new league id back to it, from where this component reads its
 * selection again. With a single item the picker is disabled and has no caret, so it serves as a
 * heading.
 */
import {useGolfDispatch, useRedux} from '@app/store'
import {
  selectCurrentLeague,
  selectCurrentLeagueId,
  selectLeagues,
} from '@app/store/selectors'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {space, text} from '@app/theme/look'
import {BaseSelector} from '@app/ui/BaseSelector'
import {useI18n} from '@services/i18n/useI18n'
import {useMemo} from 'react'
import {StyleSheet} from 'react-native'
import {isResting, selectPlaying} from '../currentLeague'
import {listedLeagues} from './listedLeagues'

const MAPPING = {label: 'label', value: '_id', key: '_id'} as const

/** Changes the league for the whole app. */
export function LeagueChoice({
  showsResting = false,
}: {
  /** Also a league that doesn't play, when there is no other to choose. */
  showsResting?: boolean
}) {
  const dispatch = useGolfDispatch()
  const royaleTitle = useI18n().t('lobby.home.tarnelLive.title')
  const leagues = useRedux(selectLeagues)
  const playing = useRedux(selectPlaying)
  const currentLeagueId = useRedux(selectCurrentLeagueId)
  const league = useRedux(selectCurrentLeague)
  const items = useMemo(
    () =>
      listedLeagues({
        leagues,
        playing,
        currentId: currentLeagueId,
        royaleTitle,
      }),
    [leagues, playing, currentLeagueId, royaleTitle],
  )
  // The items are keyed by league id. If the current id has no item, nothing is drawn.
  const selectedItem = items[currentLeagueId ?? '']
  const hasChoice = Object.keys(items).length > 1
  // Two leagues are enough to show the picker. A single one is shown if it isn't resting, or if
  // the caller asks for resting leagues too.
  const isShown = hasChoice || showsResting || !isResting(league)
  // This return has to stay below the hooks, which must run on every render.
  if (!selectedItem || !isShown) return null

  return (
    <BaseSelector
      disabled={!hasChoice}
      items={items}
      mapping={MAPPING}
      selectedItem={selectedItem}
      showCaret={hasChoice}
      styles={{picker: styles.picker, pickerLabel: text.heading}}
      onSelectItem={({_id}) =>
        dispatch(setCurrentLeagueId({currentLeagueId: _id}))
      }
    />
  )
}

const styles = StyleSheet.create({
  picker: {minHeight: 44, paddingHorizontal: space.edge},
})
