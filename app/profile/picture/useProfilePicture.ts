/*
 * Drives the change of a profile picture: a tap opens the picker, the chosen image goes out as a
 * form, and the public address that comes back is written to the store. uploadProfilePicture
 * decides which callback runs; the ones given here turn a success into store updates and a failure
 * into a popup. A cancelled pick leads to neither.
 */
import {batch, store} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {updateBetsTabMemberships} from '@app/store/slices/betsTab'
import {updateMembershipAvatarURL} from '@app/store/slices/leagueMemberships'
import {updateAvatarURL} from '@app/store/slices/matchups'
import {setProfilePicture} from '@app/store/slices/user'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {isUnreadable, type PickedImage} from '@platform/imagePicker'
import {links} from '@platform/links'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {useState} from 'react'
import {createPhotoFormData, uploadProfilePicture} from './uploadProfilePicture'

/** Every place that shows this player follows at once. */
function keep(userId: string, path: string): void {
  // Read from the store now, not when the upload began: if someone else has signed in meanwhile,
  // or nobody is, the path is dropped and can't land on the wrong profile.
  if (selectUserId(store.getState()) !== userId) return
  const change = {userId, avatarURL: path}
  // Four slices hold the picture's address. Batching them keeps screens from drawing while some
  // are new and others still old.
  batch(() => {
    store.dispatch(setProfilePicture({path}))
    store.dispatch(updateAvatarURL(change))
    store.dispatch(updateMembershipAvatarURL(change))
    store.dispatch(updateBetsTabMemberships(change))
  })
}

export function useProfilePicture(userId: string) {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {run} = useOneAtATime()
  const [isUploading, setIsUploading] = useState(false)

  async function upload(picked: PickedImage): Promise<string | undefined> {
    // Raised here and not in change, so the picture stays in place while the library is open and a
    // cancelled pick shows no spinner.
    setIsUploading(true)
    const requestBody = createPhotoFormData(picked, {userId})
    const {publicUrl} = await managers
      .get('userManager')
      .uploadProfilePicture({requestBody, userId})
    return publicUrl
  }

  // uploadProfilePicture settles after the picker's clean-up, whether it ended in success, failure
  // or a cancel, so the flag falls in each case. It is lowered even when it was never raised,
  // which changes nothing.
  const change = () =>
    run(() =>
      uploadProfilePicture({
        onSelectSuccess: upload,
        onUploadSuccess: path => keep(userId, path),
        onAccessError: () =>
          togglePopup(true, {
            title: i18n.t('words.sorry'),
            body: i18n.t('profile.accessFailureMessage'),
            okButtonLabel: i18n.t('profile.takeMeThere'),
            // If the settings can't be opened, the failure is swallowed and the player stays where
            // they were.
            okPressed: () => start(links.openSettings().catch(() => {})),
            altOkButtonLabel: i18n.t('profile.noThanks'),
          }),
        onSaveError: error =>
          togglePopup(true, {
            title: i18n.t('words.sorry'),
            body: i18n.t(
              isUnreadable(error)
                ? 'profile.unreadableMessage'
                : 'profile.generalFailureMessage',
            ),
            okButtonLabel: i18n.t('words.ok'),
          }),
      }).finally(() => setIsUploading(false)),
    )

  return {isUploading, change}
}
