// Loads the screen module in one window, resizes that window, and checks that the layout size
// stays while the magnification follows.
jest.mock('@platform/device/os', () => ({isBrowser: true}))

const phone = {width: 390, height: 844}
const sideways = {width: 844, height: 390}
const unseen = {width: 0, height: 0}

// Opened sideways, the width is capped at 430 and the height of 390 becomes 860.
test.each([
  ['while a keyboard covers half of it', phone, {width: 390, height: 440}, 1],
  ['that was turned', phone, sideways, 430 / 390],
  ['that has opened unseen', unseen, phone, 390 / 430],
  ['that was opened sideways', sideways, phone, 390 / 430],
])('in a window %s, styles fit those from before', (_, first, now, scale) => {
  jest.isolateModules(() => {
    const {Dimensions} = require('react-native')
    const get = jest.spyOn(Dimensions, 'get').mockReturnValue(first)
    // Loading measures the window, so the mocked size must be in place before.
    const screen: typeof import('.') = require('.')
    const before = screen.windowSize()
    expect(before.height).toBeGreaterThan(before.width)
    get.mockReturnValue(now)
    expect(screen.windowSize()).toEqual(before)
    expect(screen.magnification()).toBeCloseTo(scale)
  })
})
