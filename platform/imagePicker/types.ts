export type PickOptions = {
  /** Width and height of the cut picture, in pixels. */
  size: number
  /** Shows a circle while cutting. */
  isCircle?: boolean
}

/** A square JPEG. */
export type PickedImage = {
  path: string
  mime: string
  filename: string
  /** In a browser the picture itself, which a form can take. */
  file?: File
}

/**
 * Rejects when the player picks nothing, which `isCancelled` tells, and when the picture is
 * no use, which `isUnreadable` tells. Any other failure means that the app may not ask.
 */
export type ImagePicker = {
  openLibrary(options: PickOptions): Promise<PickedImage>
  openCamera(options: PickOptions): Promise<PickedImage>
  /** Gives up the pictures picked so far. */
  clean(): Promise<void>
}

export const CANCELLED = 'User cancelled image selection'

export const UNREADABLE = 'The picture can’t be read'

const says = (message: string) => (failure: unknown) =>
  failure instanceof Error && failure.message === message

export const isCancelled = says(CANCELLED)
export const isUnreadable = says(UNREADABLE)
