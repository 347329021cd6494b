/*
 * Draws one player's card with picture, name, score, balance and pending amounts, and opens that
 * player's entry when pressed. The props are the entry's params with an image record in place of
 * the address; the address is built here and used both for the picture and for the params sent on.
 * On the reader's own row the balance and pending amounts come from the store's entry if one is
 * found, but the score stays the row's.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {routes} from '@app/constants/routes'
import {formatCents} from '@app/domain/money'
import {wp} from '@app/domain/screenShares'
import type {EntryParams} from '@app/leaderboard/params'
import {type GolfRootState, useRedux, useReduxWith} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {Colors} from '@app/theme/Colors'
import {panel, text} from '@app/theme/look'
import {Palette} from '@app/theme/Palette'
import {AssetUtil} from '@app/ui/AssetUtil'
import {Button} from '@app/ui/Button'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import {Text} from '@platform/primitives'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import type {ImageRecord} from '@services/shared/records'
import {StyleSheet, View} from 'react-native'

/**
 * imageUrl is left out because the row derives it from imageData, so a caller can't pass one that
 * disagrees.
 */
export type LeaderboardModuleProps = Omit<EntryParams, 'imageUrl'> & {
  imageData?: ImageRecord
  isDisabled?: boolean
}

const {scoreText, negativeRed, neutralGrey} = Palette.leaderboard

/**
 * The color goes by sign alone: 1250 takes scoreText, -550 negativeRed and 0 neutralGrey.
 */
const scoreColor = (score: number) =>
  score > 0 ? scoreText : score < 0 ? negativeRed : neutralGrey

/**
 * The player’s own entry knows of picks since the last scoring. Once the tournament is over,
 * the row is the newer one.
 */
const selectOwnScoring =
  ({userId, contestId, groupId}: EntryParams) =>
  ({entries, contests}: GolfRootState) =>
    contests[contestId]?.status === res.Status.Closed
      ? undefined
      : Object.values(entries).find(
          entry =>
            entry.userId === userId &&
            entry.contestId === contestId &&
            entry.groupIds?.includes(groupId),
        )?.scoring

/** A player's row. It opens the entry, except the reader's own. */
export function LeaderboardModule({
  imageData,
  isDisabled = false,
  ...entry
}: LeaderboardModuleProps) {
  const i18n = useI18n()
  const navigation = useNavigation()
  const config = useConfig()
  // These defaults serve the drawing only. The params sent on navigation come from entry itself,
  // so a missing score is still missing there.
  const {score = 0, isCompleted = false} = entry
  const isOwn = useRedux(selectUserId) === entry.userId
  const {userId, contestId, groupId} = entry
  // A hook can't be skipped for other players' rows, so the selector runs for them too, but only
  // the reader's own row hands over its user id.
  const ownScoring = useReduxWith(selectOwnScoring, {
    userId: isOwn ? userId : '',
    contestId,
    groupId,
  })
  // The source is switched as a whole: if the store's scoring exists but lacks a gain, the gain is
  // 0 and not the row's. The row calls the same amounts gain and loss, hence the renaming.
  const {
    balance,
    maxFutureGain: gain = 0,
    maxFutureLoss: loss = 0,
  } = ownScoring ?? {
    balance: entry.balance,
    maxFutureGain: entry.gain,
    maxFutureLoss: entry.loss,
  }
  const imageUrl = AssetUtil.constructImageAssetURL({config, image: imageData})
  // One amount other than 0 is enough: a gain of 4000 with a loss of 0 shows the pending text.
  // With both at 0 an open entry says that it has no pending bets, and a completed one says
  // nothing.
  const hasPending = !!gain || !!loss

  return (
    <Button
      accessibilityRole={isOwn ? 'none' : 'button'}
      containerStyle={[panel.card, styles.row]}
      disabled={isOwn || isDisabled}
      onPress={() =>
        navigation.navigate(routes.LeaderboardEntry, {...entry, imageUrl})
      }
    >
      <RoundedUserImageWithFallback
        key={imageUrl}
        imageUrl={imageUrl}
        resizeMode="cover"
        size={48}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text
            numberOfLines={1}
            style={[styles.name, isOwn && styles.ownName]}
          >
            {entry.username}
          </Text>
          <Text style={[text.label, {color: scoreColor(score)}]}>
            {formatCents(score, 'exceptZero')}
          </Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.money}>
            {i18n.t('leaderboard.balance', {balance: formatCents(balance)})}
          </Text>
          {hasPending ? (
            <Text style={styles.money}>
              {i18n.t('leaderboard.pendingGainLoss', {
                gain: formatCents(gain),
                loss: formatCents(loss),
              })}
            </Text>
          ) : (
            !isCompleted && (
              <Text style={styles.money}>
                {i18n.t('leaderboard.noPendingBets')}
              </Text>
            )
          )}
        </View>
      </View>
    </Button>
  )
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', flexDirection: 'row', gap: 12, padding: 12},
  texts: {flex: 1, gap: 4},
  line: {
    columnGap: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  name: {...text.label, flex: 1},
  ownName: {color: Colors.neonPink},
  // Both fit beside each other on a narrow phone.
  money: {...text.note, fontSize: Math.min(14, wp(3.6))},
})
