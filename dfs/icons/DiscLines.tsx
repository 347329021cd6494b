import {COLORS} from '@dfs/styles/colors'
import {useId} from 'react'
import {Circle, ClipPath, Defs, G, Path} from 'react-native-svg'

const EVEN_ODD = {fillRule: 'evenodd', clipRule: 'evenodd'} as const

/** Lines across a disc. Where they run on over a dark page, they need a light colour. */
export function DiscLines({
  d,
  disc,
  color = COLORS.ICON_STROKE,
  pageColor = color,
}: {
  d: string
  disc: {cx: number; cy: number; r: number}
  color?: string
  pageColor?: string
}) {
  const id = useId()
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Circle {...disc} />
        </ClipPath>
      </Defs>
      <Path d={d} fill={pageColor} {...EVEN_ODD} />
      <G clipPath={`url(#${id})`}>
        <Path d={d} fill={color} {...EVEN_ODD} />
      </G>
    </>
  )
}
