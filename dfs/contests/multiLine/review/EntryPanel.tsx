import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {useStoreSelector} from '@dfs/store'
import {selectUserBalance} from '@dfs/store/selectors'
import {useKeyboardHeight} from '@dfs/useCases/screen/useKeyboardHeight'
import {start} from '@platform/async/start'
import {isIOS} from '@platform/device/os'
import {View} from 'react-native'
import {FeeBox} from './FeeBox'
import {FeePills} from './FeePills'
import {PrizeTypeBox} from './PrizeTypeBox'
import {styles} from './styles'
import {usePanelSpace} from './usePanelSpace'
import type {useReviewEntry} from './useReviewEntry'

const TEXTS = 'pickSelection.multiLineReviewEntry'

export type Review = ReturnType<typeof useReviewEntry>

/** What the entry costs and pays, and the button that places it. */
export function EntryPanel({review}: {review: Review}) {
  const {problem, quote, prizeType, isBusy, canPlace, placeEntry, close} =
    review
  const balance = useStoreSelector(selectUserBalance)?.currentBalance ?? 0
  const hasKeyboard = useKeyboardHeight() > 0
  const isCoverage = prizeType === PickEmPrizeTypes.flex
  return (
    <View style={[styles.panel, {paddingBottom: usePanelSpace()}]}>
      {problem && <TextWrapper i18nKey={problem} style={styles.problem} />}
      <TextWrapper
        i18nKey={`${TEXTS}.balance`}
        additionalOptions={{balance}}
        style={styles.balance}
      />
      <FeeBox review={review} />
      {!hasKeyboard && <FeePills review={review} />}
      <View style={styles.prizeTypes}>
        <PrizeTypeBox type={PickEmPrizeTypes.default} review={review} />
        <PrizeTypeBox type={PickEmPrizeTypes.flex} review={review} />
      </View>
      {(quote?.correlationFactor ?? 1) !== 1 && (
        <TextWrapper
          i18nKey={`${TEXTS}.correlationAdjusted`}
          style={styles.note}
        />
      )}
      <PrimaryButton
        text={{i18nKey: `${TEXTS}.buttons.${isBusy ? 'loading' : 'submit'}`}}
        disabled={!canPlace}
        visualDisable={!isBusy}
        style={[styles.button, isCoverage && styles.coverageButton]}
        onPress={placeEntry}
      />
      {(problem || !quote) && (
        <PrimaryButton
          text={{i18nKey: `${TEXTS}.buttons.addPicks`}}
          style={styles.button}
          onPress={() => start(close())}
        />
      )}
      {isIOS && hasKeyboard && <View style={styles.keyboard} />}
    </View>
  )
}
