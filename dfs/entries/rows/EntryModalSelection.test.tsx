/*
 * Renders picks the way the entry modal does, sent through selectionList and then one
 * EntryModalSelection each, inside Library for its context. Texts are loaded before each test
 * because the assertions look for translated words. The first test opens and closes a matchup by
 * pressing its badge, and the second mixes odd selections with a good one.
 */
import type {EntrySelection, FantasyEntry} from '@dfs/store/records'
import {Library} from '@dfs/useCases/renderUseCase'
import {loadTexts} from '@dfs/useCases/testing/loadTexts'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {selectionList} from '../modal/selectionList'
import {EntryModalSelection} from './EntryModalSelection'

const text = (words: string) => ({
  i18nKey: 'entries.header.title',
  additionalOptions: {title: words},
})

const element = (name: string, value: number) => ({
  player: {name: text(name)},
  indicator: 'win' as const,
  scoring: {
    result: 'correct',
    value: {i18nKey: 'entries.scoring.value', additionalOptions: {value}},
    unit: text('Points'),
  },
})

/**
 * No selectedElement is given here. With selectionIndex 1 the closed card shows Bo, so "1 Point"
 * is visible while Ada's "2 Points" is not.
 */
const matchup: EntrySelection = {
  indicator: 'rescueWin',
  question: {renderType: 'matchups', selectionIndex: 1, title: text('More')},
  elements: [element('Ada', 2), element('Bo', 1)],
}

const show = (...selections: EntrySelection[]) =>
  render(
    <Library>
      {selectionList({
        type: 'evergreen',
        selections,
      } as FantasyEntry).map((selection, index) => (
        <EntryModalSelection
          // biome-ignore lint/suspicious/noArrayIndexKey: as the modal does
          key={index}
          selection={selection}
          entryType="evergreen"
        />
      ))}
    </Library>,
  )

beforeEach(loadTexts)

test('a matchup opens to show both players, and its refund reads as a win there', () => {
  show(matchup)
  expect(screen.queryByText('Ada')).toBeNull()
  expect(screen.getByText('1 Point')).toBeTruthy()
  // The badge is part of the pressable card, so a press on its text reaches the toggle. Once open,
  // the same rescueWin pick reads WIN.
  fireEvent.press(screen.getByText('RESCUE'))
  expect(screen.getByText('Ada')).toBeTruthy()
  expect(screen.getByText('2 Points')).toBeTruthy()
  fireEvent.press(screen.getByText('WIN'))
  expect(screen.queryByText('Ada')).toBeNull()
})

test('an unknown question and one without players leave the others alone', () => {
  show(
    {question: {renderType: 'newKind'}},
    {indicator: 'live', question: {renderType: 'overUnder'}},
    matchup,
  )
  expect(screen.getByText('LIVE')).toBeTruthy()
  expect(screen.getByText('Bo')).toBeTruthy()
})
