/*
 * Draws lists as a screen would and then draws them again with other props, since what a list
 * keeps between two draws matters here: the length it has reported, a row that failed, the
 * contents of rows, a pull.
 */
import {Text} from '@platform/primitives'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {RefreshControl} from 'react-native'
import {List, SectionedList} from '.'

/**
 * Each call makes new objects, as a fetch would.
 */
const rowsOf = (count: number) =>
  Array.from({length: count}, (_, at) => ({id: `row ${at}`}))

/**
 * Kept outside the tests, so that renderRow is the same function at each draw.
 */
const making = {
  rowKey: ({id}: {id: string}) => id,
  renderRow: ({id}: {id: string}) => <Text>{id}</Text>,
}

test('the end is reported once for each length, and again when the list starts over', () => {
  const onEndReached = jest.fn()
  const list = (count: number, isRefreshing = false) => (
    <List
      {...making}
      rows={rowsOf(count)}
      onEndReached={onEndReached}
      isRefreshing={isRefreshing}
    />
  )
  // The event climbs from the row to the nearest onEndReached above it.
  const reachEnd = () => fireEvent(screen.getByText('row 0'), 'endReached')
  render(list(5))
  reachEnd()
  screen.rerender(list(5))
  reachEnd()
  expect(onEndReached).toHaveBeenCalledTimes(1)
  screen.rerender(list(10))
  reachEnd()
  expect(onEndReached).toHaveBeenCalledTimes(2)
  // A refresh forgets the reported length, so 10 counts once more.
  screen.rerender(list(10, true))
  screen.rerender(list(10))
  reachEnd()
  expect(onEndReached).toHaveBeenCalledTimes(3)
  // 15 is never reported, but 10 after it is shorter, which also starts the list over.
  screen.rerender(list(15))
  screen.rerender(list(10))
  reachEnd()
  expect(onEndReached).toHaveBeenCalledTimes(4)
})

test('a row that can’t be drawn costs only itself, until it changes', () => {
  // React logs what a row throws, which would fill the output of the tests.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const list = (last: {id: string; picks?: string[]}) => (
    <List
      rows={[{id: 'ann', picks: ['a']}, last]}
      rowKey={({id}) => id}
      renderRow={({id, picks}) => (
        <Text>{`${id} ${(picks as string[]).length}`}</Text>
      )}
    />
  )
  // Without picks, reading their length throws inside renderRow.
  render(list({id: 'bob'}))
  expect(screen.getByText('ann 1')).toBeTruthy()
  expect(screen.queryByText(/bob/)).toBeNull()
  screen.rerender(list({id: 'bob', picks: []}))
  expect(screen.getByText('bob 0')).toBeTruthy()
})

test('sections have headers, and an empty list says so', () => {
  const list = (sections: {key: string; rows: {id: string}[]}[]) => (
    <SectionedList
      {...making}
      sections={sections}
      renderSectionHeader={({key}) => <Text>{key}</Text>}
      empty={<Text>nobody</Text>}
    />
  )
  render(list([{key: 'round', rows: rowsOf(2)}]))
  expect(screen.getByText('round')).toBeTruthy()
  expect(screen.getByText('row 1')).toBeTruthy()
  // No sections means no strips; a section without rows would still have its header.
  screen.rerender(list([]))
  expect(screen.getByText('nobody')).toBeTruthy()
})

test('of rows that are fetched again only those that changed are drawn', () => {
  const renderRow = jest.fn(({score}: {score: number}) => <Text>{score}</Text>)
  const list = (...scores: number[]) => (
    <List
      rows={scores.map((score, at) => ({id: `${at}`, score}))}
      rowKey={({id}) => id}
      renderRow={renderRow}
    />
  )
  render(list(3, 1))
  // The first drawing called it for both rows, and those calls would hide what the next ones do.
  renderRow.mockClear()
  screen.rerender(list(3, 1))
  expect(renderRow).not.toHaveBeenCalled()
  screen.rerender(list(3, 2))
  expect(renderRow.mock.calls).toEqual([[{id: '1', score: 2}, 1]])
})

test('the rows make room for the sign of reading only after the player’s own pull', () => {
  const list = (isRefreshing: boolean) => (
    <List
      {...making}
      rows={rowsOf(1)}
      isRefreshing={isRefreshing}
      onRefresh={() => screen.rerender(list(true))}
    />
  )
  const control = () => screen.UNSAFE_getByType(RefreshControl)
  // Reading that began without a pull leaves the control at rest.
  render(list(true))
  expect(control().props.refreshing).toBe(false)
  screen.rerender(list(false))
  fireEvent(control(), 'refresh')
  expect(control().props.refreshing).toBe(true)
})
