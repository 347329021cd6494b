/*
 * Draws one player's bar from a section: the picture's props go on to PlayerImageBar, and title
 * and game are translated over it. The ground decides the text colour, and the lock time decides
 * between a running countdown and the translated time text. Nothing is kept between renders except
 * what the child components keep themselves.
 */
import {CountdownTimer} from '@dfs/components/CountdownTimer/CountdownTimer'
import {isGolf} from '@dfs/components/PlayerImage/college'
import {PlayerImageBar} from '@dfs/components/PlayerImage/PlayerImageBar'
import {convertMinimalToI18NType} from '@dfs/errors/messages'
import type {I18NType} from '@dfs/setup/hostTypes'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './headerStyles'
import {isCountedDown} from './isCountedDown'
import type {PlayerSection} from './sectionRows'

const GAME_INFO = 'pickSelection.playerBox.gameInfo'

/** A player's picture, name and game, and when their questions lock. */
export function PlayerSectionBar({
  section,
  isPromo = false,
  reduceHeight = false,
}: {
  section: PlayerSection
  isPromo?: boolean
  reduceHeight?: boolean
}) {
  const i18nService = useI18nService()
  const {playerImage, title, gameInfo, timeInfo, lockTime} = section
  const color = playerImage?.color
  // A golfer stands before a light ground, others before their team's colour.
  const isLight = !color || isGolf(playerImage?.league)
  // False on a light ground, and style arrays skip false, so the texts then keep the colour of
  // their own style.
  const ink = !isLight && styles.onTeam
  const room = reduceHeight && styles.besideCross
  const translate = (text: typeof title) =>
    i18nService.tSSR(convertMinimalToI18NType<I18NType | undefined>(text))
  // The width stays the same in both forms. Only the ratio changes, from 85 to 53 parts of height
  // for 343 of width. A missing lock time is not counted down, so it falls through to `timeInfo`.
  return (
    <PlayerImageBar
      {...playerImage}
      width={scaledWidth(343)}
      aspectRatio={343 / (reduceHeight ? 53 : 85)}
      reduceHeight={reduceHeight}
      borderStyle={[styles.bar, !isLight && {backgroundColor: color}]}
    >
      <Text numberOfLines={1} style={[styles.name, ink, room]}>
        {translate(title)}
      </Text>
      <View style={[styles.game, room]}>
        <Text numberOfLines={1} style={[styles.gameText, ink]}>
          {translate(gameInfo)}
          {isCountedDown(lockTime)
            ? i18nService.t(
                `${GAME_INFO}.${isPromo ? 'promoEndsIn' : 'picksLockIn'}`,
              )
            : translate(timeInfo)}
        </Text>
        {isCountedDown(lockTime) && (
          <CountdownTimer
            endDate={lockTime ?? ''}
            textStyle={[styles.countdown, ink]}
          />
        )}
      </View>
    </PlayerImageBar>
  )
}
