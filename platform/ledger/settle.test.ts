/*
 * Goes through pairs of what a player read last and how the thing stands now, and checks which
 * news is left. Knowing less is none: after "pending", "unknown" gives an empty list. A second
 * booking is told even after "done".
 */
import {type Standing, type Told, unread} from './settle'

const done: Standing<string> = {is: 'done', thing: 'entry'}
const undone: Standing<string> = {is: 'undone', error: new Error('No')}
const pending: Standing<string> = {is: 'pending', thing: 'entry'}
const unknown: Standing<string> = {is: 'unknown'}

test.each<[Told | undefined, Standing<string>, string[]]>([
  [undefined, unknown, ['unknown']],
  ['unknown', unknown, []],
  ['unknown', pending, ['pending']],
  ['pending', unknown, []],
  ['pending', done, ['done']],
  ['undone', undone, []],
  ['undone', pending, []],
  ['undone', done, ['done']],
  ['done', done, []],
  ['done', {...done, isTwice: true}, ['twice']],
  [undefined, {...done, isTwice: true}, ['done', 'twice']],
])('who has read "%s" still has to read of %j: %j', (told, standing, news) => {
  expect(unread(told, standing)).toEqual(news)
})
