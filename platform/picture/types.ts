import type {ReactElement, ReactNode} from 'react'
import type {
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  ViewStyle,
} from 'react-native'

/** What importing a picture file gives. */
export type BundledPicture = ImageSourcePropType

/** `center` shows a small picture in its own size and shrinks a large one. */
export type PictureFit = 'cover' | 'contain' | 'stretch' | 'center'

export type PictureProps = {
  /** An address (PNG, JPEG, GIF, WebP or SVG) or a picture of the app's own. */
  source?: string | BundledPicture | null
  /** Until the address has answered. */
  placeholder?: BundledPicture
  /** Without an address and after a failure; else the placeholder. */
  fallback?: BundledPicture | ReactElement
  fit?: PictureFit
  /** Draws the picture's shape in one colour. */
  tint?: string
  style?: StyleProp<ImageStyle | ViewStyle>
  accessibilityLabel?: string
  onFailure?: () => void
  /** Drawn over the picture, which then fills the frame that `style` describes. */
  children?: ReactNode
}

export type AddressPictureProps = {
  address: string
  placeholder?: BundledPicture
  fit: PictureFit
  tint?: string
  style?: StyleProp<ImageStyle>
  accessibilityLabel?: string
  onFailure: () => void
}
