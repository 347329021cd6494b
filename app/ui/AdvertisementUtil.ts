import type {SponsorPlacement} from '@app/domain/sponsors'

type Ad = SponsorPlacement | undefined

const getFirstAssetPath = (ad: Ad): string | undefined =>
  ad?.data?.assets?.[0]?.path

export const AdvertisementUtil = {
  getFirstAssetPath,

  /** Whether two placements show the same picture; both may show none. */
  compareAdvertisementsPaths: (a: Ad, b: Ad): boolean =>
    getFirstAssetPath(a) === getFirstAssetPath(b),
}
