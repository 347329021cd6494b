import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {wp} from '@dfs/styles/size'
import {appState} from '@platform/appState'
import {start} from '@platform/async/start'
import {isBrowser} from '@platform/device/os'
import {makeListeners} from '@platform/listeners/makeListeners'
import {Navigation, useNavigation} from '@platform/navigation'
import {session} from '@platform/session'
import {useEffect, useState, useSyncExternalStore} from 'react'
import {Animated, Easing, PanResponder} from 'react-native'
import {closesOnRelease, followsFinger, LIFE, lifeOf} from './banner'
import {forgetNews} from './keepNews'

const SLIDE_MS = 300
/** A screen that comes sooner comes with the banner: nobody has read it and gone on. */
const READ_MS = 2000
const useNativeDriver = !isBrowser

/** What closes the errors in sight: after a success or another error they are no longer true. */
const errors = makeListeners()

/** All in sight, the newest last: it covers the others. */
let inSight: readonly object[] = []
const changes = makeListeners()

function useIsCovered(): boolean {
  const [own] = useState(() => ({}))
  useEffect(() => {
    inSight = [...inSight, own]
    changes.tell()
    return () => {
      inSight = inSight.filter(other => other !== own)
      changes.tell()
    }
  }, [own])
  return useSyncExternalStore(
    changes.add,
    () => inSight.includes(own) && inSight.at(-1) !== own,
  )
}

/** Moves the banner in, with the finger and out again. */
export function useBanner(alert: NagAlertOptions, top: number) {
  const {type, autoDismiss, disableDismiss, disableModalDismiss, isLasting} =
    alert
  const {dismissOverlay} = useNavigation()
  const [life] = useState(() => LIFE[lifeOf({type, autoDismiss})])
  const [{shown, drag, bar, slideTo, close, panHandlers}] = useState(() =>
    makeBanner(dismissOverlay),
  )

  const [news] = useState(alert)
  useEffect(() => () => forgetNews(news), [news])

  // Its time begins once the player can read it.
  const isAway = useSyncExternalStore(
    appState.onChange,
    () => appState.current() === 'background',
  )
  const isCovered = useIsCovered() && isLasting
  const isUnread = isAway || isCovered
  useEffect(() => {
    slideTo(1).start()
    if (disableDismiss || isUnread) return
    bar.setValue(0)
    Animated.timing(bar, {
      toValue: 1,
      duration: life,
      easing: Easing.linear,
      useNativeDriver,
    }).start()
    const timer = setTimeout(close, life)
    return () => clearTimeout(timer)
  }, [slideTo, bar, life, close, disableDismiss, isUnread])

  useEffect(() => {
    if (type === 'success' || type === 'error') errors.tell()
    if (type !== 'error' || disableDismiss || isLasting) return
    return errors.add(close)
  }, [type, disableDismiss, isLasting, close])

  // On the next screen it is old news, and may cover what counts there.
  useEffect(() => {
    if (life < LIFE.long || disableDismiss || isLasting) return
    const since = performance.now()
    return Navigation.events().onDidAppear(({instance}) => {
      // Pop-ups and other banners appear as well, but nowhere in the navigation.
      const isScreen = Navigation.isOpen(instance)
      if (isScreen && performance.now() - since > READ_MS) close()
    })
  }, [life, disableDismiss, isLasting, close])

  // It is nothing for the next player.
  useEffect(() => {
    if (!isLasting) return
    return session.onChange(({now, before}) => {
      if (now?.userId !== before?.userId) close()
    })
  }, [isLasting, close])

  useEffect(() => {
    if (disableModalDismiss) return
    const events = Navigation.events()
    const removers = [
      events.onModalDismissed(close),
      events.onModalDismissalAttempted(close),
    ]
    return () => {
      for (const remove of removers) remove()
    }
  }, [close, disableModalDismiss])

  const slide = shown.interpolate({
    inputRange: [0, 1],
    outputRange: [-wp(25), top],
  })
  return {
    close,
    panHandlers: disableDismiss ? undefined : panHandlers,
    position: {transform: [{translateY: Animated.add(slide, drag.y)}]},
    /** How much of its life has passed. */
    bar: {transform: [{scaleX: bar}]},
  }
}

function makeBanner(dismissOverlay: () => Promise<unknown>) {
  const shown = new Animated.Value(0)
  const drag = new Animated.ValueXY()
  const bar = new Animated.Value(0)

  const slideTo = (toValue: number) =>
    Animated.timing(shown, {toValue, duration: SLIDE_MS, useNativeDriver})

  // Several things may close it at once, and the first takes it away.
  const close = () =>
    slideTo(0).start(() => start(dismissOverlay().catch(() => {})))

  const springBack = () =>
    Animated.spring(drag, {toValue: {x: 0, y: 0}, useNativeDriver}).start()

  const {panHandlers} = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderMove: (_, {dx, dy}) => {
      if (followsFinger(dy)) drag.setValue({x: dx, y: dy})
    },
    onPanResponderRelease: (_, {dy}) => {
      if (closesOnRelease(dy)) close()
      springBack()
    },
    onPanResponderTerminate: springBack,
  })

  return {shown, drag, bar, slideTo, close, panHandlers}
}
