import {Image, type ImageContentFit} from 'expo-image'
import type {AddressPictureProps, BundledPicture, PictureFit} from './types'

const FITS: Record<PictureFit, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
}

/** The system's own element keeps nothing on disk and can't draw SVG. */
export function AddressPicture({
  address,
  placeholder,
  fit,
  tint,
  style,
  accessibilityLabel,
  onFailure,
}: AddressPictureProps) {
  return (
    <Image
      source={{uri: address}}
      placeholder={fileOf(placeholder)}
      contentFit={FITS[fit]}
      placeholderContentFit={FITS[fit]}
      tintColor={tint}
      style={style}
      accessible={!!accessibilityLabel}
      accessibilityLabel={accessibilityLabel}
      // A recycled row must not show the former row's picture meanwhile.
      recyclingKey={address}
      cachePolicy="memory-disk"
      onError={onFailure}
    />
  )
}

/** On phones, a bundled file is known by its number. */
const fileOf = (picture?: BundledPicture) =>
  typeof picture === 'number' ? picture : undefined
