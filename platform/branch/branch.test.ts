/*
 * Checks which addresses a phone passes to a `branch` subscriber, and that none comes twice.
 */
import {Linking} from 'react-native'

/**
 * `%2B` is read as the plus that the parameter's name begins with; a bare plus would become a
 * space.
 */
const marketing = (path: string) =>
  `https://pelto.test/x?%2Bclicked_branch_link=true&$deeplink_path=${path}`

test('a phone hands on the link that started the app and every later one', async () => {
  let open = (_: {url: string}) => {}
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(marketing('deposits'))
  jest.spyOn(Linking, 'addEventListener').mockImplementation(((
    _: string,
    listener: typeof open,
  ) => {
    open = listener
    return {remove() {}}
  }) as never)
  // Loaded only now, since the module asks for the first address and starts listening as it loads.
  const {branch} = require('.') as typeof import('.')
  const paths: unknown[] = []
  await new Promise(resolve => setTimeout(resolve))
  branch.subscribe(({params}) => paths.push(params?.$deeplink_path))
  await new Promise(resolve => setTimeout(resolve))
  branch.openURL(marketing('deposits'))
  open({url: marketing('lobby')})
  open({url: 'vaskpelto://play'})
  expect(paths).toEqual(['deposits', 'lobby'])
})
