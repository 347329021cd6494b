/*
 * Draws the small arrow of the threshold table, with a translated label for screen readers.
 */
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import Svg, {Path} from 'react-native-svg'

/** Which way a milestone has moved. */
export function Triangle({isUp}: {isUp: boolean}) {
  const i18nService = useI18nService()
  // In the 8 by 8 box the tip lies at (4, 0) when up and at (4, 8) when down.
  return (
    <Svg
      accessibilityLabel={i18nService.t(
        `squad.payoutTable.${isUp ? 'raised' : 'lowered'}`,
      )}
      width={scaledWidth(8)}
      height={scaledWidth(8)}
      viewBox="0 0 8 8"
    >
      <Path d={isUp ? 'M4 0 8 8H0z' : 'M0 0h8L4 8z'} fill={COLORS.WARNING} />
    </Svg>
  )
}
