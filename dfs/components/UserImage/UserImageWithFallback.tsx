/*
 * Builds an avatar's address from the configured base for user content and draws it as a rounded
 * square, with a bundled picture as its placeholder.
 */
import profilePicture from '@dfs/assets/icons/ic-profile.png'
import {useConfiguredUrl} from '@dfs/components/ImageWrapper/useConfiguredUrl'
import {ContentTypes} from '@dfs/enums/configuration'
import {constructImageAssetURL, type ImageReference} from '@dfs/setup/links'
import {wp} from '@dfs/styles/size'
import {type BundledPicture, Picture, type PictureFit} from '@platform/picture'
import type {ImageStyle, StyleProp} from 'react-native'

const USUAL_SIZE = wp(20)

/** Anybody's avatar. */
export function UserImageWithFallback({
  image,
  size = USUAL_SIZE,
  style,
  resizeMode = 'cover',
  fallback = profilePicture,
}: {
  image?: ImageReference | null
  size?: number
  style?: StyleProp<ImageStyle>
  resizeMode?: PictureFit
  fallback?: BundledPicture
}) {
  const contentTypeUrl = useConfiguredUrl(ContentTypes.USER_CONTENT)
  // The caller's `style` comes last and can override both the frame and the size.
  return (
    <Picture
      source={constructImageAssetURL({contentTypeUrl, image})}
      placeholder={fallback}
      fit={resizeMode}
      style={[frame, {width: size, height: size}, style]}
    />
  )
}

/**
 * The caption in `ProfilePhoto` rounds its lower corners by the same 8, so the two radii have to
 * change together.
 */
const frame = {aspectRatio: 1, margin: 'auto', borderRadius: 8} as const
