import pgaDefault from '@assets/images/pgaDefault.png'
import type {ConfigUrl, CurrentConfig} from '@services/shared/RemoteConfig'

type Config = CurrentConfig | null | undefined
type Picture = {path?: string; status?: string} | undefined
type Golfer = {_id?: string} | undefined

/** Records hold a path only, with its own leading slash. */
function join(
  config: Config,
  base: ConfigUrl | undefined,
  path: string | undefined,
): string | undefined {
  const address = base && config?.defaults?.urls?.[base]
  return address && path ? address + path : undefined
}

/** Addresses of pictures; without one, the caller shows its own placeholder. */
export const AssetUtil = {
  constructImageAssetURL: ({
    config,
    image,
  }: {
    config: Config
    image: Picture
  }) =>
    image?.status === 'hidden'
      ? undefined
      : join(config, 'userContent', image?.path),

  constructGeneralAssetURL: ({
    config,
    image,
    contentType,
  }: {
    config: Config
    image: Picture
    contentType: 'userContent' | 'media' | undefined
  }) => join(config, contentType, image?.path),

  constructPlayerImageURL: ({
    config,
    player,
  }: {
    config: Config
    player: Golfer
  }) => join(config, 'playerImages', player?._id && `/${player._id}.png`),

  /** Of pictures that an administrator has uploaded. */
  constructPlayerImageURLFromAdmin: ({
    config,
    image,
  }: {
    config: Config
    image: Picture
  }) => join(config, 'newAssets', image?.path),

  placeholderPgaAvatar: () => pgaDefault,
}
