import {type SavedCard, SavedCreditCard} from './SavedCreditCard'

/** The player's cards. The screen around them decides which one is selected. */
export function SavedCreditCards({
  cards,
  selectedCard,
  onCardSelect,
  onCardDelete,
  onAddCVV,
  additionalCVVInputRequired,
  handleDepositButtonPress,
  isDepositDisabled,
}: {
  cards: readonly SavedCard[]
  /** With what was typed of its security code. */
  selectedCard?: SavedCard
  onCardSelect: (card: SavedCard) => void
  onCardDelete: (card: SavedCard) => void
  onAddCVV: (digits: string) => void
  /** The brands whose security code is asked for at each deposit. */
  additionalCVVInputRequired: readonly string[]
  handleDepositButtonPress: () => void
  isDepositDisabled: boolean
}) {
  return cards.map(card => {
    const isSelected = card._id === selectedCard?._id
    const needsCode = additionalCVVInputRequired.includes(card.cardType)
    return (
      <SavedCreditCard
        key={card._id}
        card={card}
        isSelected={isSelected}
        // An earlier code must be typed again.
        onSelect={() => onCardSelect(needsCode ? {...card, cvv: ''} : card)}
        onDelete={() => onCardDelete(card)}
        code={isSelected && needsCode ? (selectedCard?.cvv ?? '') : undefined}
        onCode={onAddCVV}
        canDeposit={isSelected && !isDepositDisabled}
        onDeposit={handleDepositButtonPress}
      />
    )
  })
}
