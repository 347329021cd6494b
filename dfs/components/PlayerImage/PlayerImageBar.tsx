/*
 * Draws a wide bar in layers: the background, the player's picture at the left, the labels over it
 * and the children beside it. The bar's height follows from its width and ratio, and the picture's
 * width from that height. The picture's width then sizes the labels and sets the left margin of
 * the children, so these move together.
 */
import type {PlayerImageData} from '@dfs/services/clientBackend/multiLine'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import type {ReactNode} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {isGolf} from './college'
import {PlayerLabels} from './PlayerLabels'
import {PlayerPicture} from './PlayerPicture'
import {
  NCAAPlayerSectionBackground,
  PlayerSectionBackground,
} from './PlayerSectionBackground'
import {styles} from './styles'

/**
 * Width to height of the picture's box in the normal form.
 */
const PICTURE_RATIO = 112 / 85
/**
 * A lower limit in the compact form, so that a flat bar doesn't shrink the picture with it.
 */
const COMPACT_WIDTH = scaledWidth(112)

/** A wide bar in the team's colour: the player at its left, `children` beside. */
export function PlayerImageBar({
  width,
  aspectRatio,
  color = COLORS.BASE_SURFACE,
  colorOverride,
  bottomText,
  abbreviation,
  borderStyle,
  reduceHeight = false,
  children,
  ...player
}: PlayerImageData & {
  width: number
  aspectRatio: number
  fallbackTintColor?: string
  /** Of the bar alone: jersey and helmet keep the team's. */
  colorOverride?: string
  borderStyle?: StyleProp<ViewStyle>
  /** The compact form. */
  reduceHeight?: boolean
  children?: ReactNode
}) {
  const height = width / aspectRatio
  // A bar 400 wide at a ratio of 4 is 100 high, and 100 * 112 / 85 = 131.76 becomes 131.
  // PlayerPicture then gets 131 / 100 rounded down, a ratio of 1.
  const pictureWidth = Math.floor(
    Math.max(reduceHeight ? COMPACT_WIDTH : 0, height * PICTURE_RATIO),
  )
  // The compact box takes the bar's height, since the lower limit can make its width too large for
  // the fixed ratio.
  const pictureBox = reduceHeight ? {height} : {aspectRatio: PICTURE_RATIO}
  return (
    <View style={[styles.bar, {width, aspectRatio}, borderStyle]}>
      <View style={styles.layer}>
        {isGolf(player.league) ? (
          <NCAAPlayerSectionBackground width={width} />
        ) : (
          <PlayerSectionBackground
            width={width}
            fill={colorOverride || color}
          />
        )}
      </View>
      <View style={styles.layer}>
        <View style={[{width: pictureWidth}, pictureBox]}>
          <PlayerPicture
            {...player}
            color={color}
            width={pictureWidth}
            aspectRatio={Math.floor(pictureWidth / height)}
            form={reduceHeight ? 'compact bar' : 'normal'}
          />
        </View>
      </View>
      <PlayerLabels
        bottomText={bottomText}
        abbreviation={abbreviation}
        width={pictureWidth}
      />
      <View
        style={[styles.content, {marginLeft: pictureWidth + scaledWidth(8)}]}
      >
        {children}
      </View>
    </View>
  )
}
