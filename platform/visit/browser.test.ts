// Loads the browser's visit module anew for each check, since it reads the stored record once, as
// it loads. Globals are replaced before that, with one object as both window and document.
test.each(['null', '{}', '{"kept":null}', '<html>'])(
  'a record that holds %s counts as none',
  record => {
    const page = {addEventListener() {}}
    Object.assign(globalThis, {
      window: page,
      document: page,
      performance: {...performance, getEntriesByType: () => []},
      sessionStorage: {getItem: () => record},
    })
    jest.isolateModules(() => {
      const {recall} = require('./index.web') as typeof import('./index.web')
      expect(recall('golf tab')).toBeUndefined()
    })
  },
)

test('what changes while nobody sees the page is kept, should the browser drop it', () => {
  jest.useFakeTimers()
  const storage = new Map<string, string>()
  let hide = () => {}
  const page = {
    visibilityState: 'hidden',
    // Each registration overwrites hide. The module adds pagehide first and visibilitychange last,
    // so hide ends up as the one that starts the repeated writing.
    addEventListener: (_: string, listener: () => void) => (hide = listener),
  }
  Object.assign(globalThis, {
    window: page,
    document: page,
    performance: {...performance, getEntriesByType: () => []},
    sessionStorage: {
      getItem: (key: string) => storage.get(key) ?? null,
      setItem: (key: string, text: string) => storage.set(key, text),
    },
  })
  const load = () => {
    let visit = {} as typeof import('./index.web')
    jest.isolateModules(() => (visit = require('./index.web')))
    return visit
  }
  let picks = ['entered while the page was hidden']
  // The reader closes over the variable, so a later write sees what picks holds by then.
  load().keep('picks', () => picks)
  hide()
  picks = []
  // The first write stored the entry; one pause later the interval stores the empty list over it,
  // which the second load recalls.
  jest.advanceTimersByTime(1000)
  jest.useRealTimers()
  expect(load().recall('picks')).toEqual([])
})
