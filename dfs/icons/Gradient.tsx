import {Defs, LinearGradient, Stop, type StopProps} from 'react-native-svg'

type Point = readonly [x: number, y: number]

/** Colours that run from one point of the drawing to another. */
export const Gradient = ({
  id,
  from,
  to,
  stops,
}: {
  id: string
  from: Point
  to: Point
  stops: readonly StopProps[]
}) => (
  <Defs>
    <LinearGradient
      id={id}
      x1={from[0]}
      y1={from[1]}
      x2={to[0]}
      y2={to[1]}
      gradientUnits="userSpaceOnUse"
    >
      {stops.map((stop, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: stops keep their places
        <Stop key={index} {...stop} />
      ))}
    </LinearGradient>
  </Defs>
)
