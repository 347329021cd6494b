/*
 * A slider that turns touches into stakes. The touch position becomes a fraction of the thumb's
 * travel, stakeAt makes a stake of it, and the parent hands that back as a prop, which places the
 * thumb. Only the measured width and the start of the drag are kept here.
 */
import {formatCents} from '@app/domain/money'
import {Colors} from '@app/theme/Colors'
import {stepwise} from '@platform/primitives/stepwise'
import {magnification} from '@platform/screen'
import {useI18n} from '@services/i18n/useI18n'
import {useState} from 'react'
import {type GestureResponderEvent, StyleSheet, View} from 'react-native'
import {lessStake, moreStake, stakeAt, type WagerRanges} from './stakes'

const THUMB = 24

type StakeTrackProps = {
  stake: number
  range: WagerRanges
  disabled: boolean
  onChange: (stake: number) => void
}

/** Set the stake by dragging, or with a tap anywhere on the track. */
export function StakeTrack({
  stake,
  range,
  disabled,
  onChange,
}: StakeTrackProps) {
  const i18n = useI18n()
  const [width, setWidth] = useState(0)
  // Moves are measured on the page from this point: grabbed at 50 in the track and 80 on the page,
  // a finger at 110 is at 50 + 110 - 80 = 80 in the track.
  const [start, setStart] = useState({inTrack: 0, onPage: 0})
  const {min, max} = range
  const isFixed = disabled || max <= min
  // From 100 to 500, a stake of 200 gives 0.25. A range without room gives 1, a full track, and
  // avoids dividing by zero.
  const share = max > min ? (stake - min) / (max - min) : 1

  const moveTo = (x: number) => {
    // Half a thumb is taken off so that the thumb's centre lands under the finger. At
    // magnification 1 and width 224, x = 112 gives 100 / 200 = 0.5. Near the ends the fraction can
    // leave 0 to 1: x = 0 gives -0.06. The minimum of 1 covers the time before layout, when the
    // width is 0.
    const left = x / magnification() - THUMB / 2
    onChange(stakeAt(left / Math.max(1, width - THUMB), range))
  }

  const grab = ({nativeEvent}: GestureResponderEvent) => {
    const {locationX, pageX} = nativeEvent
    setStart({inTrack: locationX, onPage: pageX})
    moveTo(locationX)
    // Alone holds back the list around it on Android, whose scrolling asks nobody.
    return true
  }

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={i18n.t('pickSelection.wager')}
      aria-disabled={isFixed}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={stake}
      aria-valuetext={formatCents(stake)}
      {...stepwise(
        way =>
          !isFixed &&
          onChange((way === 'more' ? moreStake : lessStake)(stake, range)),
      )}
      style={styles.reach}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => !isFixed}
      // The list must not take a drag for its own.
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={({nativeEvent}) =>
        moveTo(start.inTrack + nativeEvent.pageX - start.onPage)
      }
    >
      <View style={styles.track} />
      <View
        style={[
          styles.filled,
          isFixed && styles.fixed,
          {width: THUMB / 2 + share * Math.max(0, width - THUMB)},
        ]}
      />
      <View
        style={[
          styles.thumb,
          isFixed && styles.fixed,
          {left: share * Math.max(0, width - THUMB)},
        ]}
      />
    </View>
  )
}

const bar = {borderRadius: 3, height: 6, position: 'absolute'} as const

/**
 * The inner views take no touches, so locationX is measured from the outer view, as moveTo needs.
 */
const styles = StyleSheet.create({
  reach: {flex: 1, height: 44, justifyContent: 'center'},
  track: {
    ...bar,
    backgroundColor: Colors.borderGray,
    left: 0,
    pointerEvents: 'none',
    right: 0,
  },
  filled: {
    ...bar,
    backgroundColor: Colors.darkBlue,
    left: 0,
    pointerEvents: 'none',
  },
  thumb: {
    backgroundColor: Colors.darkBlue,
    borderRadius: THUMB / 2,
    height: THUMB,
    pointerEvents: 'none',
    position: 'absolute',
    width: THUMB,
  },
  fixed: {backgroundColor: Colors.disabledSliderButton},
})
