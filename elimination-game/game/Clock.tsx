/*
 * Draws the countdown as a framed panel in two sizes. `Clock` takes seconds, formats them itself
 * and can beat; `LargeClock` takes finished text and shrinks it to fit. Both put their text into
 * `ClockFace`, whose coordinates are box units scaled to the width asked for, so text positions
 * and panel sizes have to be changed together.
 */
import {isBrowser} from '@platform/device/os'
import {type ReactNode, useEffect, useId, useState} from 'react'
import {Animated} from 'react-native'
import Svg, {
  Defs,
  LinearGradient,
  RadialGradient,
  Rect,
  Stop,
  Text,
} from 'react-native-svg'
import {formatCountdownTimer} from '../formats/formatters'
import {Presence} from '../motion/Presence'
import {Colors} from '../theme/colors'
import {DRAWN_FONT, fittingSize} from '../theme/fonts'

const HEIGHT = 108
const SMALL = {boxWidth: 124, panelWidth: 84}
const LARGE = {boxWidth: 160, panelWidth: 114.24}
const PANEL = {height: 68, frame: 8}
/**
 * Growing and shrinking take 500 ms each, so one beat fills the second until `time` changes again.
 */
const BEAT = {size: 1.3, half: 500}
const FONT_SIZE = 50

/** For less than a minute. It beats in the last seconds. */
export function Clock({
  time,
  width,
  color,
  sequenceTimer,
}: {
  /** In whole seconds. */
  time: number
  width: number
  color: string
  /** Seconds left from which it beats. */
  sequenceTimer: number | undefined
}) {
  // Remembers that time was ever left. A clock mounted at 0 shows nothing, while one that has run
  // down stays and reads ":00".
  const [hasStarted, setHasStarted] = useState(time > 0)
  // Set while rendering, so the face appears without an empty frame first; the check on
  // `hasStarted` keeps this from repeating endlessly.
  if (time > 0 && !hasStarted) setHasStarted(true)
  const [size] = useState(() => new Animated.Value(1))

  useEffect(() => {
    // With a `sequenceTimer` of 10 the clock rests at 11, beats on each second from 10 to 1, and
    // is put back to its normal size at 0. Without a `sequenceTimer` it never beats.
    if (sequenceTimer === undefined || time <= 0 || time > sequenceTimer) {
      size.setValue(1)
      return
    }
    const to = (toValue: number) =>
      Animated.timing(size, {
        toValue,
        duration: BEAT.half,
        useNativeDriver: !isBrowser,
      })
    Animated.sequence([to(BEAT.size), to(1)]).start()
  }, [size, time, sequenceTimer])

  // The text starts at a fixed x instead of being centred, so the colon keeps its place while
  // digits of different widths follow.
  return (
    <Presence enter="left" exit="right">
      {hasStarted && (
        <Animated.View style={{transform: [{scale: size}]}}>
          <ClockFace {...SMALL} width={width}>
            <Text
              x={31}
              y={69}
              fontFamily={DRAWN_FONT}
              fontSize={FONT_SIZE}
              fill={color}
            >
              {formatCountdownTimer(time)}
            </Text>
          </ClockFace>
        </Animated.View>
      )}
    </Presence>
  )
}

/** For a minute and more. */
export function LargeClock({time, width}: {time: string; width: number}) {
  // Centred and fitted to the panel, because the text grows from "1:00" to forms such as
  // "1:02:05".
  return (
    <Presence enter="fade">
      <ClockFace {...LARGE} width={width}>
        <Text
          x={LARGE.boxWidth / 2}
          y={69}
          textAnchor="middle"
          fontFamily={DRAWN_FONT}
          fontSize={fittingSize(time, FONT_SIZE, LARGE.panelWidth)}
          fill={Colors.WHITE}
        >
          {time}
        </Text>
      </ClockFace>
    </Presence>
  )
}

function ClockFace({
  boxWidth,
  panelWidth,
  width,
  children,
}: typeof SMALL & {width: number; children: ReactNode}) {
  const id = useId()
  // The panel is centred in the box. For the small clock both margins are 20, so the frame, 8
  // wider on each side, starts at 12 and measures 100 by 84.
  const left = (boxWidth - panelWidth) / 2
  const {frame, height} = PANEL
  const top = (HEIGHT - height) / 2
  // The frame is a larger rectangle behind the panel, not a stroke, so the order matters: frame,
  // panel, then the text. Its corner radius grows by the frame's width to keep the curves
  // parallel.
  return (
    <Svg
      width={width}
      height={(width * HEIGHT) / boxWidth}
      viewBox={`0 0 ${boxWidth} ${HEIGHT}`}
    >
      <Defs>
        <RadialGradient id={`${id}frame`}>
          <Stop offset={0} stopColor="#7F74FF" />
          <Stop offset={1} stopColor="#D005FF" stopOpacity={0.7} />
        </RadialGradient>
        <LinearGradient id={`${id}panel`} x1="1" y1="1" x2="0" y2="0">
          <Stop offset={0.47} stopColor={Colors.GAME_CARD_START} />
          <Stop offset={1} stopColor={Colors.GAME_CARD_END} />
        </LinearGradient>
      </Defs>
      <Rect
        x={left - frame}
        y={top - frame}
        width={panelWidth + 2 * frame}
        height={height + 2 * frame}
        rx={8 + frame}
        fill={`url(#${id}frame)`}
      />
      <Rect
        x={left}
        y={top}
        width={panelWidth}
        height={height}
        rx={8}
        fill={`url(#${id}panel)`}
      />
      {children}
    </Svg>
  )
}
