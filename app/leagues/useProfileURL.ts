import {useConfig} from '@app/config/useConfig'
import {publicAvatarUrl} from '@app/domain/avatars'

/** The address of a member's picture; nothing without a path. */
export const useProfileURL = (path: string | undefined) =>
  publicAvatarUrl({avatarUrl: path, config: useConfig()})
