import {GAEvents} from '@dfs/enums/analytics'
import {useGoogleAnalyticsService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {type HapticKind, pulse} from '@platform/haptics'
import {useEffectEvent, useLayoutEffect, useRef, useState} from 'react'
import {
  cancelAnimation,
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {type Arc, sliceAt, spinEnd, stopAngle} from './geometry'
import {easingFunctions, type SpinEasing} from './settings'

export type SpinOptions = {
  /** Index of the segment on which the wheel stops. */
  winner: number
  /** Written by the wheel: the segment under the pointer. */
  activeSegment: SharedValue<number>
  /** Each change to another number than 0 starts a spin. */
  spin?: number
  onSpinEnd?: (activeSegment: number) => void
  /** In milliseconds. */
  duration?: number
  /** Full turns before the stop. */
  minWheelSpins?: number
  easing?: SpinEasing
  /** A tick for each segment that passes the pointer. */
  haptics?: boolean
  hapticsVersion?: HapticKind
  /** In the middle of the segment, not just anywhere on it. */
  centerEndingState?: boolean
  resetBetweenSpins?: boolean
}

const anyTurns = () => 6 + Math.floor(Math.random() * 4)

/** Turns the wheel on the animation's thread; this one hears of ticks and ends only. */
export function useWheelSpin(
  arcs: readonly Arc[],
  {
    winner,
    activeSegment,
    spin = 0,
    onSpinEnd,
    duration = 8000,
    minWheelSpins,
    easing = easingFunctions[0].easing,
    haptics = false,
    hapticsVersion = 'impactLight',
    centerEndingState: isCentred = false,
    resetBetweenSpins = false,
  }: SpinOptions,
) {
  const analytics = useGoogleAnalyticsService()
  const angle = useSharedValue(0)
  const [isFinished, setIsFinished] = useState(false)

  // Drawn by lot, so it is kept for as long as the winner is the same.
  const aimAt = () => ({
    winner,
    isCentred,
    stop: stopAngle(arcs, winner, {isCentred}),
  })
  const [aim, setAim] = useState(aimAt)
  if (aim.winner !== winner || aim.isCentred !== isCentred) setAim(aimAt)

  /** Of the spin under way: what an older one or a wheel that has gone still tells is late. */
  const run = useRef(0)
  const end = () => {
    run.current += 1
    activeSegment.set(winner)
    setIsFinished(true)
    onSpinEnd?.(winner)
  }
  const finish = useEffectEvent((ended: number) => {
    if (ended === run.current) end()
  })

  const turn = useEffectEvent(() => {
    run.current += 1
    const own = run.current
    const tell = () => finish(own)
    setIsFinished(false)
    if (resetBetweenSpins) angle.set(0)
    const from = resetBetweenSpins ? 0 : angle.get()
    const turns = Math.max(1, Math.round(minWheelSpins ?? anyTurns()))
    angle.set(
      withTiming(spinEnd(from, aim.stop, turns), {duration, easing}, () => {
        'worklet'
        scheduleOnRN(tell)
      }),
    )
  })
  // Before it is drawn: the wheel at rest would light up the new winner.
  useLayoutEffect(() => {
    if (spin) turn()
    return () => {
      run.current += 1
      cancelAnimation(angle)
    }
  }, [spin, angle])

  useAnimatedReaction(
    () => sliceAt(arcs, angle.get()),
    index => {
      if (index === undefined || index === activeSegment.get()) return
      activeSegment.set(index)
      if (haptics) scheduleOnRN(pulse, hapticsVersion)
    },
  )

  const skip = () => {
    end()
    cancelAnimation(angle)
    angle.set(aim.stop)
    start(analytics.logEvent(GAEvents.WHEELS_SKIP_ANIMATION))
  }

  return {angle, isFinished, skip}
}
