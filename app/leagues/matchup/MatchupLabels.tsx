/*
 * Stacks the labels that belong between two columns of MatchupUser, with the same line heights and
 * gaps, and leaves out the same two rows once the tournament is closed.
 */
import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {PeltoText} from '@app/ui/PeltoText'
import {StyleSheet, View} from 'react-native'
import {column} from './column'
import type {MatchupParams} from './params'

/** Between the two players, each on the level of its figures. */
export function MatchupLabels({
  contestStatus,
}: {
  contestStatus: MatchupParams['contestStatus']
}) {
  // The empty view takes up the line that the names have in the columns beside it.
  return (
    <View style={column.middle}>
      <View style={column.name} />
      <View style={styles.versus}>
        <PeltoText i18nKey="words.versus" style={column.label} />
      </View>
      <PeltoText i18nKey="words.score" style={column.caption} />
      {contestStatus !== res.Status.Closed && (
        <>
          <PeltoText i18nKey="words.pending" style={column.caption} />
          <PeltoText i18nKey="words.balance" style={column.caption} />
        </>
      )}
    </View>
  )
}

/**
 * As tall as the picture in MatchupUser; if only one of them changes, the labels below no longer
 * meet their figures.
 */
const styles = StyleSheet.create({
  versus: {height: wp(18), justifyContent: 'center'},
})
