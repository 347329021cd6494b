/*
 * Drives the navigator mostly through a rendered Root and checks what is drawn, which events reach
 * the native screens and what the pure option helpers answer. Small registered screens serve as
 * probes: they record their draws and mounts or show what a hook returns. The navigator keeps its
 * tree in module state that outlives a rendered Root, so each test begins by setting the root
 * anew, and tests that open an overlay dismiss it before they end.
 */
import {device} from '@platform/device'
import {Text} from '@platform/primitives'
import {splash} from '@platform/splash'
import {
  act,
  fireEvent,
  render,
  screen,
  within,
} from '@testing-library/react-native'
import {useEffect, useReducer} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {ScreenStackItem} from 'react-native-screens'
import type {ReactTestInstance} from 'react-test-renderer'
import {type ComponentLayout, Navigation, useIsCovered} from '.'
import {barsInSight} from './navigator'
import {statusBarStyle} from './options'
import {Root} from './view/Root'

const drawn: string[] = []
/**
 * Holds the latest dispatch for each component id, so a test can change a page's state from
 * outside, even while its tab is hidden.
 */
const redraw = new Map<string, () => void>()

function Page({componentId}: {componentId: string}) {
  const [count, add] = useReducer((now: number) => now + 1, 0)
  redraw.set(componentId, add)
  drawn.push(componentId)
  return (
    <Text>
      {componentId} {count}
    </Text>
  )
}

/**
 * Serves directly as an effect, so it must return nothing or a cleanup function; a bare mock
 * returns undefined.
 */
const mounted = jest.fn()

function Question() {
  useEffect(mounted, [])
  return <Text>sure?</Text>
}

const Host = () => <Text>{useIsCovered() ? 'covered' : 'in sight'}</Text>

Navigation.registerComponent('page', () => Page)
Navigation.registerComponent('question', () => Question)
Navigation.registerComponent('host', () => Host)
// Loading succeeds at once and the throw comes only on drawing, so the error view is reached by a
// failed render, not by a failed fetch.
Navigation.registerComponent('broken', () => () => {
  throw new Error('Broken')
})

const page = (id: string): ComponentLayout => ({id, name: 'page'})
const tabs = {
  bottomTabs: {id: 'tabs', children: [page('one'), page('two')]},
}
/**
 * The async form of act lets promises and the state updates they cause finish before the next
 * expectation.
 */
const steps = (work: () => unknown) =>
  act(async () => {
    await work()
  })
const settle = () => steps(() => jest.advanceTimersByTimeAsync(2000))

beforeEach(async () => {
  // Faked before rendering, so that timers started while mounting already run on the clock that
  // settle moves.
  jest.useFakeTimers()
  render(<Root />)
  await steps(() => Navigation.setRoot({id: 'host', name: 'host'}))
})
afterEach(() => jest.useRealTimers())

test('a hidden tab rests and keeps what it has heard', async () => {
  await steps(() => Navigation.showModal(tabs))
  // The tab is built, then it comes to rest.
  await settle()
  await settle()
  // Emptied in place, because Page pushes into this same array.
  drawn.length = 0
  await steps(() => redraw.get('two')?.())
  expect(drawn).toEqual([])

  const select = {bottomTabs: {currentTabIndex: 1}}
  await steps(() => Navigation.mergeOptions('tabs', select))
  // The count went from 0 to 1 while the tab was hidden, and shows once it is selected.
  expect(screen.getByText('two 1')).toBeOnTheScreen()
})

test('tabs hide the root, a card leaves its edge in sight', async () => {
  await steps(() => Navigation.showModal(page('card')))
  expect(screen.getByText('in sight')).toBeOnTheScreen()
  await steps(() => Navigation.showModal(tabs))
  expect(screen.getByText('covered')).toBeOnTheScreen()
  const manners = screen
    .UNSAFE_getAllByType(ScreenStackItem)
    .map(({props}) => props.stackPresentation)
  expect(manners).toEqual(expect.arrayContaining(['modal', 'fullScreenModal']))
})

test('what a phone only knows after the first layout counts from then on', async () => {
  expect(device.hasNotch).toBe(false)
  const insets = {top: 47, right: 0, bottom: 34, left: 0}
  const frame = {x: 0, y: 0, width: 390, height: 844}
  const window = screen.UNSAFE_getByType(SafeAreaProvider).children[0]
  await steps(() =>
    fireEvent(window as ReactTestInstance, 'insetsChange', {
      nativeEvent: {insets, frame},
    }),
  )
  expect(device.hasNotch).toBe(true)
})

test('a question’s layer takes touches, though it draws nothing', async () => {
  const options = {overlay: {interceptTouchOutside: true}}
  await steps(() => Navigation.showOverlay({name: 'question', options}))
  // Comparing the type with a string keeps only host views, not the components that wrap them.
  const isLayer = ({type, props}: ReactTestInstance) =>
    String(type) === 'View' && props.collapsable === false
  const [layer] = screen.root.findAll(isLayer).slice(-1)
  expect(layer && within(layer).getByText('sure?')).toBeOnTheScreen()
  await steps(() => Navigation.dismissAllOverlays())
})

test('a question lies over a card that comes after it', async () => {
  await steps(() => Navigation.showOverlay({id: 'question', name: 'question'}))
  await steps(() => Navigation.showModal(page('card')))
  // Forgets the first mount, so the one call expected below can only be a second mount, caused by
  // the card's appearing.
  mounted.mockClear()
  await steps(() => fireEvent(screen.getByText('card 0'), 'appear'))
  // The system puts a new overlay on top.
  expect(mounted).toHaveBeenCalledTimes(1)
  await steps(() => Navigation.dismissAllOverlays())
})

test('a root that fails doesn’t hide behind the launch picture', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const hide = jest.spyOn(splash, 'hide')
  await steps(() => Navigation.setRoot({id: 'broken', name: 'broken'}))
  expect(screen.getByText('Try again')).toBeOnTheScreen()
  expect(hide).toHaveBeenCalled()
})

// With a top bar of 44, an own bar of 50 gives 50 alone and 94 together; without a known own bar
// the answer stays 44, even when the top bar is hidden.
test.each([
  ['its own bar', {topBar: {visible: false}, ownBar: {height: 50}}, 50],
  ['its own under a top bar', {ownBar: {height: 50}}, 94],
  ['none that is known', {topBar: {visible: false}}, 44],
])('notices stand below a screen’s bars: %s', async (_, options, height) => {
  await Navigation.setRoot({...page('barred'), options})
  expect(barsInSight()).toBe(height)
})

// White weighs 255, above the limit of 150, so the signs are dark; #018396 is 1, 131, 150 and
// weighs about 94, so they are light.
test.each([
  ['dark over a white bar', {topBar: {background: {color: 'white'}}}, 'dark'],
  [
    'light over a dark bar',
    {topBar: {background: {color: '#018396'}}},
    'light',
  ],
  [
    'the screen’s choice without a bar',
    {topBar: {visible: false}, statusBar: {style: 'dark'}},
    'dark',
  ],
] as const)('the status bar is %s', (_, options, style) => {
  expect(statusBarStyle(options)).toBe(style)
})
