/*
 * Draws a player's badge in layers: a backing, the player's picture and the labels on top. It
 * settles the size and the ground colour, then hands the rest of the player's data to
 * PlayerPicture, which decides what stands for the player.
 */
import avatarBacking from '@assets/images/avatar-backing.png'
import {PlayerBackground} from '@dfs/icons/players'
import type {PlayerImageData} from '@dfs/services/clientBackend/multiLine'
import {COLORS} from '@dfs/styles/colors'
import {Picture} from '@platform/picture'
import {View} from 'react-native'
import {isBasketball, isGolf} from './college'
import {PlayerLabels} from './PlayerLabels'
import {PlayerPicture} from './PlayerPicture'
import {styles} from './styles'

type PlayerImageProps = PlayerImageData & {
  width: number
  /** Width to height. */
  aspectRatio: number
  /**
   * Reaches PlayerPicture with the rest of the props.
   */
  fallbackTintColor?: string
  /** The small form, one for each pick of an entry. */
  forEntryTile?: boolean
  /**
   * Leaves out the drawn background only: a backing picture still shows.
   */
  disableOverlay?: boolean
}

/** A player's badge. */
export function PlayerImage({
  width,
  aspectRatio,
  color = COLORS.BASE_BORDER,
  bottomText,
  abbreviation,
  forEntryTile = false,
  disableOverlay = false,
  ...player
}: PlayerImageProps) {
  // A width of 120 at a ratio of 1.5 gives a height of 80.
  const height = width / aspectRatio
  const hasBackingPicture =
    !forEntryTile && (isBasketball(player.league) || isGolf(player.league))
  // An entry tile has a plain ground, yet color still goes to the picture, where jersey and helmet
  // need it.
  const ground = forEntryTile ? COLORS.BASE_BACKGROUND : color
  return (
    <View style={[styles.frame, {width, height, backgroundColor: ground}]}>
      <View style={styles.backing}>
        {hasBackingPicture ? (
          <Picture source={avatarBacking} style={{width, height}} />
        ) : (
          !disableOverlay && <PlayerBackground height={height} />
        )}
      </View>
      <PlayerPicture
        {...player}
        color={color}
        width={width}
        aspectRatio={aspectRatio}
        form={forEntryTile ? 'entry tile' : 'normal'}
      />
      <PlayerLabels
        bottomText={bottomText}
        abbreviation={abbreviation}
        width={width}
      />
    </View>
  )
}
