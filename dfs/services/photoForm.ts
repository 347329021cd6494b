import {isBrowser} from '@platform/device/os'

/** A picture as the picker gives it. */
export type PickedPhoto = {
  filename?: string | null
  mime: string
  /** Where it lies on the device; in a browser an address that it can read. */
  path: string
}

export async function photoForm(
  {filename, mime, path}: PickedPhoto,
  userId: string | null | undefined,
): Promise<FormData> {
  const form = new FormData()
  const name = filename || 'tmpFile'
  if (isBrowser) {
    const content = await (await fetch(path)).blob()
    form.append('photo', new Blob([content], {type: mime}), name)
  } else {
    // A phone reads the file itself while it sends the form.
    form.append('photo', {name, type: mime, uri: path} as unknown as Blob)
  }
  form.append('userId', userId ?? '')
  return form
}
