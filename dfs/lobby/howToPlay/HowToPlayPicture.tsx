/*
 * Draws one how-to-play picture at the full width and height of its parent, so the parent has to
 * have a size.
 */
import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import {ImageType} from '@dfs/enums/interface'
import type {ImageDescriptor} from '@dfs/store/records'
import type {BundledPicture} from '@platform/picture'

export const HowToPlayPicture = ({
  image,
  fallback,
}: {
  /**
   * Without a descriptor, path and source go on as undefined, with the fallback beside them.
   */
  image?: ImageDescriptor
  fallback?: BundledPicture
}) => (
  <ImageWrapper
    path={image?.path}
    source={image?.source}
    type={ImageType.image}
    width="100%"
    height="100%"
    fallback={fallback}
  />
)
