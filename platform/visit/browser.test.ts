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
