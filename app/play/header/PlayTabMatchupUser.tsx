/*
 * Draws one side of a matchup as a column: name and rank, avatar, score, possible gain and loss,
 * and balance. All the figures come from entryData; the store's contest serves only to find a
 * starting balance where the entry has none. The shared styles in figures give the lines fixed
 * heights, so that two such columns stand level.
 */
import {useConfig} from '@app/config/useConfig'
import {publicAvatarUrl} from '@app/domain/avatars'
import type {ScoringData} from '@app/domain/entries'
import {formatCents} from '@app/domain/money'
import {getDefaultBalance} from '@app/domain/startingBalance'
import {useRedux} from '@app/store'
import {selectCurrentContest} from '@app/store/selectors'
import {Colors} from '@app/theme/Colors'
import {PeltoText} from '@app/ui/PeltoText'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import mediumAvatar from '@assets/images/avatar_md.png'
import {Text} from '@platform/primitives'
import type {MatchupMember} from '@services/shared/records'
import {StyleSheet, View} from 'react-native'
import {figures} from './figures'
import {placeOf} from './placeOf'

type PlayTabMatchupUserProps = Pick<MatchupMember, 'displayName' | 'user'> & {
  entryData: ScoringData
  /** The size of the league. */
  total: number | undefined
  /** On the right-hand side. */
  isOpponent?: boolean
  /**
   * Colours the name only.
   */
  isMe: boolean
}

export function PlayTabMatchupUser({
  displayName = '',
  user,
  entryData,
  total,
  isOpponent = false,
  isMe,
}: PlayTabMatchupUserProps) {
  const config = useConfig()
  const contest = useRedux(selectCurrentContest)
  // The defaults stand in for undefined, so an entry without wagers can leave both out; the score
  // has no default and goes to formatCents as it is.
  const {score, maxFutureGain = 0, maxFutureLoss = 0} = entryData
  // A balance of 0 is kept, since ?? falls back only on null or undefined.
  const balance =
    entryData.balance ?? getDefaultBalance({contest, entryType: 'wagering'})
  // Both amounts come unsigned by convention, so the loss is negated here: 2500 is formatted as
  // -2500. The right-hand side puts the gain first and the other side puts it last, so the two
  // gains face each other in the middle.
  const gain = formatCents(maxFutureGain)
  const loss = formatCents(-maxFutureLoss)

  return (
    <View style={styles.side}>
      <View style={styles.name}>
        <Text
          numberOfLines={1}
          style={[figures.label, styles.displayName, isMe && styles.own]}
        >
          {displayName}
        </Text>
        <Text
          style={[figures.label, styles.rank]}
        >{` (${placeOf(entryData)}/${total ?? '-'})`}</Text>
      </View>
      <RoundedUserImageWithFallback
        key={user?.avatarURL}
        fallback={mediumAvatar}
        imageUrl={publicAvatarUrl({avatarUrl: user?.avatarURL, config})}
        resizeMode="cover"
        size={44}
      />
      <Text style={figures.amount}>{formatCents(score)}</Text>
      <PeltoText style={figures.amount}>
        {isOpponent ? `${gain} / ${loss}` : `${loss} / ${gain}`}
      </PeltoText>
      <Text style={figures.amount}>{formatCents(balance, 'never')}</Text>
    </View>
  )
}

/**
 * In a narrow column the name is cut short while the rank, such as (3/12), keeps its full width.
 * With the size of the league unknown the rank reads (3/-).
 */
const styles = StyleSheet.create({
  side: {alignItems: 'center', flex: 1},
  name: {flexDirection: 'row', height: 22},
  displayName: {flexShrink: 1},
  own: {color: Colors.neonPink},
  rank: {flexShrink: 0},
})
