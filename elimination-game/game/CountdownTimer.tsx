/*
 * Shows the remaining time above the game and plays the countdown's sounds. The milliseconds from
 * the hook are cut to whole seconds once, and that number chooses the clock, its colour and the
 * moment of the last sound.
 */
import {isIOS} from '@platform/device/os'
import {useEffect, useEffectEvent} from 'react'
import {StyleSheet, View} from 'react-native'
import {useGetConfig} from '../config/useGetConfig'
import {formatCountdownTimer} from '../formats/formatters'
import {AnimatedGlare} from '../motion/AnimatedGlare'
import {soundService} from '../sounds/soundService'
import {gameSelector} from '../store/selectors'
import {useStoreSelector} from '../store/store'
import {Colors} from '../theme/colors'
import {hp, wpPixels} from '../theme/sizes'
import {Clock, LargeClock} from './Clock'
import {useGetCountdownTime} from './useGetCountdownTime'

const MINUTE = 60
const FULL_SOUND_AT = 5
const START_SOUND_DELAY = 1500

/** Floats over the screen while picks are open or the host is awaited. */
export function CountdownTimer() {
  const {timer, shouldShowClock} = useGetCountdownTime()
  const {sequenceAnimationStart} = useGetConfig()
  // Rounded down, so 60,000 ms still show the large clock as "1:00" and 59,999 ms the small one as
  // ":59".
  const time = Math.floor(timer / 1000)
  useCountdownSounds(time)

  // The same limit is passed to `Clock`, so the colour changes on the second in which the beating
  // begins.
  const isLast =
    sequenceAnimationStart !== undefined && time <= sequenceAnimationStart
  return (
    <View pointerEvents="none" style={styles.container}>
      <View style={styles.holder}>
        <AnimatedGlare
          delay={1500}
          rotation={115}
          position={{top: -15, right: -10}}
        />
        {shouldShowClock &&
          (time >= MINUTE ? (
            <LargeClock
              time={formatCountdownTimer(time)}
              width={wpPixels(160)}
            />
          ) : (
            <Clock
              time={time}
              width={wpPixels(124)}
              sequenceTimer={sequenceAnimationStart}
              color={isLast ? Colors.CLOCK_TEXT_COLOR : Colors.WHITE}
            />
          ))}
      </View>
    </View>
  )
}

function useCountdownSounds(time: number): void {
  const {timerSoundDelay = START_SOUND_DELAY} = useGetConfig()
  const {isMuted, isInWaitingRoom} = useStoreSelector(gameSelector)

  // It sounds even when the countdown has gone by then.
  const announce = useEffectEvent(() => {
    if (isMuted || isInWaitingRoom) return
    setTimeout(() => soundService.playSound('countdownStart'), timerSoundDelay)
  })
  // Runs once per mount, with the mute and waiting-room state of that moment; later changes do not
  // call off the delayed sound.
  useEffect(() => announce(), [])

  useEffect(() => {
    // The exact comparison needs whole seconds. As the effect depends on `time`, further ticks
    // within the same second do not play the sound again.
    if (time === FULL_SOUND_AT && !isMuted) {
      soundService.playSound('countdownFull')
    }
  }, [time, isMuted])
}

/**
 * `container` has no height of its own, since its child is positioned absolutely; `holder` is
 * lifted from the bottom edge by a share of the screen.
 */
const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    zIndex: 15,
    elevation: 15,
  },
  holder: {position: 'absolute', bottom: hp(isIOS ? 33.5 : 35.5)},
})
