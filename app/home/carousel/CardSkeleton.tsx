/*
 * Fills a carousel's space with a pulsing block while it loads, and swaps it for a failure notice
 * with a retry once useLongWait says that the wait is too long. Both have the given height, so the
 * page around them doesn't jump.
 */
import {useLongWait} from '@app/loading/useLongWait'
import {Colors} from '@app/theme/Colors'
import {panel} from '@app/theme/look'
import {FailedContent} from '@app/ui/FailedContent'
import {isBrowser} from '@platform/device/os'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect, useState} from 'react'
import {Animated, StyleSheet, View} from 'react-native'

const BREATH_MS = 800

/** Holds the place of a carousel whose cards are on their way. */
export function CardSkeleton({height}: {height: number}) {
  const i18n = useI18n()
  const {isTooLong, tryAgain} = useLongWait()
  if (!isTooLong) {
    return (
      <View
        accessibilityLabel={i18n.t('words.loading')}
        accessibilityRole="progressbar"
        style={[styles.place, {height}]}
      >
        <Breathing />
      </View>
    )
  }
  return (
    <View style={[panel.card, styles.place, {height}]}>
      <FailedContent onRetry={tryAgain} />
    </View>
  )
}

function Breathing() {
  // The state's initializer makes one Animated.Value that lasts through all renders; a new one
  // each time would restart the pulse.
  const [opacity] = useState(() => new Animated.Value(1))
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: BREATH_MS,
        useNativeDriver: !isBrowser,
      })
    // Each half takes BREATH_MS, so a breath lasts 1600 ms. It ends at 1, where the next begins,
    // so there is no jump.
    const breathing = Animated.loop(Animated.sequence([to(0.5), to(1)]))
    breathing.start()
    // As the effect's cleanup this ends the loop, which would otherwise run on after the block
    // gives way to the failure notice.
    return breathing.stop
  }, [opacity])
  return <Animated.View style={[styles.block, {opacity}]} />
}

const styles = StyleSheet.create({
  place: {marginBottom: 24, marginHorizontal: 20},
  block: {backgroundColor: Colors.lightGray, borderRadius: 15, flex: 1},
})
