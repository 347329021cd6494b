/*
 * Shows the player's picture in a round frame and swaps the button around it for a spinner while a
 * new one is being uploaded. useProfilePicture supplies both the busy flag and the tap handler, so
 * the component keeps no state of its own. A new picture arrives through userImageUrl, and since
 * that address is also the image's key, a change mounts a fresh image.
 */
import {Colors} from '@app/theme/Colors'
import {Button} from '@app/ui/Button'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import {Spinner} from '@app/ui/Spinner'
import defaultAvatar from '@assets/images/avatar_md.png'
import {useI18n} from '@services/i18n/useI18n'
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import {useProfilePicture} from './useProfilePicture'

type ProfilePictureProps = {
  userId: string
  userImageUrl: string | undefined
  /**
   * Goes to the image as its size; the frame doesn't follow it, so another circle needs
   * containerStyle as well.
   */
  height?: number
  containerStyle?: StyleProp<ViewStyle>
  profilePictureStyle?: StyleProp<ImageStyle>
  disabled?: boolean
}

/** The player's own picture; a tap changes it. */
export function ProfilePicture({
  userId,
  userImageUrl,
  height = 100,
  containerStyle,
  profilePictureStyle,
  disabled = false,
}: ProfilePictureProps) {
  const i18n = useI18n()
  const {isUploading, change} = useProfilePicture(userId)
  return (
    <View style={[styles.frame, containerStyle]}>
      {isUploading ? (
        <Spinner />
      ) : (
        <Button
          accessibilityLabel={i18n.t('profile.changePicture')}
          containerStyle={styles.fill}
          disabled={disabled}
          onPress={change}
        >
          <RoundedUserImageWithFallback
            // One that has failed says nothing about the next.
            key={userImageUrl}
            fallback={defaultAvatar}
            imageUrl={userImageUrl}
            resizeMode="cover"
            size={height}
            imageStyles={[styles.picture, profilePictureStyle]}
          />
        </Button>
      )}
    </View>
  )
}

/**
 * The frame sets no width: containerStyle or the parent gives it, and aspectRatio makes the height
 * match. The large radius then turns the square into a circle, and overflow cuts the picture to
 * it.
 */
const styles = StyleSheet.create({
  frame: {
    aspectRatio: 1,
    backgroundColor: Colors.white,
    borderColor: Colors.neonPink,
    borderRadius: 1000,
    borderWidth: 1,
    overflow: 'hidden',
  },
  fill: {flex: 1},
  picture: {height: '100%', width: '100%'},
})
