/*
 * Renders the history against a local backend and lets one request for a further page fail, to see
 * that the loaded rows survive and that the retry brings more.
 */
import {en} from '@dfs/i18n/en'
import {Library} from '@dfs/useCases/renderUseCase'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {texts} from '@platform/texts'
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {ScrollView} from 'react-native'
import {TransactionHistory} from './TransactionHistory'

const server = withLocalBackend()

test('a history whose next page is refused keeps its rows and offers to go on', async () => {
  texts.load('fantasy', en)
  await server.signIn()
  render(<TransactionHistory />, {wrapper: Library})
  const dates = /^\d\d\/\d\d\/\d\d/
  // Each row shows one date, so counting dates counts rows.
  const rows = () => screen.getAllByText(dates).length
  await screen.findAllByText(dates)
  const before = rows()

  const operationName = 'UserTransactionHistory'
  // Added only after the first page has come, and for one request, so the retry is answered
  // normally.
  server.backend.faults.add({operationName, status: 400, times: 1})
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'endReached')
  const again = await screen.findByText('TRY AGAIN')
  expect(rows()).toBe(before)
  fireEvent.press(again)
  await waitFor(() => expect(rows()).toBeGreaterThan(before))
  expect(screen.queryByText('TRY AGAIN')).toBeNull()
})
