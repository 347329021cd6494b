/*
 * Draws the bar of one player's section, plain or as a promotion. A promotion adds a shadow, a
 * title with the lock time unless that is hidden, and a tab naming its kind.
 */
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './headerStyles'
import {PlayerSectionBar} from './PlayerSectionBar'
import {RenderPromoTitle} from './RenderPromoTitle'
import type {PlayerSection} from './sectionRows'

/** Stands over one player's questions; a promotion is dressed as one. */
export function OverUnderSectionHeader({
  section,
  hidePromoHeader = false,
  reduceHeight = false,
  forSummary = false,
}: {
  section: PlayerSection
  hidePromoHeader?: boolean
  reduceHeight?: boolean
  /**
   * Leaves out the tab with the promotion's label.
   */
  forSummary?: boolean
}) {
  const i18nService = useI18nService()
  // A section without promotion data falls through to the plain header.
  const {isPromo, lockTime, type} = section.promoData ?? {}
  // Built from data, so a kind may have no text; the exists check below keeps the bare key off the
  // screen.
  const label = `pickSelection.playerBox.promoLabels.${type}`
  if (!isPromo) {
    return (
      <View style={styles.header}>
        <PlayerSectionBar section={section} reduceHeight={reduceHeight} />
      </View>
    )
  }
  return (
    <View style={styles.header}>
      {!hidePromoHeader && <RenderPromoTitle lockTime={lockTime} />}
      <FixedShadow style={styles.promoShadow}>
        <PlayerSectionBar
          isPromo
          section={section}
          reduceHeight={reduceHeight}
        />
      </FixedShadow>
      {i18nService.exists({key: label}) && !forSummary && (
        <View style={styles.promoTab}>
          <Text style={styles.promoTabText}>{i18nService.t(label)}</Text>
        </View>
      )}
    </View>
  )
}
