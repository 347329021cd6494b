import {useGolfDispatch, useGolfSelected, useRedux} from '@app/store'
import {
  selectCurrentLeagueId,
  selectCurrentSubContest,
  selectEntriesByUserId,
  selectLeagues,
  selectUserId,
} from '@app/store/selectors'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {space, type as text} from '@app/theme/look'
import {BaseSelector} from '@app/ui/BaseSelector'
import {useI18n} from '@services/i18n/useI18n'
import {useMemo} from 'react'
import {StyleSheet} from 'react-native'
import {playableLeagues} from './playableLeagues'

const MAPPING = {label: 'label', value: '_id', key: '_id'} as const

/** Changes the league for the whole app. */
export function PlayTabLeagueSelector() {
  const dispatch = useGolfDispatch()
  const royaleTitle = useI18n().t('lobby.home.tarnelLive.title')
  const leagues = useRedux(selectLeagues)
  const userId = useRedux(selectUserId) ?? ''
  const entries = useGolfSelected(selectEntriesByUserId, userId)
  const royaleId = useRedux(selectCurrentSubContest)?._id
  const currentLeagueId = useRedux(selectCurrentLeagueId)
  const items = useMemo(
    () => playableLeagues({leagues, entries, royaleId, royaleTitle}),
    [leagues, entries, royaleId, royaleTitle],
  )
  const selectedItem = items[currentLeagueId ?? '']
  if (!selectedItem) return null

  const hasChoice = Object.keys(items).length > 1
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
