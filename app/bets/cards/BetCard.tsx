/*
 * Stacks a title band, a row for each wager and, if asked for, the strip that leads to the rest.
 * It draws the whole list it is given, so the caller decides how many wagers come first.
 */
import type {SeeMoreParams} from '@app/bets/seeMore/params'
import {panel} from '@app/theme/look'
import {StyleSheet, View} from 'react-native'
import {SeeMore} from './SeeMore'
import {TitleHeader} from './TitleHeader'
import {WagerCard, type WagerCardProps} from './WagerCard'

/**
 * The id serves as the React key and is not passed on to WagerCard.
 */
export type WagerItem = WagerCardProps & {id: string}

/** A question and the first wagers on it. */
export function BetCard({
  questionTitle,
  wagerList,
  useSeeMore = false,
  seeMoreData,
}: {
  questionTitle: string
  wagerList: readonly WagerItem[]
  useSeeMore?: boolean
  seeMoreData?: SeeMoreParams
}) {
  // Without a title or wagers there is no card at all, not even an empty frame.
  if (!questionTitle || wagerList.length === 0) return null
  // Of three wagers, the first two get a bottom border and the last does not.
  return (
    <View style={[panel.card, styles.card]}>
      <TitleHeader questionTitle={questionTitle} />
      {wagerList.map(({id, ...wager}, index) => (
        <WagerCard
          key={id}
          {...wager}
          showBottomBorder={index < wagerList.length - 1}
        />
      ))}
      {useSeeMore && seeMoreData && <SeeMore seeMoreData={seeMoreData} />}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {marginBottom: 16, overflow: 'hidden', padding: 0},
})
