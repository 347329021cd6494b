import {
  type BundledPicture,
  Picture,
  type PictureFit,
  type PictureProps,
} from '@platform/picture'
import {type ReactNode, useEffect, useRef, useState} from 'react'

type PeltoFastImageProps = {
  url?: string
  placeholder?: BundledPicture
  /** Another name of the placeholder. */
  fallback?: BundledPicture
  /** While no address is shown; else `style`. */
  placeholderStyle?: PictureProps['style']
  style?: PictureProps['style']
  resizeMode?: PictureFit
  tintColor?: string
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
  const source = showsUrl ? url : (placeholder ?? lastPlaceholder.current)
  if (!source && !children) return null
  return (
    <Picture
      source={source}
      fit={resizeMode}
      tint={tintColor}
      style={showsUrl ? style : placeholderStyle}
      onFailure={() => setFailedUrl(url ?? undefined)}
    >
      {children}
    </Picture>
  )
}
