import {start} from '@platform/async/start'
import {
  createContext,
  type ReactNode,
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useId,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react'
import {isInSight} from './appearances'
import {events} from './events'
import {
  barsInSight,
  display,
  dropWayBack,
  isRootCovered,
  Navigation,
  setWayBack,
} from './navigator'
import type {ComponentLayout, Options} from './types'

type Place = {
  componentId: string
  /** Missing only outside the navigator, as in a test. */
  instance?: string
}

const PlaceContext = createContext<Place>({componentId: ''})

/** Tells everything inside which registered component it stands in. */
export function NavigationProvider({
  componentId,
  instance,
  children,
}: Place & {children: ReactNode}) {
  const around = useContext(PlaceContext)
  const known =
    instance ??
    (around.componentId === componentId ? around.instance : undefined)
  const place = useMemo(
    () => ({componentId, instance: known}),
    [componentId, known],
  )
  return <PlaceContext value={place}>{children}</PlaceContext>
}

export function useComponentId(): string {
  return useContext(PlaceContext).componentId
}

/** The acts that start from one component, given by its id. */
export function navigationFor(id: string) {
  return {
    push: (component: ComponentLayout) => Navigation.push(id, component),
    pop: () => Navigation.pop(id),
    popToRoot: () => Navigation.popToRoot(id),
    mergeOptions: (options: Options) => Navigation.mergeOptions(id, options),
    dismissModal: () => Navigation.dismissModal(id),
    dismissOverlay: () => Navigation.dismissOverlay(id),
  }
}

/** The same for the component that this hook is used in. */
export function useNavigation() {
  const {componentId, instance} = useContext(PlaceContext)
  return useMemo(
    () => ({componentId, ...navigationFor(instance ?? componentId)}),
    [componentId, instance],
  )
}

/** Lets a listener change without being registered anew. */
function useNewest<T>(value: T): RefObject<T> {
  const newest = useRef(value)
  useEffect(() => {
    newest.current = value
  })
  return newest
}

type OwnEvent = {componentId: string; instance: string}

/** Hears only what happens to the component that the hook is used in. */
function useOwnEvent<Event extends OwnEvent>(
  on: (listener: (event: Event) => void) => () => void,
  listener: (event: Event) => void,
): void {
  const {componentId, instance} = useContext(PlaceContext)
  const newest = useNewest(listener)
  useEffect(
    () =>
      on(event => {
        const isMine = instance
          ? event.instance === instance
          : event.componentId === componentId
        if (isMine) newest.current(event)
      }),
    [on, componentId, instance, newest],
  )
}

/** Each time that the screen around comes into view, the first time included. */
export function useDidAppear(listener: () => void): void {
  useOwnEvent(events.onDidAppear, listener)
}

/** When another page, tab or modal covers the screen around. */
export function useDidDisappear(listener: () => void): void {
  useOwnEvent(events.onDidDisappear, listener)
}

/** Buttons of the screen's own top bar, the back button too when it has an id. */
export function useButtonPressed(listener: (buttonId: string) => void): void {
  useOwnEvent(events.onButtonPressed, ({buttonId}) => listener(buttonId))
}

/** When the modal around goes, in whatever way. */
export function useModalDismissed(listener: () => void): void {
  const {instance} = useContext(PlaceContext)
  const newest = useNewest(listener)
  useEffect(
    () =>
      events.onModalDismissed(({instances}) => {
        if (instance && instances.includes(instance)) newest.current()
      }),
    [instance, newest],
  )
}

/**
 * When the page or modal around goes, once: what its player began there may not go on alone.
 * A browser draws it for a moment longer.
 */
export function useLeaving(listener: () => void): void {
  const {instance} = useContext(PlaceContext)
  const newest = useNewest(listener)
  useEffect(() => {
    let isThere = true
    const leave = () => {
      const isFirst = isThere
      isThere = false
      if (isFirst) newest.current()
    }
    const stopWatching = display.watch(() => {
      if (instance && !Navigation.isOpen(instance)) leave()
    })
    return () => {
      stopWatching()
      leave()
    }
  }, [instance, newest])
}

export function useHasLeft(): () => boolean {
  const hasLeft = useRef(false)
  useLeaving(() => {
    hasLeft.current = true
  })
  return useCallback(() => hasLeft.current, [])
}

/**
 * For what is open inside a screen: the phone's back key, the browser's back button and
 * Escape leave it before the screen itself, the newest first. Does nothing without an action.
 */
export function useWayBack(
  goBack: (() => unknown) | undefined,
  /** How often it can be gone. */
  steps = 1,
): void {
  const {instance} = useContext(PlaceContext)
  const id = useId()
  const newest = useNewest(goBack)
  const isOpen = !!goBack
  useEffect(() => {
    if (!instance || !isOpen) return
    setWayBack({
      id,
      screen: instance,
      steps,
      goBack: () => newest.current?.(),
    })
  }, [id, instance, isOpen, steps, newest])
  // Apart: with other steps it keeps its place among the others.
  useEffect(() => (isOpen ? () => dropWayBack(id) : undefined), [id, isOpen])
}

/** For the root's screen: whether a section of its own hides it all. */
export function useIsCovered(): boolean {
  return useSyncExternalStore(display.watch, isRootCovered)
}

/** For a screen without a top bar, which only itself knows its colour. */
export function useStatusBar(style: 'light' | 'dark'): void {
  const {mergeOptions} = useNavigation()
  useEffect(() => {
    start(mergeOptions({statusBar: {style}}))
  }, [mergeOptions, style])
}

/** For a screen's own bar, so that notices stand below it. */
export function useOwnBar(height: number): void {
  const {mergeOptions} = useNavigation()
  useEffect(() => {
    start(mergeOptions({ownBar: {height}}))
  }, [mergeOptions, height])
}

export const useBarsInSight = (): number =>
  useSyncExternalStore(display.watch, barsInSight)

export function useIsInSight(): boolean {
  const {instance} = useContext(PlaceContext)
  const [isSeen, setIsSeen] = useState(!!instance && isInSight(instance))
  useDidAppear(() => setIsSeen(true))
  useDidDisappear(() => setIsSeen(false))
  return isSeen
}
