/*
 * Gives the over/under, multi-line and squad cards their common frame, while the caller supplies
 * the texts as children. Width and ratio come after the spread and so win over any in playerImage,
 * which may be missing; the height is nine tenths of the width.
 */
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {PlayerImage} from '@dfs/components/PlayerImage/PlayerImage'
import type {PlayerImageData} from '@dfs/services/clientBackend/multiLine'
import {scaledWidth} from '@dfs/styles/size'
import type {ReactNode} from 'react'
import {View, type ViewStyle} from 'react-native'
import {styles} from './styles'

/** A player's picture with what is told of them beside it. */
export const PlayerCard = ({
  playerImage,
  shadow,
  children,
}: {
  playerImage?: PlayerImageData
  shadow?: ViewStyle
  children: ReactNode
}) => (
  <FixedShadow style={[styles.card, shadow]}>
    <PlayerImage
      {...playerImage}
      width={scaledWidth(100)}
      aspectRatio={10 / 9}
    />
    <View style={styles.texts}>{children}</View>
  </FixedShadow>
)
