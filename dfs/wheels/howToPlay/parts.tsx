/*
 * Supplies what the two help modals share: the lookup of the contest's wheel data, the picture of
 * the picks and a wheel for show.
 */
import pickSelection from '@dfs/assets/wheels/pickSelection.png'
import pickSelectionOstrel from '@dfs/assets/wheels/pickSelection_ostrel.png'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'
import {useSelected} from '@dfs/store'
import type {FantasyContest, WheelSegment} from '@dfs/store/records'
import {selectWheelsContestData} from '@dfs/store/selectors'
import {WheelOfFortune} from '@dfs/wheels/wheel/WheelOfFortune'
import {Picture} from '@platform/picture'
import {View} from 'react-native'
import {useSharedValue} from 'react-native-reanimated'
import {styles, WHEEL_WIDTH} from './styles'

/** Empty until the contest has been loaded. */
export const useWheelsData = (
  contestId: string,
): NonNullable<FantasyContest['wheelsData']> =>
  useSelected(selectWheelsContestData, {
    contestId,
    contestRenderType: ContestRenderTypes.wheels,
  })

/**
 * Chosen once, when the module is loaded, and not again on each render.
 */
const picture = Product.select({
  [Products.ostrel]: pickSelectionOstrel,
  default: pickSelection,
})

export const PickSelectionPicture = () => (
  <Picture source={picture} fit="contain" style={styles.picture} />
)

/**
 * Turns a value of 25 into "25x".
 */
const multiple = (value: number) => `${value}x`

/** The contest's own wheel, standing still. */
export function DemoWheel({layout}: {layout?: readonly WheelSegment[]}) {
  // Must stay above the early return: React needs the same hooks on every render, and the layout
  // can turn from missing to present between two of them.
  const activeSegment = useSharedValue(0)
  // Covers both a layout that isn't there yet and an empty one.
  if (!layout?.length) return null
  return (
    <View style={styles.wheel}>
      <WheelOfFortune
        nonInteractiveDemoWheel
        spin={0}
        segments={layout}
        winner={1}
        width={WHEEL_WIDTH}
        activeSegment={activeSegment}
        textFormatter={multiple}
      />
    </View>
  )
}
