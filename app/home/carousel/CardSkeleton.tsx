import {Colors} from '@app/theme/Colors'
import {panel} from '@app/theme/look'
import {FailedContent} from '@app/ui/FailedContent'
import {isBrowser} from '@platform/device/os'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect, useState} from 'react'
import {Animated, StyleSheet, View} from 'react-native'

/** After which the player is told that something is wrong. */
const PATIENCE_MS = 12_000
const BREATH_MS = 800

/** Holds the place of a carousel whose cards are on their way. */
export function CardSkeleton({
  height,
  onRetry,
}: {
  height: number
  onRetry: () => void
}) {
  const i18n = useI18n()
  const [attempt, setAttempt] = useState(0)
  const [failedAttempt, setFailedAttempt] = useState(-1)
  useEffect(() => {
    const timer = setTimeout(setFailedAttempt, PATIENCE_MS, attempt)
    return () => clearTimeout(timer)
  }, [attempt])

  if (failedAttempt < attempt) {
    return (
      <View
        accessibilityLabel={i18n.t('words.loading')}
        style={[styles.place, {height}]}
      >
        <Breathing />
      </View>
    )
  }
  return (
    <View style={[panel.card, styles.place, {height}]}>
      <FailedContent
        onRetry={() => {
          setAttempt(attempt + 1)
          onRetry()
        }}
      />
    </View>
  )
}

function Breathing() {
  const [opacity] = useState(() => new Animated.Value(1))
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: BREATH_MS,
        useNativeDriver: !isBrowser,
      })
    const breathing = Animated.loop(Animated.sequence([to(0.5), to(1)]))
    breathing.start()
    return breathing.stop
  }, [opacity])
  return <Animated.View style={[styles.block, {opacity}]} />
}

const styles = StyleSheet.create({
  place: {marginBottom: 24, marginHorizontal: 20},
  block: {backgroundColor: Colors.lightGray, borderRadius: 15, flex: 1},
})
