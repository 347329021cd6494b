/*
 * Shows what a sample fee would pay, next to the number of picks and their multiplier. Both parts
 * hang on the quote's maxMultiple. While there is none and it is loading, a spinner takes the
 * place of the picks and the payout is left out.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {multiplyPayout} from '@dfs/formats/money'
import type {PrizeQuote} from '@dfs/store/slices/pickEm'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useConfigService, useI18nService} from '@dfs/useCases/useService'
import {ActivityIndicator} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'
import {Tachometer} from './Tachometer'

const TEXTS = 'pickSelection.multiLineBottomBar'
/**
 * Handed to the config service along with the key, for when no fee is set there.
 */
const USUAL_FEE = 1000

/** What an entry of the usual fee would pay. */
export function MultiLineEntryPreview({
  currentLegs,
  quote,
  isLoading,
  isCoverage,
}: {
  currentLegs: number
  quote?: PrizeQuote | null
  isLoading: boolean
  isCoverage: boolean
}) {
  const i18nService = useI18nService()
  const configService = useConfigService()
  // The text and the payout use this same fee, so the two amounts shown belong together.
  const entryFee = configService.getValue(
    'defaults.settings.baseEntryFee',
    USUAL_FEE,
  )
  // A missing quote becomes 0, which hides the viewEntry text. Once loading is over, the payout is
  // then worked out from 0.
  const multiplier = quote?.maxMultiple ?? 0
  // Loading with a multiplier of 3 at hand is not waiting, so the old figures stay up instead of
  // flickering to a spinner.
  const isWaiting = isLoading && !multiplier
  return (
    <>
      <View style={styles.preview}>
        {!!multiplier && (
          <TextWrapper
            interceptTouch
            i18nKey={`${TEXTS}.viewEntry`}
            style={styles.view}
          />
        )}
        {!isWaiting && (
          <TextWrapper
            interceptTouch
            i18nKey={`${TEXTS}.payoutPreview`}
            additionalOptions={{
              entryFee,
              payout: multiplyPayout(multiplier, entryFee),
            }}
            style={styles.payout}
          />
        )}
      </View>
      <View style={[styles.picks, isCoverage && styles.coveragePicks]}>
        {isWaiting ? (
          <ActivityIndicator
            accessibilityLabel={i18nService.t(`${TEXTS}.loading`)}
            color={COLORS.WHITE}
          />
        ) : (
          <>
            <TextWrapper
              interceptTouch
              i18nKey={`${TEXTS}.picksButton`}
              additionalOptions={{currentLegs, multiplier}}
              style={styles.picksText}
            />
            {quote?.exceededMaxMultiplier && (
              <Tachometer width={scaledWidth(18)} color={COLORS.WHITE} />
            )}
          </>
        )}
      </View>
    </>
  )
}
