/*
 * Checks the label on a promoted player's header against the loaded texts: a kind with a text
 * shows it once, and a kind without one shows neither a label nor its raw key.
 */
import {Library} from '@dfs/useCases/renderUseCase'
import {loadTexts} from '@dfs/useCases/testing/loadTexts'
import {render, screen} from '@testing-library/react-native'
import {OverUnderSectionHeader} from './OverUnderSectionHeader'
import type {PlayerSection} from './sectionRows'

beforeAll(loadTexts)

test.each([
  ['payoutBoost', 1],
  ['newKind', 0],
])('a promotion of the kind "%s" bears %i label', (type, labels) => {
  // The cast allows a section with promotion data alone.
  const section = {promoData: {isPromo: true, type}} as PlayerSection
  render(
    <Library>
      <OverUnderSectionHeader section={section} hidePromoHeader />
    </Library>,
  )
  expect(screen.queryAllByText('INCREASED PAYOUT')).toHaveLength(labels)
  expect(screen.queryByText(/promoLabels/)).toBeNull()
})
