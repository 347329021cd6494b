/*
 * Draws one line of the standings with rank, picture and name, the player's own name in a
 * different colour. The caller sets the height, so a long name is cut to one line.
 */
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import {Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'
import {useProfileURL} from '../useProfileURL'

export function FixedRow({
  rowHeight,
  username,
  rank,
  isMe,
  avatarURL,
}: {
  rowHeight: number
  username: string | undefined
  rank: number
  isMe: boolean
  avatarURL: string | undefined
}) {
  // Also the key of the image: a new address mounts a fresh component instead of passing on the
  // former one's state.
  const imageUrl = useProfileURL(avatarURL)
  return (
    <View style={[styles.row, {height: rowHeight}]}>
      <Text style={[styles.text, styles.rank]}>{rank}</Text>
      <RoundedUserImageWithFallback
        key={imageUrl}
        imageUrl={imageUrl}
        resizeMode="cover"
        size={25}
      />
      <Text
        numberOfLines={1}
        style={[styles.text, styles.name, isMe && styles.own]}
      >
        {username}
      </Text>
    </View>
  )
}

/**
 * The rank's minimum width lets names start at the same place as long as the rank fits into it.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 6,
    paddingHorizontal: 8,
  },
  text: {...text.label, fontSize: 15, lineHeight: 19},
  rank: {minWidth: 24, textAlign: 'center'},
  name: {flex: 1},
  own: {color: Colors.neonPink},
})
