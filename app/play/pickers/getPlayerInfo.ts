/*
 * Turns a possibly incomplete golfer into the text and picture address to show.
 */
import {AssetUtil} from '@app/ui/AssetUtil'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {GolfPlayer} from '@services/shared/records'

/** A golfer as the pickers name them; shortened to "A. Vell". */
export function getPlayerInfo({
  player,
  config,
  shortenedName = false,
}: {
  player: Partial<GolfPlayer> | undefined
  config?: CurrentConfig | null
  shortenedName?: boolean
}): {nameText: string; imagePath: string | undefined} {
  // Missing names become empty strings but the space between stays: a lone "Vell" gives " Vell",
  // and no player at all gives " ".
  const firstName = player?.firstName ?? ''
  const lastName = player?.lastName ?? ''
  // Without the check on firstName, an empty one would be shortened to "undefined.".
  const first = shortenedName && firstName ? `${firstName[0]}.` : firstName
  return {
    nameText: `${first} ${lastName}`,
    imagePath: AssetUtil.constructGeneralAssetURL({
      config,
      image: {path: player?.imagePath},
      contentType: 'media',
    }),
  }
}
