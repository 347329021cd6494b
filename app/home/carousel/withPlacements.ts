import type {SponsorPlacement} from '@app/domain/sponsors'

/**
 * The cards with the sponsors' among them. Each placement counts its position in
 * the list that the earlier ones have made.
 */
export function withPlacements<Card>(
  cards: readonly Card[],
  placements: readonly SponsorPlacement[],
  cardFor: (placement: SponsorPlacement) => Card,
): Card[] {
  const all = [...cards]
  for (const placement of placements) {
    const index = placement.adPlacementArrayIndex
    if (typeof index !== 'number') continue
    all.splice(index === -1 ? all.length : index, 0, cardFor(placement))
  }
  return all
}
