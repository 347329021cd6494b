/*
 * Puts together the page on which a spin plays out. useSpinPage holds the state, and its current
 * spin feeds the payout window, the wheel and the celebration. The wheel and the window share
 * activeSegment, which links the pointer to the multiplier on show. When the wheel stops,
 * onSpinEnd reports back to the hook, whose flags bring on the payout, the celebration and the
 * drawer.
 */
import nebula from '@dfs/assets/nebula.png'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {WheelOfFortune} from '@dfs/wheels/wheel/WheelOfFortune'
import {type Options, useStatusBar} from '@platform/navigation'
import {Picture} from '@platform/picture'
import {ScrollView} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {BigWinnerCelebration} from './BigWinnerCelebration'
import {PayoutWindow} from './PayoutWindow'
import {SpinAgainDrawer} from './SpinAgainDrawer'
import {styles, WHEEL_WIDTH} from './styles'
import {type SpinPageProps, useSpinPage} from './useSpinPage'
import {useWinInSight} from './useWinInSight'

/**
 * Kept outside the component, so the wheel gets the same function on each render. A value of 6
 * reads 6x, as it does in the payout window.
 */
const multiple = (value: number) => `${value}x`

/** Plays out what the server has drawn for an entry. */
export function WheelSpin(props: SpinPageProps) {
  const {componentId, contestId, entryFee, wheelSegments} = props
  const page = useSpinPage(props)
  const {settings, current, activeSegment, isSpinFinished} = page
  const {top} = useSafeAreaInsets()
  // Takes the layouts of the page and of the win, and gives the winHeight at which the drawer's
  // layer starts.
  const sight = useWinInSight(page.showDrawer)
  useStatusBar('light')
  // Later siblings lie on top: the picture, the scrolling page, the celebration, then the drawer.
  // The box-none layers take no touches themselves, so the page beneath can still be scrolled
  // while the drawer's buttons work. The celebration resets on current.spin, so another spin
  // clears the pictures and confetti of the last one.
  return (
    <View style={styles.page}>
      <Picture source={nebula} fit="cover" style={styles.ground} />
      <ScrollView
        ref={sight.page}
        bounces={false}
        contentContainerStyle={[styles.content, {paddingTop: top}]}
        onLayout={sight.measurePage}
      >
        <PayoutWindow
          wheelSegments={wheelSegments}
          activeSegment={activeSegment}
          payout={current.potentialPayout}
          winningMultiplier={current.winningSegmentIndex}
          isSpinFinished={isSpinFinished}
          entrySelections={props.entrySelections}
          onLayoutWin={sight.measureWin}
        />
        <View style={styles.wheel}>
          <WheelOfFortune
            spin={current.spin}
            segments={wheelSegments}
            winner={current.winningSegmentIndex}
            width={WHEEL_WIDTH}
            activeSegment={activeSegment}
            textFormatter={multiple}
            duration={settings.duration}
            minWheelSpins={settings.minWheelSpins}
            easing={settings.easing}
            haptics={settings.haptics}
            hapticsVersion={settings.hapticsVersion}
            onSpinEnd={page.onSpinEnd}
          />
        </View>
      </ScrollView>
      <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
        <BigWinnerCelebration
          isWheelFinished={isSpinFinished}
          showConfetti={page.showConfetti}
          showImages={page.showImages}
          resetTrigger={current.spin}
        />
      </View>
      <View
        style={[StyleSheet.absoluteFill, {top: sight.winHeight}]}
        pointerEvents="box-none"
      >
        <SpinAgainDrawer
          showDrawer={page.showDrawer}
          isLoading={page.isLoading}
          entryFee={entryFee}
          quote={page.quote}
          contestId={contestId}
          componentId={componentId}
          spinAgain={page.spinAgain}
        />
      </View>
    </View>
  )
}

// The review pushes the page under this same constant, so the two have to stay equal.
WheelSpin.screenName = NAVIGATION_SCREENS.WHEELS.WHEEL_SPIN_PAGE
// Without a top bar the content itself has to pad for the top inset. With satisfies, the object is
// checked against Options but keeps its narrower type.
WheelSpin.options = {topBar: {visible: false}} satisfies Options
