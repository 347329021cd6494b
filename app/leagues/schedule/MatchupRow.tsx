/*
 * Lays out one side of a matchup: the rank, the picture, and the name beside the score, with a
 * line for pending amounts below. That line is asked for only while the matchup has the scheduled
 * status. The user's own name stands out by its colour.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import type {ScheduleSide} from '@app/domain/scheduleRows'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {AssetUtil} from '@app/ui/AssetUtil'
import {Text} from '@platform/primitives'
import type {Matchup} from '@services/shared/records'
import {StyleSheet, View} from 'react-native'
import {useProfileURL} from '../useProfileURL'
import {MatchupAvatar} from './MatchupAvatar'
import {MatchupPendingScore} from './MatchupPendingScore'
import {MatchupScore} from './MatchupScore'

/**
 * The card spreads a whole side into this row, so the props follow ScheduleSide; the two fields
 * left out are not used here.
 */
type MatchupRowProps = Omit<ScheduleSide, 'userId' | 'winnings'> & {
  isPlayoff: boolean
  status: Matchup['status']
}

const greyGolf = {path: '/questions/greyGolf.png'}

/** One side of a matchup. */
export function MatchupRow({
  rank,
  avatarURL,
  displayName,
  score,
  isPlayoff,
  pendingToWin,
  pendingToLose,
  isMe,
  status,
}: MatchupRowProps) {
  const config = useConfig()
  const profileUrl = useProfileURL(avatarURL)
  // In a playoff, a side without a profile picture gets this general image. Elsewhere the URL
  // stays undefined, and MatchupAvatar picks a bundled image itself. Since the playoff URL is
  // filled in here, the avatar treats it like any other picture.
  const stillOpen = isPlayoff
    ? AssetUtil.constructGeneralAssetURL({
        config,
        image: greyGolf,
        contentType: 'media',
      })
    : undefined
  const url = profileUrl ?? stillOpen

  // The URL is also the avatar's key, so a changed URL mounts a new picture and no state of the
  // one before carries over.
  return (
    <View style={styles.row}>
      <Text style={[text.label, styles.rank]}>{rank}</Text>
      <MatchupAvatar key={url} avatarURL={url} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text
            numberOfLines={1}
            style={[text.label, styles.name, isMe && styles.own]}
          >
            {displayName}
          </Text>
          <MatchupScore score={score} />
        </View>
        <MatchupPendingScore
          shouldShowPending={status === res.Matchups.Status.Scheduled}
          toLose={pendingToLose}
          toWin={pendingToWin}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 8,
    minHeight: 60,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  rank: {minWidth: 24, textAlign: 'center'},
  lines: {flex: 1},
  line: {alignItems: 'center', flexDirection: 'row', gap: 8},
  name: {flex: 1},
  own: {color: Colors.neonPink},
})
