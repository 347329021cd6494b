/*
 * Draws a big choice for each allowed size; with a present size each is marked as chosen or not,
 * and without one isChosen stays undefined.
 */
import {useI18n} from '@services/i18n/useI18n'
import {BigChoice} from './BigChoice'

export function LeagueSizeOptions({
  allowedLeagueSizes,
  size: present,
  handleSizeSelect,
}: {
  allowedLeagueSizes: readonly number[]
  size?: number
  handleSizeSelect: (size: number) => void
}) {
  const i18n = useI18n()
  return allowedLeagueSizes.map(size => (
    <BigChoice
      key={size}
      isChosen={present === undefined ? undefined : size === present}
      label={i18n.t('createLeague.size.sizeButton', {size})}
      onPress={() => handleSizeSelect(size)}
    />
  ))
}
