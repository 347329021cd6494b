/*
 * Gets one square picture from the library or the camera, scales it and saves it as a JPEG file.
 * Both sources run through `pick`, which sorts failures into cancelled and unreadable; `cut` does
 * the work with whichever launcher it is given.
 */
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator'
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'
import {
  CANCELLED,
  type ImagePicker,
  isCancelled,
  type PickedImage,
  type PickOptions,
  UNREADABLE,
} from './types'

export {
  CANCELLED,
  isCancelled,
  isUnreadable,
  type PickedImage,
  type PickOptions,
} from './types'

async function cut(
  open: (options: ImagePickerOptions) => Promise<ImagePickerResult>,
  {size, isCircle}: PickOptions,
): Promise<PickedImage> {
  const {assets} = await open({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [1, 1],
    shape: isCircle ? 'oval' : 'rectangle',
  })
  // A cancelled picker brings no assets, which becomes the error that `isCancelled` knows.
  const picked = assets?.[0]
  if (!picked) throw new Error(CANCELLED)
  const drawn = await ImageManipulator.manipulate(picked.uri)
    .resize({width: size, height: size})
    .renderAsync()
  const {uri} = await drawn.saveAsync({format: SaveFormat.JPEG, compress: 0.9})
  return {path: uri, mime: 'image/jpeg', filename: 'photo.jpg'}
}

/** No right is missing here: the camera's was asked for, and the system's own library needs none. */
async function pick(...given: Parameters<typeof cut>): Promise<PickedImage> {
  try {
    return await cut(...given)
  } catch (cause) {
    // A cancellation passes unchanged, since it is told by its message; the cause of anything else
    // is kept.
    throw isCancelled(cause) ? cause : new Error(UNREADABLE, {cause})
  }
}

export const imagePicker: ImagePicker = {
  openLibrary: options => pick(launchImageLibraryAsync, options),

  async openCamera(options) {
    // Asked outside `pick`, so a denied permission isn't reported as an unreadable picture.
    const {granted} = await requestCameraPermissionsAsync()
    if (!granted) throw new Error('The camera may not be used')
    return pick(launchCameraAsync, options)
  },

  // The system clears its cache folder, where the pictures lie, by itself.
  clean: async () => {},
}
