import {Boundary} from '@platform/boundary'
import isEqual from 'fast-deep-equal'
import {memo, type ReactElement, type ReactNode} from 'react'
import type {Strip} from './types'

type Props<Row, Section> = {
  strip: Strip<Row, Section>
  draw: (strip: Strip<Row, Section>) => ReactNode
}

/**
 * A row that can't be drawn leaves its place empty, and the others where they are. One that is
 * fetched again and says the same isn't drawn again.
 */
export const DrawnStrip = memo(
  (props: Props<unknown, unknown>) => (
    <Boundary subject={props.strip}>
      <Drawing {...props} />
    </Boundary>
  ),
  isEqual,
) as <Row, Section>(props: Props<Row, Section>) => ReactElement

const Drawing = <Row, Section>({strip, draw}: Props<Row, Section>) =>
  draw(strip)
