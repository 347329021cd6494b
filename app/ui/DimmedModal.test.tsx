/*
 * Checks that modals take turns: one that is visible still waits while another is open, but one in
 * a covered tab does not keep others waiting.
 */
import {Covered} from '@platform/navigation'
import {render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {DimmedModal} from './DimmedModal'

jest.mock('@services/i18n/useI18n', () => ({useI18n: () => ({t: String})}))

/**
 * The second is visible from the start, so only the first one stands in its way.
 */
const Two = ({isFirstOpen}: {isFirstOpen: boolean}) => (
  <>
    <DimmedModal label="first" visible={isFirstOpen}>
      <Text>first</Text>
    </DimmedModal>
    <DimmedModal label="second" visible>
      <Text>second</Text>
    </DimmedModal>
  </>
)

test('a second modal waits until the first is closed', async () => {
  const {rerender} = render(<Two isFirstOpen />)
  expect(screen.getByText('first')).toBeTruthy()
  expect(screen.queryByText('second')).toBeNull()

  rerender(<Two isFirstOpen={false} />)
  // The turn passes on after the draw, hence the waiting query.
  expect(await screen.findByText('second')).toBeTruthy()
  expect(screen.queryByText('first')).toBeNull()
})

const Tabs = ({isHidden}: {isHidden: boolean}) => (
  <>
    <Covered isCovered={isHidden}>
      <DimmedModal label="zip code" visible>
        <Text>zip code</Text>
      </DimmedModal>
    </Covered>
    <DimmedModal label="selector" visible={isHidden}>
      <Text>selector</Text>
    </DimmedModal>
  </>
)

test('a modal that comes in a hidden tab waits there, and holds up no other', async () => {
  // The covered modal comes first in the tree and would otherwise have the first turn.
  const {rerender} = render(<Tabs isHidden />)
  expect(await screen.findByText('selector')).toBeTruthy()
  rerender(<Tabs isHidden={false} />)
  expect(await screen.findByText('zip code')).toBeTruthy()
})
