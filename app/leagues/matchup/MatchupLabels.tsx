import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'
import {column} from './column'
import type {MatchupParams} from './params'

/** Between the two players, each on the level of its figures. */
export function MatchupLabels({
  contestStatus,
}: {
  contestStatus: MatchupParams['contestStatus']
}) {
  return (
    <View style={column.middle}>
      <View style={column.name} />
      <View style={styles.versus}>
        <Text style={column.label}>VS</Text>
      </View>
      <Text style={column.caption}>Score</Text>
      {contestStatus !== res.Status.Closed && (
        <>
          <Text style={column.caption}>Pending</Text>
          <Text style={column.caption}>Balance</Text>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  versus: {height: wp(18), justifyContent: 'center'},
})
