/*
 * Renders the grid with a contest whose title is an object, which React can't draw, beside a sound
 * one, and expects the sound one to show.
 */
import type {LobbyContest} from '@dfs/store/records'
import {render, screen} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {ContestGrid} from './ContestGrid'

jest.mock('@dfs/components/ImageWrapper/ImageWrapper', () => ({
  // Draws the title at once, so the bad one is really rendered.
  ImageWrapper: ({fallbackComponent}: {fallbackComponent: ReactNode}) =>
    fallbackComponent,
}))

test('a contest that can’t be drawn costs only its tile', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const contests = [
    {_id: 'broken', title: {i18nKey: 'new'}},
    {_id: 'whole', title: 'Rondel'},
  ] as unknown as LobbyContest[]
  render(<ContestGrid contests={contests} goToContest={jest.fn()} />)
  expect(screen.getByText('Rondel')).toBeOnTheScreen()
})
