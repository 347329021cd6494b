import {Colors} from '@app/theme/Colors'
import smallAvatar from '@assets/images/avatar_sm.png'
import {useState} from 'react'
import {
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native'

type RoundedUserImageWithFallbackProps = {
  imageUrl?: string | null
  /** Both the width and the height. */
  size?: number
  resizeMode?: ImageProps['resizeMode']
  fallback?: ImageSourcePropType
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
  const [hasFailed, setHasFailed] = useState(false)
  const circle = {
    width: size,
    height: size,
    borderRadius: size,
    borderColor: Colors.neonPink,
  }
  return (
    <Image
      source={imageUrl && !hasFailed ? {uri: imageUrl} : fallback}
      resizeMode={resizeMode}
      style={[circle, style, imageStyles]}
      onError={() => setHasFailed(true)}
    />
  )
}
