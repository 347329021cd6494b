/*
 * Draws the band above an entry's wagers: picture, name, place among all players, and the money
 * lines. Its values come from the params the entry was opened with, except the number of players,
 * which useEntryCount supplies when the params carry no total.
 */
import type {EntryParams} from '@app/leaderboard/params'
import {Colors} from '@app/theme/Colors'
import {space, text} from '@app/theme/look'
import {PeltoFastImage} from '@app/ui/PeltoFastImage'
import mediumAvatar from '@assets/images/avatar_md.png'
import {Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'
import {RoyaleCoffers} from './RoyaleCoffers'
import {useEntryCount} from './useEntryCount'

/**
 * Shown for a place or a total that isn't known; with neither, the text is "- / -".
 */
const UNKNOWN = '-'

/** How somebody's entry stands. */
export function UserEntryHeader({
  groupId,
  contestId,
  username,
  imageUrl,
  place,
  totalCount,
  score,
  gain,
  loss,
  balance,
  isCompleted,
}: EntryParams) {
  // Called even when totalCount is given, because a hook must run on every render. The given total
  // still wins.
  const entryCount = useEntryCount({groupId, contestId})
  // Places count from 0, so the leader's 0 reads 1. A plain truth test would take that 0 for
  // unknown.
  const placeText = typeof place === 'number' ? place + 1 : UNKNOWN

  return (
    <View style={styles.band}>
      <PeltoFastImage
        placeholder={mediumAvatar}
        resizeMode="contain"
        style={styles.picture}
        url={imageUrl}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text
            accessibilityRole="header"
            numberOfLines={1}
            style={styles.name}
          >
            {username}
          </Text>
          <Text style={text.label}>
            {`${placeText} / ${totalCount ?? entryCount ?? UNKNOWN}`}
          </Text>
        </View>
        <RoyaleCoffers
          entryData={{
            balance,
            score,
            maxFutureGain: gain,
            maxFutureLoss: loss,
          }}
          isCompleted={isCompleted}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    backgroundColor: Colors.white,
    flexDirection: 'row',
    gap: space.gap,
    padding: space.gap,
  },
  picture: {borderRadius: 40, height: 80, width: 80},
  texts: {flex: 1, gap: 4},
  line: {alignItems: 'baseline', flexDirection: 'row', gap: space.line},
  name: {...text.heading, flex: 1},
})
