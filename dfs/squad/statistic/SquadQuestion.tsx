/*
 * Draws the face of a player's row: name, game and lock time over the player's image bar, with a
 * tick when picked. It holds no state and changes nothing; SelectableSquadQuestion handles the
 * press and says whether the player is selected. The ground decides the colour of the texts and of
 * the tick together.
 */
import {CountdownTimer} from '@dfs/components/CountdownTimer/CountdownTimer'
import {isGolf} from '@dfs/components/PlayerImage/college'
import {PlayerImageBar} from '@dfs/components/PlayerImage/PlayerImageBar'
import {isCountedDown} from '@dfs/contests/multiLine/section/isCountedDown'
import {Correct} from '@dfs/icons/results'
import type {FantasyQuestion} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

/** A player in their team's colours, their game and when it locks. */
export function SquadQuestion({
  question,
  isSelected,
}: {
  question: FantasyQuestion
  isSelected: boolean
}) {
  const i18nService = useI18nService()
  const {playerImage, title, gameInfo, timeInfo, lockTime} = question
  // Golfers and players without a team stand before a light ground.
  const isLight = !playerImage?.color || isGolf(playerImage.league)
  // On a dark ground this is false, which a style array skips. On a light one it must stand last
  // in each array, since the styles before it set a colour of their own.
  const ink = isLight && styles.onLight
  // One answer steers both the words and the timer: either the lock-in text stands with a
  // countdown, or timeInfo stands alone.
  const isNear = isCountedDown(lockTime)
  // The ratio 343 / 85 turns a scaled width of 343 into a height of 85, the same figure that the
  // list takes as its row height.
  return (
    <PlayerImageBar
      {...playerImage}
      width={scaledWidth(343)}
      aspectRatio={343 / 85}
      borderStyle={styles.playerBar}
    >
      <Text numberOfLines={1} style={[styles.name, ink]}>
        {i18nService.tSSR(title)}
      </Text>
      <View style={styles.game}>
        <Text numberOfLines={1} style={[styles.gameText, ink]}>
          {i18nService.tSSR(gameInfo)}
          {isNear
            ? i18nService.t('squad.pickSelection.gameInfo.picksLockIn')
            : i18nService.tSSR(timeInfo)}
        </Text>
        {isNear && (
          <CountdownTimer
            // A row that is reused counts for its own player at once.
            key={lockTime}
            endDate={lockTime ?? ''}
            textStyle={[styles.countdown, ink]}
          />
        )}
      </View>
      {isSelected && (
        <View style={styles.tick}>
          <Correct
            width={scaledWidth(24)}
            color={isLight ? COLORS.PRIMARY_TEXT : COLORS.WHITE}
          />
        </View>
      )}
    </PlayerImageBar>
  )
}
