import {useConfig} from '@app/config/useConfig'
import type {ScoringData} from '@app/domain/entries'
import {formatCents} from '@app/domain/money'
import {useGolfDispatch, useRedux} from '@app/store'
import {
  selectCurrentContestId,
  selectCurrentLeagueId,
  selectUser,
  selectUserImage,
} from '@app/store/selectors'
import {updateEntryCounts} from '@app/store/slices/counts'
import {space, type as text} from '@app/theme/look'
import {AssetUtil} from '@app/ui/AssetUtil'
import {PeltoText} from '@app/ui/PeltoText'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import mediumAvatar from '@assets/images/avatar_md.png'
import {start} from '@platform/async/start'
import {Text} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {managers} from '@services/registry/managers'
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {figures} from './figures'
import {placeOf} from './placeOf'

/** Until the server has told how many play. */
const USUAL_COUNT = 10

/** How the player's own royale entry stands. */
export function RoyaleWithCheese({myEntryData}: {myEntryData: ScoringData}) {
  const i18n = useI18n()
  const config = useConfig()
  const {profile} = useRedux(selectUser)
  const image = useRedux(selectUserImage)
  const count = useEntryCount()
  const {score, maxFutureGain = 0, maxFutureLoss = 0, balance} = myEntryData
  const pending = `${formatCents(maxFutureGain)} / ${formatCents(-maxFutureLoss)}`

  return (
    <View style={styles.row}>
      <RoundedUserImageWithFallback
        key={image?.path}
        fallback={mediumAvatar}
        imageUrl={AssetUtil.constructImageAssetURL({config, image})}
        resizeMode="cover"
        size={48}
      />
      <View style={styles.player}>
        <Text numberOfLines={1} style={figures.label}>
          {profile?.username}
        </Text>
        <Text style={text.note}>{`${placeOf(myEntryData)} / ${count}`}</Text>
      </View>
      <View>
        <Text style={figures.caption}>{`${i18n.t('words.score')}:`}</Text>
        <Text style={figures.caption}>{`${i18n.t('words.pending')}:`}</Text>
        <Text style={figures.caption}>{`${i18n.t('words.balance')}:`}</Text>
      </View>
      <View>
        <Text style={figures.amount}>{formatCents(score, 'exceptZero')}</Text>
        <PeltoText style={figures.amount}>{pending}</PeltoText>
        <Text style={figures.amount}>{formatCents(balance, 'never')}</Text>
      </View>
    </View>
  )
}

/** Live events keep it up to date. */
function useEntryCount(): number {
  const dispatch = useGolfDispatch()
  const contestId = useRedux(selectCurrentContestId)
  const groupId = useRedux(selectCurrentLeagueId) ?? ''
  const count = useRedux(({counts}) => counts.entryCounts[groupId])

  useEffect(() => {
    if (!groupId || !contestId) return
    const groupIds = [groupId]
    start(async () => {
      const data = await managers
        .get('contestManager')
        .getEntriesCountsForGroups({contestId, groupIds})
      dispatch(updateEntryCounts({royaleIds: groupIds, data}))
    })
  }, [dispatch, contestId, groupId])

  return count ?? USUAL_COUNT
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: space.line,
    paddingBottom: space.line,
    paddingHorizontal: space.edge,
  },
  player: {flex: 1},
})
