/*
 * Stacks one player's name, picture and figures in a column, on line heights shared with
 * MatchupLabels. Pending amounts and balance disappear once the tournament is closed, as their
 * labels do there.
 */
import {res} from '@app/constants/res'
import {formatCents} from '@app/domain/money'
import {wp} from '@app/domain/screenShares'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {useProfileURL} from '../useProfileURL'
import {column} from './column'
import type {MatchupFigures} from './matchupSides'
import type {MatchupParams} from './params'

/**
 * The column shows nothing of the userId, so it isn't asked for.
 */
type MatchupUserProps = Omit<MatchupFigures, 'userId'> & {
  /** The size of the league. */
  total: number
  /** On the right-hand side. */
  isOpponent?: boolean
  contestStatus: MatchupParams['contestStatus']
}

/** One player's column. */
export function MatchupUser({
  avatarURL,
  displayName,
  rank,
  total,
  balance,
  score,
  toWin,
  toLose,
  isOpponent = false,
  contestStatus,
}: MatchupUserProps) {
  const imageUrl = useProfileURL(avatarURL)
  const gain = formatCents(toWin)
  // toLose comes without a minus, so 20 is shown as a loss of 20 only after this turn of sign.
  const loss = formatCents(-toLose)
  // The opponent's pending amounts are swapped, so that the gain is on the inner side in both
  // columns. The key on the picture mounts it anew for another address.
  return (
    <View style={column.side}>
      <View style={column.name}>
        <Text numberOfLines={1} style={[column.label, column.displayName]}>
          {displayName}
        </Text>
        <Text style={[column.label, column.rank]}>{` (${rank}/${total})`}</Text>
      </View>
      <RoundedUserImageWithFallback
        key={imageUrl}
        imageUrl={imageUrl}
        resizeMode="cover"
        size={wp(18)}
      />
      <Text style={column.figure}>{formatCents(score)}</Text>
      {contestStatus !== res.Status.Closed && (
        <>
          <Text style={column.figure}>
            {isOpponent ? `${gain} / ${loss}` : `${loss} / ${gain}`}
          </Text>
          <Text style={column.figure}>{formatCents(balance)}</Text>
        </>
      )}
    </View>
  )
}
