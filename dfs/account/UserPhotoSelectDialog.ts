import {showPopup} from '@dfs/navigation/messages'
import {
  CANCELLED,
  imagePicker,
  type PickedImage,
  type PickOptions,
} from '@platform/imagePicker'

const TEXTS = 'profile.edit.photo'

/**
 * Lets the player take a picture or choose one, cut to a square of that width.
 * Rejects as the picker does, also when the player closes the question.
 */
export function UserPhotoSelectDialog({
  width,
}: {
  width: number
}): Promise<PickedImage> {
  return new Promise((resolve, reject) => {
    const pick = (open: (options: PickOptions) => Promise<PickedImage>) => () =>
      open({size: width}).then(resolve, reject)

    showPopup({
      title: {i18nKey: `${TEXTS}.title`},
      content: {i18nKey: `${TEXTS}.content`},
      buttons: [
        {
          type: 'primary',
          text: {i18nKey: `${TEXTS}.cameraRoll`},
          onPress: pick(imagePicker.openLibrary),
        },
        {
          type: 'primary',
          text: {i18nKey: `${TEXTS}.uploadPhoto`},
          onPress: pick(imagePicker.openCamera),
        },
        {
          type: 'secondary',
          text: {i18nKey: `${TEXTS}.cancel`},
          onPress: () => reject(new Error(CANCELLED)),
        },
      ],
    })
  })
}
