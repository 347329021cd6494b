/*
 * Shows a golfer's picture cut to a circle, with a placeholder image handed along.
 */
import {useConfig} from '@app/config/useConfig'
import {Colors} from '@app/theme/Colors'
import {AssetUtil} from '@app/ui/AssetUtil'
import {PeltoFastImage} from '@app/ui/PeltoFastImage'
import type {GolfPlayer} from '@services/shared/records'

/** In a circle. */
export function GolferPicture({
  player,
  size,
}: {
  player: GolfPlayer | undefined
  size: number
}) {
  const config = useConfig()
  // Half the size as radius makes the square a circle: 24 for a size of 48. The player may be
  // undefined, and is passed on as such.
  return (
    <PeltoFastImage
      url={AssetUtil.constructPlayerImageURL({config, player})}
      placeholder={AssetUtil.placeholderPgaAvatar()}
      style={{
        backgroundColor: Colors.white,
        borderRadius: size / 2,
        height: size,
        width: size,
      }}
    />
  )
}
