/*
 * Draws the pages on top of each other and animates changes at the top with CSS. Each new list is
 * compared during render with the last one; a top page that has gone is drawn last as the leaving
 * page until a timer drops it. A page that slides in covers those below only once a second timer
 * has marked it settled.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View, type ViewStyle} from 'react-native'
import type {Page, PagesProps} from './page'
import {covered} from './pageStyles'
import {useFocusOnTop} from './useFocusOnTop'

/**
 * Milliseconds, for the animation and both timers alike: a shorter timer would cut the motion off.
 */
const SLIDE = 260

const wantsMotion = () =>
  !globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches

/**
 * A pile of pages in which the new one slides in and the leaving one out. What is
 * covered stays as it is but can be neither seen, pressed nor reached by key.
 */
export function Pages({pages}: PagesProps) {
  const pile = useFocusOnTop(pages)
  const [first] = useState(pages)
  const [shown, setShown] = useState(pages)
  const [leaving, setLeaving] = useState<Page>()
  const [settled, setSettled] = useState(pages.at(-1)?.key)

  const isIn = (list: readonly Page[], page?: Page) =>
    list.some(({key}) => key === page?.key)
  const slides = (page: Page | undefined, index: number) =>
    index > 0 && !isIn(first, page) && wantsMotion()

  // State set during render makes React start over before anything is shown; the stored list keeps
  // the next pass out of here.
  if (pages !== shown) {
    const top = shown.at(-1)
    setShown(pages)
    if (top && !isIn(pages, top)) {
      // From [A, B] to [A], B is drawn above A for 260 ms more. From [A] to [B], A goes at once.
      setLeaving(shown.length > 1 && wantsMotion() ? top : undefined)
    }
  }

  const top = pages.at(-1)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(top?.key), SLIDE)
    return () => clearTimeout(timer)
  }, [top?.key])
  useEffect(() => {
    if (!leaving) return
    const timer = setTimeout(() => setLeaving(undefined), SLIDE)
    return () => clearTimeout(timer)
  }, [leaving])

  const isMoving = slides(top, pages.length - 1) && settled !== top?.key
  // While B slides in over A this is 0, so A stays visible; once B has settled it is 1 and A is
  // covered. A transparent modal never counts, and -1 covers nothing.
  const ground = pages.findLastIndex(
    (page, index) =>
      page.presentation !== 'transparentModal' &&
      !(isMoving && index === pages.length - 1),
  )

  // One list, so that a leaving page stays the same to the last.
  return (
    <View ref={pile} style={styles.pile}>
      {(leaving ? [...pages, leaving] : pages).map((page, index) => (
        <View
          key={page.key}
          {...(index < ground && covered)}
          aria-hidden={page === leaving}
          style={[
            styles.page,
            page === leaving
              ? slide(page, 'out')
              : slides(page, index) && slide(page, 'in'),
            page !== top && styles.untouchable,
          ]}
        >
          {page.content}
        </View>
      ))}
    </View>
  )
}

function slide(page: Page, way: 'in' | 'out') {
  const axis = page.presentation === 'push' ? 'X' : 'Y'
  return motions[`${way}${axis}`]
}

const away = (axis: 'X' | 'Y') => ({transform: `translate${axis}(100%)`})
const here = {transform: 'none'}

const motion = (from: object, to: object) =>
  ({
    animationKeyframes: [{from, to}],
    animationDuration: `${SLIDE}ms`,
    animationTimingFunction: 'cubic-bezier(0.2, 0.8, 0.3, 1)',
    animationFillMode: 'both',
  }) as ViewStyle

// Created once: the browser starts an animation anew when its name changes.
const motions = StyleSheet.create({
  inX: motion(away('X'), here),
  inY: motion(away('Y'), here),
  outX: motion(here, away('X')),
  outY: motion(here, away('Y')),
})

const styles = StyleSheet.create({
  pile: {flex: 1, overflow: 'hidden'},
  page: {...StyleSheet.absoluteFill, overflow: 'hidden'},
  untouchable: {pointerEvents: 'none'},
})
