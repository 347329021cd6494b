/*
 * Draws a member as a row with a round picture and a name. The address of the picture is worked
 * out from avatarUrl by useProfileURL.
 */
import {panel, space, text} from '@app/theme/look'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import {Text} from '@platform/primitives'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useProfileURL} from '../useProfileURL'

/** One member of the league. */
export function MembershipCard({
  username,
  avatarUrl,
  style,
}: {
  username: string | undefined
  avatarUrl: string | undefined
  style?: StyleProp<ViewStyle>
}) {
  // Has to stand above the early return, since a hook may not be skipped on some renders.
  const imageUrl = useProfileURL(avatarUrl)
  // Just one of the two is enough for a row: a member with only a picture is shown without a name.
  if (!username && !avatarUrl) return null
  // Keyed by its address, the picture is mounted anew when the address changes and keeps no state
  // of the former one.
  return (
    <View style={[panel.card, styles.card, style]}>
      <RoundedUserImageWithFallback
        key={imageUrl}
        imageUrl={imageUrl}
        resizeMode="cover"
        size={50}
      />
      <Text numberOfLines={1} style={[text.label, styles.name]}>
        {username}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: space.gap,
    paddingVertical: 10,
  },
  name: {flexShrink: 1},
})
