import type {ScrollViewElement} from '@platform/primitives'
import {Component, type ReactNode, type RefObject} from 'react'
import {NEAR_START} from './strips'

type Props = {
  scroller: RefObject<ScrollViewElement | null>
  /** What is drawn now, by its key. */
  drawn: ReadonlyMap<string, Element>
  strips: readonly unknown[]
  /** Of another choice nothing stays. */
  choice: string | undefined
  children: ReactNode
}

type Seen = {key: string; top: number}[]

/**
 * Keeps the rows in sight where they are when others come or go before them. Browsers do so by
 * themselves only for rows that keep their block, and on Apple's devices not at all.
 */
export class Anchored extends Component<Props> {
  private frame() {
    const node = this.props.scroller.current?.getScrollableNode()
    return node as HTMLElement | undefined
  }

  override getSnapshotBeforeUpdate(before: Props): Seen | null {
    const {drawn, strips, choice} = this.props
    if (before.strips === strips || before.choice !== choice) return null
    const frame = this.frame()
    if (!frame || frame.scrollTop < NEAR_START) return null
    const {top, bottom} = frame.getBoundingClientRect()
    const seen: Seen = []
    for (const [key, row] of drawn) {
      const place = row.getBoundingClientRect()
      if (place.bottom > top && place.top < bottom) {
        seen.push({key, top: place.top})
      }
    }
    return seen.sort((one, other) => one.top - other.top)
  }

  override componentDidUpdate(_: Props, __: unknown, seen: Seen | null): void {
    const {drawn} = this.props
    const held = seen?.find(({key}) => drawn.has(key))
    const row = held && drawn.get(held.key)
    const frame = this.frame()
    if (!row || !frame) return
    const moved = row.getBoundingClientRect().top - held.top
    // A large window shows the page magnified.
    const scale = frame.getBoundingClientRect().height / frame.offsetHeight
    if (moved) frame.scrollTop += moved / scale
  }

  override render() {
    return this.props.children
  }
}
