import {settings} from '@platform/settings'

/**
 * Whether a launch link steers an internal build to another configuration. Anybody
 * can send such a link, so a store build knows none.
 */
export function isSteerableBuild(
  url: {protocol?: string | null; hostname?: string | null},
  prefix: string,
): boolean {
  if (settings.isStoreBuild) return false
  const start = `${url.protocol ?? ''}//${url.hostname ?? ''}`
  return start.toLowerCase() === prefix.toLowerCase()
}

/** Values stay as they are written; the last of one name wins. */
export function getURLSearchParams(
  url: string,
): Record<string, string | undefined> {
  const query = url.split('?')[1]
  if (!query) return {}
  return Object.fromEntries(
    query.split('&').map(piece => {
      const [name = '', value] = piece.split('=')
      return [name, value]
    }),
  )
}

/** The link without its query. */
export function getURLPathname(url: string): string {
  return url.split('?')[0] ?? ''
}

export {getURLPathname as getURLorigin}

export type ImageReference = {path?: string; status?: string}

export function constructImageAssetURL({
  contentTypeUrl,
  image,
}: {
  contentTypeUrl: string | undefined
  image: ImageReference | null | undefined
}): string | null {
  if (!contentTypeUrl || !image?.path || image.status === 'hidden') return null
  return contentTypeUrl + image.path
}
