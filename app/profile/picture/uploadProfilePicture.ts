import {
  imagePicker,
  isCancelled,
  isUnreadable,
  type PickedImage,
} from '@platform/imagePicker'

const SIZE = 300

type PhotoFile = Omit<PickedImage, 'filename'> & {filename?: string | null}

export function createPhotoFormData(
  {filename, mime, path, file}: PhotoFile,
  fields: Record<string, string>,
): FormData {
  const form = new FormData()
  const name = filename || 'hello'
  if (file) form.append('photo', file, name)
  // A phone reads the file itself while it sends the form.
  else form.append('photo', {name, type: mime, uri: path} as unknown as Blob)
  for (const [field, value] of Object.entries(fields)) form.append(field, value)
  return form
}

/** Lets the player pick a picture and passes it on. Never rejects. */
export async function uploadProfilePicture({
  onSelectSuccess,
  onUploadSuccess,
  onAccessError,
  onSaveError,
}: {
  /** Uploads it and resolves to its new path. */
  onSelectSuccess: (picked: PickedImage) => Promise<string | undefined>
  onUploadSuccess: (path: string) => void
  onAccessError: () => void
  /** Also of a picture that can't be read. */
  onSaveError: (error: unknown) => void
}): Promise<void> {
  let picked: PickedImage
  try {
    picked = await imagePicker.openLibrary({size: SIZE, isCircle: true})
  } catch (failure) {
    if (isUnreadable(failure)) onSaveError(failure)
    else if (!isCancelled(failure)) onAccessError()
    return
  }
  try {
    const path = await onSelectSuccess(picked)
    if (path) onUploadSuccess(path)
  } catch (failure) {
    onSaveError(failure)
  } finally {
    await imagePicker.clean().catch(() => {})
  }
}
