import {storage} from './index.web'

test('a browser that may keep nothing has kept nothing', async () => {
  Object.defineProperty(globalThis, 'localStorage', {
    get() {
      throw new Error('The operation is insecure')
    },
  })
  expect(await storage.getItem('root')).toBeNull()
})
