/*
 * Lets the player pick a photo, uploads it and puts its public address in the user slice. Picking
 * and uploading are separate steps: isLoading belongs to the upload alone, so it says nothing
 * while the dialog is open.
 */
import {UserPhotoSelectDialog} from '@dfs/account/UserPhotoSelectDialog'
import {handleNetworkError} from '@dfs/errors/failures'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {useAppDispatch} from '@dfs/store'
import {setProfileImage} from '@dfs/store/slices/user'
import {start} from '@platform/async/start'
import {deviceEvents} from '@platform/deviceEvents'
import {
  imagePicker,
  isCancelled,
  isUnreadable,
  type PickedImage,
} from '@platform/imagePicker'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useConfigService, useUserService} from '../useService'

export function useUpdateProfilePhoto() {
  const userService = useUserService()
  const configService = useConfigService()
  const dispatch = useAppDispatch()

  const [upload, isLoading] = useAsyncCallback(
    async (photo: PickedImage) => {
      try {
        const {publicUrl} = await userService.uploadProfilePicture({photo})
        dispatch(setProfileImage({path: publicUrl}))
        // Emitted after the dispatch, so a listener that reads the store finds the new image.
        deviceEvents.emit('profileChanged')
        return {success: true, error: null}
      } finally {
        // Runs after a failed upload as well as a good one, and the result doesn't wait for it.
        start(() => imagePicker.clean())
      }
    },
    [userService, dispatch],
  )

  const uploadProfilePhoto = useCallback(async () => {
    const width = configService.getValue('defaults.profile.imageSize', 400)
    let photo: PickedImage
    try {
      photo = await UserPhotoSelectDialog({width})
    } catch (failure) {
      // Closing the picker is no failure: the caller gets success false without an error, and
      // nothing is reported.
      if (isCancelled(failure)) return {success: false, error: null}
      handleNetworkError(failure)
      const errorCode = isUnreadable(failure)
        ? 'localErrors.unreadablePhoto'
        : 'localErrors.userPermissionsPhotosDenied'
      return {error: new NetworkingError({errorCode})}
    }
    // A photo without a path ends here, before any upload starts.
    if (!photo.path) {
      const errorCode = 'localErrors.errorUploadingPhoto'
      return {success: false, error: new NetworkingError({errorCode})}
    }
    return upload(photo)
  }, [configService, upload])

  return {uploadProfilePhoto, isLoading}
}
