/*
 * Reads the sources as text and lists those that break a rule of structure, so a failure names the
 * files.
 */
import {readFileSync} from 'node:fs'
import {dirname, join} from 'node:path'
import {ROOMS, sources} from './sources'

/** The linter only reads names like `@platform/…`, so no path may go round it. */
test('a relative path stays in its room', () => {
  // In app/bets/list.ts, '../../dfs/wheel' becomes dfs/wheel and is reported; a target outside the
  // rooms is not.
  const leaving = sources.flatMap(file =>
    [...readFileSync(file, 'utf8').matchAll(/from '(\.[^']*)'/g)]
      .map(match => join(dirname(file), match[1] ?? ''))
      .filter(target => {
        const [room = ''] = target.split('/')
        return ROOMS.includes(room) && !file.startsWith(`${room}/`)
      })
      .map(target => `${file} → ${target}`),
  )
  expect(leaving).toEqual([])
})

test('every golf navigator keeps a failure and the keyboard in its screen', () => {
  const open = sources
    .filter(file => file.startsWith('app/') && !file.includes('.test.'))
    .filter(file => {
      // Top tabs need a layout of their own, so a plain screenLayout doesn't satisfy the check for
      // them.
      const code = readFileSync(file, 'utf8')
      const layout = code.includes('createMaterialTopTabNavigator')
        ? /topTabLayout|betsTabs/
        : /screenLayout/
      return code.includes('<Navigator') && !layout.test(code)
    })
  expect(open).toEqual([])
})
