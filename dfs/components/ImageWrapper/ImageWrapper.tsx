/*
 * Shows a picture from a configured address, or something in its place. The address is the base
 * from the configuration plus the path; drawings go to `VectorImage`, which reports failures back,
 * and other images go to `Picture`. A failure is stored with its base and path, and each render
 * compares it with the current ones to decide whether to try.
 */
import {ContentTypes} from '@dfs/enums/configuration'
import {ImageType} from '@dfs/enums/interface'
import type {UrlKind} from '@dfs/services/ConfigService'
import {COLORS} from '@dfs/styles/colors'
import {type BundledPicture, Picture, type PictureFit} from '@platform/picture'
import {type ReactElement, useEffect, useState} from 'react'
import {type DimensionValue, View} from 'react-native'
import {useConfiguredUrl} from './useConfiguredUrl'
import {VectorImage} from './VectorImage'

type ImageWrapperProps = {
  /** Which configured address the path is appended to. */
  source?: string
  path?: string
  type?: ImageType
  width?: DimensionValue
  height?: DimensionValue
  resizeMode?: PictureFit
  /** Paints every shape of a drawing. */
  fill?: string
  /**
   * `true` keeps the place free without painting it, while no fallback at all paints a blank box.
   * `fallbackComponent` wins over both.
   */
  fallback?: BundledPicture | true
  fallbackComponent?: ReactElement
  fallbackTintColor?: string
}

/** A picture as the server describes it. */
export function ImageWrapper({
  source,
  path,
  type,
  width,
  height,
  resizeMode = 'contain',
  fill,
  fallback,
  fallbackComponent,
  fallbackTintColor,
}: ImageWrapperProps) {
  const kind = !source || source === 'vask' ? ContentTypes.MEDIA : source
  const base = useConfiguredUrl(kind as UrlKind)
  // The type of the first render holds for the component's whole life. A later change of `type`
  // has no effect without a new key.
  const [firstType] = useState(type)
  const [failed, setFailed] = useState<{base: string; path?: string | null}>()
  const hasFallback = !!(fallback || fallbackComponent)
  const size = {width, height}

  // Suppose the path is missing at first and then becomes `/a.svg` under the same base. With a
  // fallback the mark is cleared and the picture is tried; without one the mark stays, and the box
  // remains blank until the base changes.
  useEffect(() => {
    if (!path) setFailed({base, path})
    else if (hasFallback) setFailed(undefined)
  }, [base, path, hasFallback])

  // A new address is tried again; a new path only where something stood in for the old.
  const hasFailed =
    failed?.base === base && (!hasFallback || failed.path === path)

  if (!path || hasFailed || (!base && firstType === ImageType.svg)) {
    if (fallbackComponent) return fallbackComponent
    if (!fallback) return <View style={[size, blank]} />
    if (fallback === true) return <View style={size} />
    return (
      <Picture
        source={fallback}
        fit={resizeMode}
        tint={fallbackTintColor}
        style={size}
      />
    )
  }

  // Joined as they are, so the path has to bring its own slash.
  const address = base + path
  if (firstType === ImageType.svg) {
    return (
      <VectorImage
        key={`${address} ${fill}`}
        address={address}
        colour={fill}
        {...size}
        onFailure={() => setFailed({base, path})}
      />
    )
  }
  if (firstType === ImageType.image) {
    // While there is no base, the source is an empty string rather than a bare path.
    return <Picture source={base && address} fit={resizeMode} style={size} />
  }
  return <View style={[size, blank]} />
}

const blank = {backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND}
