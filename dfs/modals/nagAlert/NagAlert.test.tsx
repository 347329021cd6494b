/*
 * Pins down when a banner goes away and that its words are readable. Apart from the contrast
 * check, the tests draw banners inside `Library`, move fake time forward and count calls of one
 * shared spy on `Navigation.dismissOverlay`, which the banner calls only after it has slid out. So
 * an expected departure needs the life plus the slide to pass before the count is read. Events
 * from outside are played in with `emit` or by calling captured listeners, inside `act` so that
 * effects and state settle first.
 */
import {en} from '@dfs/i18n/en'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {Library} from '@dfs/useCases/renderUseCase'
import {appState} from '@platform/appState'
import {Navigation} from '@platform/navigation'
import {emit} from '@platform/navigation/events'
import {texts} from '@platform/texts'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {inkOn} from './banner'
import {NagAlert} from './NagAlert'
import {themedStyles} from './styles'

const dismiss = jest.spyOn(Navigation, 'dismissOverlay').mockResolvedValue()

beforeAll(() => texts.load('fantasy', en))
beforeEach(() => {
  jest.useFakeTimers()
  // The spy is shared by the whole module, so its calls must be wiped here or the counts would add
  // up. Clearing leaves the resolved promise in place, which `close` needs because it calls
  // `catch` on the result.
  dismiss.mockClear()
})
afterEach(() => jest.useRealTimers())

const draw = (options: NagAlertOptions) =>
  render(
    <Library>
      <NagAlert {...options} />
    </Library>,
  )

const pass = (milliseconds: number) =>
  act(() => jest.advanceTimersByTime(milliseconds))

/**
 * A little longer than the 300 ms slide in useBanner.ts, so the last animation frame and its
 * callback have run by then. If the slide there grows past this, the expected dismissals come too
 * late.
 */
const SLIDE_MS = 350

/** Of a colour like "#00C11D", as screens shine. */
function brightness(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(start => {
    const share = Number.parseInt(color.slice(start, start + 2), 16) / 255
    // Undoes the sRGB curve, since channel values don't grow evenly with light: 255 gives 1, but
    // 128 gives about 0.22 and not 0.5.
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

test.each(['system', 'info', 'success', 'warning', 'error'] as const)(
  'the words of a banner of the kind "%s" stand out',
  type => {
    const ground = String(themedStyles[type].backgroundColor)
    // The darker one comes first whichever of the two it is, so the ratio below is at least 1 for
    // black on yellow as for white on red.
    const [dark = 0, light = 0] = [inkOn(type), ground]
      .map(brightness)
      .sort((one, other) => one - other)
    // The contrast ratio of WCAG, where 4.5 is the bound for normal text. Black on white would
    // give 1.05 / 0.05 = 21.
    expect((light + 0.05) / (dark + 0.05)).toBeGreaterThan(4.5)
  },
)

// Without `autoDismiss` the type decides, and with it the type no longer matters: an error with
// `true` gets the short life, a success with `false` the long one.
test.each<[NagAlertOptions, number]>([
  [{type: 'error'}, 10_000],
  [{type: 'success'}, 3000],
  [{type: 'error', autoDismiss: true}, 3000],
  [{type: 'success', autoDismiss: false}, 10_000],
])('%j leaves after %d ms', (options, life) => {
  draw(options)
  pass(life - 100)
  expect(dismiss).not.toHaveBeenCalled()
  // For a life of 3000 the clock goes from 2900 to 3350: the timer fires at 3000, and the slide
  // ends around 3300.
  pass(100 + SLIDE_MS)
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test('one that comes while the player is away waits for them', () => {
  const phase = jest.spyOn(appState, 'current').mockReturnValue('background')
  const listeners = jest.spyOn(appState, 'onChange')
  draw({type: 'success'})
  pass(20_000)
  expect(dismiss).not.toHaveBeenCalled()

  // The real state has to be back before the listeners are called. They make React read
  // `appState.current()` again, and a value that is still 'background' would change nothing.
  phase.mockRestore()
  act(() => {
    for (const [follow] of listeners.mock.calls) follow('active')
  })
  // The full 3000 ms are needed, as none of the 20 seconds in the background counted.
  pass(3000 + SLIDE_MS)
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test('a lasting one has no way to close it, but leaves with a modal', () => {
  draw({type: 'warning', disableDismiss: true})
  expect(screen.queryByLabelText('Close')).toBeNull()
  pass(20_000)
  expect(dismiss).not.toHaveBeenCalled()

  // `disableDismiss` takes away the timer, the button and the drag, but the modal events hang on
  // `disableModalDismiss` alone.
  act(() => emit('modalDismissed', {componentId: 'any', instances: []}))
  pass(SLIDE_MS)
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test('one that outlives modals leaves by its button', () => {
  draw({type: 'error', disableModalDismiss: true})
  act(() => emit('modalDismissed', {componentId: 'any', instances: []}))
  pass(SLIDE_MS)
  expect(dismiss).not.toHaveBeenCalled()
  fireEvent.press(screen.getByLabelText('Close'))
  pass(SLIDE_MS)
  expect(dismiss).toHaveBeenCalledTimes(1)
})

// The pop-up's slide adds 350 ms before 'next' appears, so that happens after 1850 or 2850 ms, on
// either side of the 2000 ms in useBanner.ts. Both stay well below the 10 seconds after which the
// error would leave by itself.
test.each([
  ['together with', 1500, 0],
  ['long after', 2500, 1],
])(
  'the next screen, when it comes %s an error, ends it or not',
  (_, passed, times) => {
    jest.spyOn(Navigation, 'isOpen').mockImplementation(id => id === 'next')
    const appear = (instance: string) =>
      act(() =>
        emit('didAppear', {
          instance,
          componentId: instance,
          componentName: instance,
          componentType: 'Component',
        }),
      )
    draw({type: 'error'})
    pass(passed)
    // Not open according to the mock above, so it must be ignored even when it appears late
    // enough.
    appear('a pop-up')
    pass(SLIDE_MS)
    expect(dismiss).not.toHaveBeenCalled()
    appear('next')
    pass(SLIDE_MS)
    expect(dismiss).toHaveBeenCalledTimes(times)
  },
)

test('what became of an earlier payment stays until it was read, whatever else comes', () => {
  jest.spyOn(Navigation, 'isOpen').mockReturnValue(true)
  draw({type: 'error', isLasting: true})
  pass(9000)
  // Covers the first banner, whose timer is cleared with 1000 ms left.
  const other = draw({type: 'error', isLasting: true})
  const componentName = 'next'
  act(() =>
    emit('didAppear', {
      ...{instance: 'next', componentId: 'next'},
      ...{componentName, componentType: 'Component'},
    }),
  )
  pass(9000)
  expect(dismiss).not.toHaveBeenCalled()
  // Uncovers the first one, and its time starts again from zero: it survives the next 9000 ms and
  // leaves after 1000 more. The unmounted one has cleared its own timer, so the single dismissal
  // is the first one's.
  other.unmount()
  pass(9000)
  expect(dismiss).not.toHaveBeenCalled()
  pass(1000 + SLIDE_MS)
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test.each(['success', 'error'] as const)(
  'an error leaves with the next %s',
  type => {
    draw({type: 'error'})
    draw({type: 'info'})
    pass(SLIDE_MS)
    expect(dismiss).not.toHaveBeenCalled()
    // Just 350 ms have passed for the info banner, far from its 3000, so the one dismissal belongs
    // to the first error. A second error doesn't close itself, because it tells the others before
    // it starts to listen.
    draw({type})
    pass(SLIDE_MS)
    expect(dismiss).toHaveBeenCalledTimes(1)
  },
)
