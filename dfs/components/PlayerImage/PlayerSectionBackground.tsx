/*
 * Gives the player bar two backgrounds, a filled rounded rectangle and a picture, which share one
 * rule for their height.
 */
import avatarBacking from '@assets/images/avatar-backing.png'
import {scaledWidth} from '@dfs/styles/size'
import {Picture} from '@platform/picture'
import Svg, {Rect} from 'react-native-svg'

/**
 * Keeps the drawing's shape of 343 by 85: a width of 400 gives 99.1, rounded to 99.
 */
const heightFor = (width: number) => Math.round((width * 85) / 343)

export const PlayerSectionBackground = ({
  width,
  fill,
}: {
  width: number
  fill?: string
}) => (
  <Svg
    width={width}
    height={heightFor(width)}
    viewBox="0 0 343 85"
    // A flatter bar cuts it.
    style={{flexShrink: 0}}
  >
    <Rect width={343} height={85} rx={20} ry={25} fill={fill} />
  </Svg>
)

/**
 * The bar's width sets only the height here; the picture's own width is fixed.
 */
export const NCAAPlayerSectionBackground = ({width}: {width: number}) => (
  <Picture
    source={avatarBacking}
    style={{width: scaledWidth(110), height: heightFor(width)}}
  />
)
