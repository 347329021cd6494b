/*
 * Lets a browser pick a picture through a temporary file input, cuts its middle square on a canvas
 * and returns it as a JPEG, both as an object URL and as a `File`. `isCircle` has no effect here.
 */
import {
  CANCELLED,
  type ImagePicker,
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

/**
 * Object URLs keep their pictures in memory until revoked, so each is remembered for `clean`.
 */
const paths = new Set<string>()

function chooseFile(fromCamera: boolean): Promise<File> {
  return new Promise((resolve, reject) => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = 'image/*'
    if (fromCamera) input.capture = 'environment'
    input.onchange = () => {
      const file = input.files?.[0]
      if (file) resolve(file)
      else reject(new Error(CANCELLED))
    }
    // Closing the dialog fires no change event; without this the promise would stay open.
    input.oncancel = () => reject(new Error(CANCELLED))
    input.click()
  })
}

/** The middle of the picture. */
async function cut(file: File, size: number): Promise<PickedImage> {
  const picture = await createImageBitmap(file).catch(cause => {
    throw new Error(UNREADABLE, {cause})
  })
  // A picture of 400 by 300 gives a side of 300, taken from x 50 and y 0.
  const side = Math.min(picture.width, picture.height)
  const canvas = document.createElement('canvas')
  canvas.width = size
  canvas.height = size
  canvas
    .getContext('2d')
    ?.drawImage(
      picture,
      (picture.width - side) / 2,
      (picture.height - side) / 2,
      side,
      side,
      0,
      0,
      size,
      size,
    )
  const drawn = await new Promise<Blob | null>(resolve =>
    canvas.toBlob(resolve, 'image/jpeg', 0.9),
  )
  if (!drawn) throw new Error(UNREADABLE)
  const path = URL.createObjectURL(drawn)
  paths.add(path)
  const [mime, filename] = ['image/jpeg', 'photo.jpg']
  return {path, mime, filename, file: new File([drawn], filename, {type: mime})}
}

const pick = async (fromCamera: boolean, {size}: PickOptions) =>
  cut(await chooseFile(fromCamera), size)

export const imagePicker: ImagePicker = {
  openLibrary: options => pick(false, options),
  openCamera: options => pick(true, options),
  async clean() {
    // After this, paths handed out earlier no longer load.
    for (const path of paths) URL.revokeObjectURL(path)
    paths.clear()
  },
}
