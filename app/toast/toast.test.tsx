/*
 * Runs the toast's provider, hooks and view together against the real store, with sound, vibration
 * and the reading of entries mocked. A small component hands over the navigation state, the
 * helpers add or lock questions, and fake timers drive both the slide and the locking. The tests
 * then look at what was heard and whether the banner is there.
 */
import {GolfSide} from '@app/live/testing/golfSide'
import {resetAllStateAction, store} from '@app/store'
import {setLeagues} from '@app/store/slices/leagues'
import {addQuestions, updateQuestionStatus} from '@app/store/slices/questions'
import {setCurrentContestId} from '@app/store/slices/ui'
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {useEffect} from 'react'
import {
  PeltoToastProvider,
  type ToastContent,
  usePeltoToast,
} from './PeltoToastProvider'
import {PeltoToastView} from './PeltoToastView'

/**
 * Sound and vibration report to one mock, so that their order can be checked too. Jest lifts its
 * mock calls above the imports and lets their factories use outer variables only if the names
 * begin with "mock".
 */
const mockHeard = jest.fn()
jest.mock('@platform/sound', () => ({
  setSoundMode: () => {},
  loadSound: () => ({play: () => mockHeard('sound')}),
}))
jest.mock('@platform/vibration', () => ({
  vibrate: () => mockHeard('vibration'),
}))

/**
 * A test changes this object and draws again; the hook hands out a fresh copy on each call.
 */
const mockRead = {isLoading: false}
jest.mock('@app/loading/useOwnEntriesRead', () => ({
  useOwnEntriesRead: () => ({...mockRead}),
}))

const navigation = {navigate: jest.fn(), popToTop: jest.fn()}

function Tabs({content}: {content: ToastContent}) {
  const {showToast} = usePeltoToast()
  // The content is a new object on each rerender of the tree, so this effect runs again and passes
  // on a changed tab. It causes no loop, since showToast keeps its identity and this component
  // does not read the state.
  useEffect(() => showToast(true, content), [showToast, content])
  return null
}
const withTabs = (content: ToastContent) => (
  <GolfSide>
    <PeltoToastProvider>
      <Tabs content={{navigation, ...content}} />
      <PeltoToastView />
    </PeltoToastProvider>
  </GolfSide>
)

const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
  act(() => {
    store.dispatch(action)
  })
/**
 * The lock time counts from the current time, so it has to be set after the fake timers are on.
 */
const open = (_id: string, seconds = 60) =>
  dispatch(
    addQuestions({
      questions: [
        {
          _id,
          status: 'available',
          labels: ['live'],
          lockBehavior: {
            details: {lockTime: new Date(Date.now() + seconds * 1000).toJSON()},
          },
        },
      ],
    }),
  )
const lock = (questionId: string) =>
  dispatch(updateQuestionStatus({questionId, status: 'locked'}))
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))
/** The banner never turns round halfway. */
const slideIn = () => pass(800)
const banner = () => screen.queryByText('New Question Available')

beforeAll(() => texts.load('golf', en))
beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  // The tests share one store, so each starts from a reset one with contest "c", which an active
  // league has in its schedule.
  store.dispatch(resetAllStateAction())
  store.dispatch(setCurrentContestId({currentContestId: 'c'}))
  const contestSchedule = {regularSeasonSchedule: ['c']}
  const league = {
    _id: 'l',
    status: 'active',
    details: {contestSchedule},
  } as const
  store.dispatch(setLeagues({leagues: {l: league}}))
})
afterEach(() => jest.useRealTimers())

test('a new question is heard once and leads to the play tab', () => {
  render(withTabs({focusedRoute: 'Home', routeLength: 2}))
  expect(banner()).toBeNull()
  open('q1')
  open('q2')
  // Two questions but one alert: the second arrives while there already is one, so the hook's
  // answer stays true.
  expect(mockHeard.mock.calls).toEqual([['sound'], ['vibration']])
  slideIn()

  fireEvent.press(banner()!)
  expect(navigation.popToTop).toHaveBeenCalledTimes(1)
  expect(navigation.navigate).toHaveBeenCalledWith(
    'BottomTabNavigator',
    {screen: 'Play'},
    {pop: true},
  )
  // Gone without further waiting, because the slide was over before the press.
  expect(banner()).toBeNull()
})

test('a question waits for the player’s answers once, not for each try to read them', () => {
  const content = {focusedRoute: 'Home'} as const
  mockRead.isLoading = true
  const {rerender} = render(withTabs(content))
  open('q1')
  expect(mockHeard).not.toHaveBeenCalled()
  // The first pass lets the question through; the next two play a second read, which must neither
  // hide the banner nor alert again.
  for (const isLoading of [false, true, false]) {
    mockRead.isLoading = isLoading
    rerender(withTabs(content))
    expect(mockHeard.mock.calls).toEqual([['sound'], ['vibration']])
    expect(banner()).toBeTruthy()
  }
})

test('a closed banner stays away until there was no question', () => {
  render(withTabs({focusedRoute: 'Home'}))
  open('q1')
  // Without this the press would come during the slide, and the banner would first finish its way
  // in.
  slideIn()
  fireEvent.press(screen.getByLabelText('Close'))
  open('q2')
  // The second question is still open, so the closing holds.
  lock('q1')
  expect(banner()).toBeNull()

  lock('q2')
  open('q3')
  expect(banner()).toBeTruthy()
  // Two alerts of a sound and a vibration each, for q1 and q3; q2 came while q1 was open and
  // stayed silent.
  expect(mockHeard).toHaveBeenCalledTimes(4)
})

test('the banner waits while the player is on the play tab', () => {
  const {rerender} = render(withTabs({focusedRoute: 'Play'}))
  open('q1')
  expect(mockHeard).toHaveBeenCalledWith('sound')
  expect(banner()).toBeNull()
  rerender(withTabs({focusedRoute: 'Reward'}))
  expect(banner()).toBeTruthy()
})

test('the banner goes when the question locks by itself', () => {
  render(withTabs({focusedRoute: 'Home'}))
  open('q1', 5)
  expect(banner()).toBeTruthy()
  // The lock is due after 5000 ms and the timer adds 20, so 5100 is past both.
  pass(5100)
  expect(banner()).toBeNull()
})

test('whoever plays neither league nor royale only hears it', () => {
  render(withTabs({focusedRoute: 'Home'}))
  // The only league has just "c" in its schedule.
  dispatch(setCurrentContestId({currentContestId: 'other'}))
  open('q1')
  expect(mockHeard).toHaveBeenCalledTimes(2)
  expect(banner()).toBeNull()
})
