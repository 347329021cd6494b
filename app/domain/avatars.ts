import type {CurrentConfig} from '@services/shared/RemoteConfig'

/** A record holds only a picture's path. */
export function publicAvatarUrl({
  avatarUrl,
  config,
}: {
  avatarUrl: string | undefined
  config: CurrentConfig | null | undefined
}): string | undefined {
  const base = config?.defaults?.urls?.userContent
  return base && avatarUrl ? base + avatarUrl : undefined
}
