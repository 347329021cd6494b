/*
 * Checks how sections become one list, and how a row's number leads back into it.
 */
import {placeOfRow, stripsOf} from './strips'

type Player = {id: string; score: number}

const making = {rowKey: (player: Player) => player.id, hasHeaders: true}
const ann = {id: 'ann', score: 3}
const bob = {id: 'bob', score: 1}
const round = {key: 'round', rows: [ann, bob]}
/**
 * The same id as in the other section: only the section's key tells cut/ann from round/ann.
 */
const cut = {key: 'cut', rows: [{id: 'ann', score: 9}]}

test('rows are found behind the headers, and keys are unique over sections', () => {
  const strips = stripsOf([round, cut], making)
  // Headers stand at 0 and 3, and there is no fourth row.
  expect([0, 1, 2, 3].map(row => placeOfRow(strips, row))).toEqual([
    1, 2, 4, -1,
  ])
  expect(new Set(strips.map(({key}) => key)).size).toBe(5)
})
