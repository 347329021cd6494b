/*
 * Calls the icon functions directly, as plain functions, and inspects the elements they return;
 * nothing is rendered. A small reader reduces each element to its size, view box and two fills,
 * and the tables compare these with what a given colour or width should yield. The last test looks
 * at the raw props of a path as well.
 */
import {Flipper, WheelIcon} from './game'
import {History as TabHistory} from './historyTab'
import {AngleDown, CloseIcon, EditIcon, PlusIcon} from './interface'
import {History, Landmark} from './menu'
import {InfoIcon, WarningIcon} from './messages'
import {Correct} from './results'

/**
 * The colour may be absent, null or empty, since the icons treat the three differently.
 */
type Draw = (props: {
  width: number
  color?: string | null
}) => React.ReactElement

const look = (drawing: React.ReactElement) => {
  const {width, height, fill, viewBox, children} =
    drawing.props as React.SVGProps<SVGSVGElement>
  // React keeps a lone child as it is and several as an array; flattening covers both, and the
  // lowest layer comes first.
  const path = [children].flat()[0] as React.ReactElement<{fill?: string}>
  return {width, height, viewBox, root: fill, path: path.props.fill}
}

test.each<[string, Draw, string | null | undefined, object]>([
  ['a fallback', CloseIcon, undefined, {root: 'none', path: '#171A1D'}],
  ['a fallback for null', CloseIcon, null, {path: '#171A1D'}],
  ['an empty text as it is', CloseIcon, '', {path: ''}],
  ['a fallback for an empty text', Correct, '', {path: '#00C11D'}],
  ['one in the tab’s clock too', TabHistory, '', {path: '#171A1D'}],
  [
    'nothing without a colour',
    History,
    undefined,
    {root: 'none', path: undefined},
  ],
  ['its colour on the root', PlusIcon, 'red', {root: 'red', path: undefined}],
  ['its colour on both', EditIcon, 'red', {root: 'red', path: 'red'}],
  [
    'its path alone under a bare root',
    AngleDown,
    'red',
    {root: undefined, path: 'red'},
  ],
  ['null where only absence counts', Flipper, null, {path: undefined}],
])('a glyph paints %s', (_, draw, color, paints) => {
  // Only the keys a row names are compared, so the row for null says nothing of the root.
  expect(look(draw({width: 18, color}))).toMatchObject(paints)
})

test.each<[Draw, number, number]>([
  [AngleDown, 18, 10],
  [Landmark, 25, 22],
  [WarningIcon, 16, 14.666666666666666],
  [WheelIcon, 20, 20],
])('a drawing keeps its proportions', (draw, width, height) => {
  // The height is width × box height / box width: the warning's box of 24 by 22 gives 16 × 22 / 24
  // = 14.67.
  expect(look(draw({width}))).toMatchObject({width, height})
})

test('a page can write a glyph as markup from its plain tree', () => {
  const drawing = InfoIcon({width: 22, color: '#1B4966'})
  const [path] = [drawing.props.children].flat() as React.ReactElement[]
  // An even-odd rule or any other extra prop on the path would fail here.
  expect(Object.keys(path?.props as object).sort()).toEqual(['d', 'fill'])
  expect(look(drawing)).toMatchObject({viewBox: '0 0 24 24', root: 'none'})
})
