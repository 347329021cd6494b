/*
 * Shows the player's avatar and, when it is editable, makes the whole picture a button with a
 * caption over its lower edge. A press runs the upload and reports its outcome as an error or a
 * success message. While the upload hook says it is loading, a spinner stands in for all of this.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {tellError} from '@dfs/errors/tellError'
import {showNagAlert} from '@dfs/navigation/messages'
import type {ImageReference} from '@dfs/setup/links'
import {useUpdateProfilePhoto} from '@dfs/useCases/account/useUpdateProfilePhoto'
import {useI18nService} from '@dfs/useCases/useService'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {Text} from '@platform/primitives'
import {
  type ImageStyle,
  Pressable,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native'
import {styles} from './styles'
import {UserImageWithFallback} from './UserImageWithFallback'

/** The player's own avatar, and the way to another one. */
export function ProfilePhoto({
  userImage,
  height,
  editable = false,
  containerStyle,
  profilePictureStyle,
}: {
  userImage?: ImageReference
  height: number
  /**
   * Without it the avatar is a plain view, with neither a caption nor a press.
   */
  editable?: boolean
  containerStyle?: StyleProp<ViewStyle>
  profilePictureStyle?: StyleProp<ImageStyle>
}) {
  const i18nService = useI18nService()
  const {uploadProfilePhoto, isLoading} = useUpdateProfilePhoto()
  const {run} = useOneAtATime()

  // A result with neither an error nor a success, or no result at all, ends quietly without a
  // message. An error is looked at first and so wins if both are set.
  const change = async () => {
    const result = await uploadProfilePhoto()
    if (result?.error) {
      tellError(result.error)
    } else if (result?.success) {
      showNagAlert({type: 'success', i18nKey: 'profile.edit.photo.success'})
    }
  }

  // Comes before the `editable` check, so the button is gone during an upload and can't be pressed
  // again. The square keeps the picture's height, so the layout around it doesn't jump.
  if (isLoading) {
    return (
      <View style={[styles.uploading, {height}, containerStyle]}>
        <LoadingSpinner loading size={height} />
      </View>
    )
  }
  const picture = (
    <UserImageWithFallback
      image={userImage}
      size={height}
      style={profilePictureStyle}
    />
  )
  if (!editable) return <View style={containerStyle}>{picture}</View>
  return (
    <View style={containerStyle}>
      <Pressable
        accessibilityRole="button"
        style={({pressed}) => ({opacity: pressed ? 0.5 : 1})}
        onPress={() => run(change)}
      >
        {picture}
        <View style={styles.change}>
          <Text style={styles.changeText}>
            {i18nService.t('profile.menu.change')}
          </Text>
        </View>
      </Pressable>
    </View>
  )
}
