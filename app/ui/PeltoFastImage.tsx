import {type ReactNode, useEffect, useRef, useState} from 'react'
import {
  ImageBackground,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

type PeltoFastImageProps = {
  url?: string | null
  placeholder?: ImageSourcePropType
  /** Another name of the placeholder. */
  fallback?: ImageSourcePropType
  /** While no address is shown; else `style`. */
  placeholderStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  resizeMode?: 'contain' | 'cover' | 'stretch' | 'center'
  tintColor?: ImageStyle['tintColor']
  /** Drawn over the picture. */
  children?: ReactNode
}

/** A picture, or its placeholder while there is none and after a failure. */
export function PeltoFastImage({
  url,
  fallback,
  placeholder = fallback,
  style,
  placeholderStyle = style,
  resizeMode = 'cover',
  tintColor,
  children,
}: PeltoFastImageProps) {
  const [failedUrl, setFailedUrl] = useState<string>()
  const lastPlaceholder = useRef(placeholder)
  useEffect(() => {
    if (placeholder) lastPlaceholder.current = placeholder
  }, [placeholder])

  const showsUrl = !!url && url !== failedUrl
  const source = showsUrl
    ? {uri: url}
    : (placeholder ?? lastPlaceholder.current)
  if (!source && !children) return null
  return (
    <ImageBackground
      source={source}
      resizeMode={resizeMode}
      imageStyle={{tintColor}}
      // Round corners are the frame's; the picture fills it.
      style={[{overflow: 'hidden'}, showsUrl ? style : placeholderStyle]}
      onError={() => setFailedUrl(url ?? undefined)}
    >
      {children}
    </ImageBackground>
  )
}
