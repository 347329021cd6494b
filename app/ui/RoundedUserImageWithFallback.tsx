/*
 * Shows a picture cut to a circle, handing `Picture` both the address and a fallback. A failed
 * load sets a flag that takes the address away.
 */
import {Colors} from '@app/theme/Colors'
import smallAvatar from '@assets/images/avatar_sm.png'
import {type BundledPicture, Picture, type PictureFit} from '@platform/picture'
import {useState} from 'react'
import type {ImageStyle, StyleProp} from 'react-native'

type RoundedUserImageWithFallbackProps = {
  imageUrl?: string
  /** Both the width and the height. */
  size?: number
  resizeMode?: PictureFit
  fallback?: BundledPicture
  style?: StyleProp<ImageStyle>
  imageStyles?: StyleProp<ImageStyle>
}

/** A round picture. After a failure it keeps to the fallback. */
export function RoundedUserImageWithFallback({
  imageUrl,
  size = 100,
  resizeMode = 'contain',
  fallback = smallAvatar,
  style,
  imageStyles,
}: RoundedUserImageWithFallbackProps) {
  // Nothing sets this back, so a new `imageUrl` is not tried either until the component is mounted
  // anew, for example under another `key`.
  const [hasFailed, setHasFailed] = useState(false)
  // Sets a border colour but no width, so a ring shows only if a caller's style adds
  // `borderWidth`. Of the two given styles, `imageStyles` wins.
  const circle = {
    width: size,
    height: size,
    borderRadius: size,
    borderColor: Colors.neonPink,
  }
  return (
    <Picture
      source={hasFailed ? undefined : imageUrl}
      fallback={fallback}
      fit={resizeMode}
      onFailure={() => setHasFailed(true)}
      style={[circle, style, imageStyles]}
    />
  )
}
