/*
 * Drives the navigator through its public calls and the phone's back key, with the real root view
 * rendered, and checks both what is on the screen and which events were told. Global listeners and
 * the hooks of the test pages write to one shared log, which each test drains before the step it
 * wants to look at. Every test starts from a stack holding the page "home". Registered components
 * outlast a test, since they are kept by name for the whole run.
 */
import {start} from '@platform/async/start'
import {crashReporter} from '@platform/crashReporter'
import {Text} from '@platform/primitives'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {use, useState} from 'react'
import {
  type ComponentLayout,
  Navigation,
  useButtonPressed,
  useDidAppear,
  useDidDisappear,
  useModalDismissed,
  useNavigation,
  useWayBack,
} from '.'
import {goBack} from './navigator'
import {Root} from './view/Root'

const events: string[] = []
/**
 * Added once, before any page is drawn, so in the expected lists a global line stands ahead of the
 * hook's line for the same event.
 */
const on = Navigation.events()
on.onDidAppear(({componentId}) => events.push(`${componentId} appears`))
on.onDidDisappear(({componentId}) => events.push(`${componentId} disappears`))
on.onModalDismissed(({componentId}) => events.push(`${componentId} dismissed`))
on.onButtonPressed(({buttonId}) => events.push(`${buttonId} pressed`))
on.onModalDismissalAttempted(() => events.push('dismissal attempted'))

/**
 * Its "says" goes into the hook lines and the text, so that screens sharing one id can be told
 * apart. A press on the text pops the screen.
 */
function Page({componentId, says = ''}: {componentId: string; says?: string}) {
  const {pop} = useNavigation()
  useDidAppear(() => events.push(`hook of ${componentId}${says} appears`))
  useDidDisappear(() => events.push(`hook of ${componentId}${says} disappears`))
  useModalDismissed(() =>
    events.push(`hook of ${componentId}${says} dismissed`),
  )
  useButtonPressed(id => events.push(`hook of ${componentId}${says}: ${id}`))
  return (
    <Text onPress={pop}>
      {componentId} {says}
    </Text>
  )
}

/**
 * Throws while drawing, not in the press handler, because an error boundary catches only errors
 * from rendering.
 */
function Broken() {
  const [isBroken, setBroken] = useState(false)
  if (isBroken) throw new Error('Broken')
  return <Text onPress={() => setBroken(true)}>break</Text>
}

/**
 * Gives the navigator one way back for each open part, the folder's first and the list's second. A
 * closed part hands over undefined, so it no longer takes the back key.
 */
function Shelf() {
  const [open, setOpen] = useState(['folder', 'list'])
  const close = (name: string) =>
    open.includes(name)
      ? () => setOpen(open.filter(other => other !== name))
      : undefined
  useWayBack(close('folder'))
  useWayBack(close('list'))
  return <Text>{['shelf', ...open].join(' ')}</Text>
}

const page = (id: string, says?: string): ComponentLayout => ({
  id,
  name: 'page',
  passProps: {says},
})
const stack = (id: string, ...children: ComponentLayout[]) => ({
  stack: {id, children},
})

/**
 * Empties the log as it reads it, so each call gives only what came since the last one.
 */
const heard = () => events.splice(0)
/**
 * The async form of act waits for the work's promise and lets the effects that follow run before
 * the test looks.
 */
const steps = (work: () => Promise<unknown> | unknown) =>
  act(async () => {
    await work()
  })

Navigation.registerComponent('page', () => Page)
Navigation.registerComponent('broken', () => Broken)
Navigation.registerComponent('shelf', () => Shelf)

beforeEach(async () => {
  render(<Root />)
  await steps(() => Navigation.setRoot(stack('root', page('home'))))
  // Drops what setting the root has logged, so that a test hears only its own steps.
  heard()
})

test('pages and modals cover one another, and each hears of it', async () => {
  await steps(() => Navigation.push('home', page('detail')))
  expect(heard()).toEqual([
    'home disappears',
    'hook of home disappears',
    'detail appears',
    'hook of detail appears',
  ])

  await steps(() => Navigation.showModal(stack('modal-a', page('a'))))
  await steps(() => Navigation.showOverlay(page('banner')))
  heard()
  await steps(() => Navigation.dismissAllModals())
  // Told before the modal's screens go.
  expect(heard()[0]).toBe('modal-a dismissed')
  expect(screen.getByText('detail')).toBeOnTheScreen()
  expect(screen.getByText('banner')).toBeOnTheScreen()

  await steps(() => Navigation.dismissOverlay('banner'))
  expect(screen.queryByText('banner')).not.toBeOnTheScreen()
  // Nothing is awaited after the press, so the page has to be gone by the time the press returns.
  fireEvent.press(screen.getByText('detail'))
  expect(screen.queryByText('detail')).not.toBeOnTheScreen()
})

// Both modals are a stack "m" with a page "entry". The newer one must be the one dismissed, and
// the older page's hook must stay silent although its id is the same.
test('two screens of one id are told apart', async () => {
  await steps(() => Navigation.showModal(stack('m', page('entry', 'mine'))))
  await steps(() => Navigation.push('entry', page('standings')))
  heard()
  await steps(() => Navigation.showModal(stack('m', page('entry', 'hers'))))
  expect(heard().filter(event => event.startsWith('hook'))).toEqual([
    'hook of standings disappears',
    'hook of entryhers appears',
  ])
  // Given the page's id, not the stack's; the event still names the stack.
  await steps(() => Navigation.dismissModal('entry'))
  expect(heard().filter(event => event.endsWith('dismissed'))).toEqual([
    'm dismissed',
    'hook of entryhers dismissed',
  ])
  expect(screen.queryByText('entry hers')).not.toBeOnTheScreen()
  expect(screen.getByText('entry mine')).toBeOnTheScreen()
})

test('acts keep their order while a screen’s code is on its way', async () => {
  // Replaced by the promise's resolver once the loader runs, which has to happen before it is
  // called below.
  let arrive = (_: typeof Page) => {}
  Navigation.registerComponent(
    'late',
    () => new Promise<typeof Page>(resolve => (arrive = resolve)),
  )
  await steps(() => {
    start(Navigation.push('home', {id: 'late', name: 'late'}))
    // Its target "late" isn't there yet, so this push has to wait for the one before it.
    start(Navigation.push('late', page('next')))
    arrive(Page)
  })
  expect(screen.getByText('next')).toBeOnTheScreen()
})

test('a popup takes touches only when it is there, and two taps ask once', async () => {
  // One entry for each run of the loader, so that the test settles every load by hand.
  const arrivals: {resolve: (it: typeof Page) => void; reject: () => void}[] =
    []
  Navigation.registerComponent(
    'slow',
    () =>
      new Promise<typeof Page>((resolve, reject) =>
        arrivals.push({resolve, reject}),
      ),
  )
  const ask = () =>
    Navigation.showOverlay({
      name: 'slow',
      passProps: {says: 'sure?', onPress: () => {}},
      options: {overlay: {interceptTouchOutside: true}},
    }).catch(() => {})
  // This really presses Back: it gives false when nothing takes the press, and true when a popup
  // that intercepts touches holds it.
  const isAsking = () => goBack()
  // The promise is dropped on purpose: waiting for it would hang, as its load is settled only two
  // steps later.
  await steps(() => void ask())
  expect(isAsking()).toBe(false)
  await steps(() => arrivals[0]?.reject())

  // Each ask builds a new onPress, so the two requests don't hold equal props by reference, and
  // yet one popup must come.
  await steps(() => {
    start(ask())
    start(ask())
  })
  // The second entry exists only because the failed load was not kept and the loader ran again.
  await steps(() => arrivals[1]?.resolve(Page))
  expect(screen.getAllByText(/sure/)).toHaveLength(1)
  expect(isAsking()).toBe(true)
  await steps(() => Navigation.dismissAllOverlays())
})

test('a part of a bar whose code fails to load comes later', async () => {
  // Immediates and microtasks stay real, so that awaited work goes on while the clock stands
  // still.
  jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask']})
  jest.spyOn(console, 'error').mockImplementation(() => {})
  let isOnline = false
  Navigation.registerComponent('balance', async () => {
    if (!isOnline) throw new Error('offline')
    return Page
  })
  const component = {id: 'balance', name: 'balance'} as const
  await steps(() =>
    Navigation.push('home', {
      ...page('wallet'),
      options: {topBar: {title: {component}}},
    }),
  )
  expect(screen.queryByText('balance')).not.toBeOnTheScreen()
  isOnline = true
  // Nothing is pressed or opened here; the passing of time alone must bring the part in.
  await steps(() => jest.advanceTimersByTimeAsync(10_000))
  expect(screen.getByText('balance')).toBeOnTheScreen()
  jest.useRealTimers()
})

test('a screen whose code failed to load is fetched anew when it is opened again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  // The first call is refused and later ones give the page, so the second opening succeeds only if
  // the loader is called again.
  const load = jest
    .fn(async () => Page)
    .mockRejectedValueOnce(new Error('Lost'))
  Navigation.registerComponent('lost once', load)
  // Page prints its id, which is why the text looked for at the end is "late" and not the
  // component's name.
  const open = () => Navigation.push('home', {id: 'late', name: 'lost once'})
  await steps(open)
  await steps(() => fireEvent.press(screen.getByText('Go back')))
  await steps(open)
  expect(screen.getByText('late')).toBeOnTheScreen()
})

test('Back leads out of a section whose code stalls, and of one whose code failed', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  Navigation.registerComponent('stalled', () => new Promise(() => {}))
  Navigation.registerComponent('lost', () => Promise.reject(new Error('Lost')))
  for (const name of ['stalled', 'lost'] as const) {
    // With this option Back would only report an attempt on a modal whose page is there, as the
    // last test shows. Without a page it must close the section all the same.
    const options = {hardwareBackButton: {dismissModalOnPress: false}}
    const children = [{id: name, name}]
    // This is awaited, so opening has to finish even for code that never arrives.
    await steps(() =>
      Navigation.showModal({bottomTabs: {id: 'section', options, children}}),
    )
    expect(Navigation.isOpen('section')).toBe(true)
    await steps(goBack)
    expect(Navigation.isOpen('section')).toBe(false)
  }
})

test('a section whose code is long in coming shows the way out', async () => {
  jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask']})
  // "stalled" is the endless load that the test before this one registered, so that test has to
  // run first.
  const children = [{id: 'late', name: 'stalled'} as const]
  // Not awaited, since the clock is moved on only afterwards.
  start(Navigation.showModal({bottomTabs: {id: 'section', children}}))
  await steps(() => jest.advanceTimersByTimeAsync(1000))
  expect(Navigation.isOpen('section')).toBe(true)
  // After one second the section is open but offers no button yet; after three it must.
  expect(screen.queryByText('Go back')).not.toBeOnTheScreen()
  await steps(() => jest.advanceTimersByTimeAsync(2000))
  await steps(() => fireEvent.press(screen.getByText('Go back')))
  expect(Navigation.isOpen('section')).toBe(false)
  jest.useRealTimers()
})

test('a screen that waits for something has its top bar', async () => {
  // Made once outside the component, so that every attempt to draw it waits for the same promise.
  const endless = new Promise<string>(() => {})
  // The outer function is the loader, the inner one the component that suspends. The title comes
  // from the options and needs nothing from the screen.
  Navigation.registerComponent('waiting', () => () => use(endless))
  const options = {topBar: {title: {text: 'Wheel'}}}
  await steps(() => Navigation.showModal({id: 'w', name: 'waiting', options}))
  expect(screen.getByText('Wheel')).toBeOnTheScreen()
  await steps(() => Navigation.dismissModal('w'))
})

test('a screen that throws is recorded and can be left', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  // Only watched, not replaced, so the real recorder still runs.
  const recorded = jest.spyOn(crashReporter, 'recordError')
  await steps(() => Navigation.push('home', {name: 'broken'}))
  fireEvent.press(screen.getByText('break'))
  expect(recorded).toHaveBeenCalledWith(
    expect.objectContaining({message: 'Broken'}),
  )
  await steps(() => fireEvent.press(screen.getByText('Go back')))
  expect(screen.queryByText('Go back')).not.toBeOnTheScreen()
  expect(screen.getByText('home')).toBeOnTheScreen()
})

test('what is open in a screen closes before it, the newest first', async () => {
  await steps(() => Navigation.push('home', {id: 'shelf', name: 'shelf'}))
  await steps(() => Navigation.push('shelf', page('detail')))
  // Nothing of it is in sight now.
  await steps(goBack)
  // The first Back has popped the detail page. Then the list closes, then the folder, and the
  // third Back in this loop pops the shelf itself.
  for (const left of ['shelf folder list', 'shelf folder', 'shelf']) {
    expect(screen.getByText(left)).toBeOnTheScreen()
    await steps(goBack)
  }
  expect(screen.queryByText('shelf')).not.toBeOnTheScreen()
  // Only the root page is left, so the press is not taken.
  expect(goBack()).toBe(false)
})

test('the phone’s back key does what the screen allows', async () => {
  expect(goBack()).toBe(false)

  await steps(() =>
    Navigation.showModal({
      ...page('locked'),
      options: {hardwareBackButton: {dismissModalOnPress: false}},
    }),
  )
  await steps(() => Navigation.push('locked', page('locked', ' twice')))
  await steps(() =>
    Navigation.push('locked', {
      ...page('locked', ' unsaved'),
      options: {topBar: {backButton: {id: 'leave', popStackOnPress: false}}},
    }),
  )
  heard()
  // With popStackOnPress off, Back only reports the button's id and the page stays. The hook line
  // shows that the top page alone hears it.
  await steps(goBack)
  // Of three screens that bear one id.
  expect(heard()).toEqual(['leave pressed', 'hook of locked unsaved: leave'])

  // Leaves the modal's first page, whose own option forbids closing it by Back, so the attempt is
  // reported instead.
  await steps(() => Navigation.popToRoot('locked'))
  heard()
  await steps(goBack)
  expect(heard()).toEqual(['dismissal attempted'])

  await steps(() =>
    Navigation.showOverlay({
      ...page('question'),
      options: {overlay: {interceptTouchOutside: true}},
    }),
  )
  heard()
  // The popup swallows the press: the locked modal beneath doesn't even report an attempt.
  await steps(goBack)
  expect(heard()).toEqual([])
})
