/*
 * Draws the head of one or more columns and turns taps into sort requests. It works out the next
 * direction itself and reports it with the column's key and type; sorting the rows is left to
 * whoever passes onPress.
 */
import type {HeaderCell} from '@app/domain/standings'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {nextDirection, type SortDirection} from './sortStandings'

export type OnSort = (
  key: string,
  direction: SortDirection,
  type: string,
) => void

/** Its entries share one direction: a tap on either leads it on. */
export function Header({
  columns,
  onPress,
  lastColumn = false,
}: {
  /**
   * A column without a type is reported to onPress as 'string'.
   */
  columns: readonly (Omit<HeaderCell, 'type'> & {type?: string})[]
  onPress: OnSort
  lastColumn?: boolean
}) {
  const [direction, setDirection] = useState<SortDirection>()
  return (
    <View style={[styles.row, lastColumn && styles.last]}>
      {columns.map(({key, label, type = 'string'}, index) => (
        <Button
          key={key}
          containerStyle={[styles.entry, columns.length > 1 && styles.beside]}
          hitSlop={{top: 20, bottom: 0, left: index * 8, right: 4}}
          onPress={() => {
            // Worked out once for both calls, because direction keeps its old value until the next
            // render.
            const next = nextDirection(direction)
            setDirection(next)
            onPress(key, next, type)
          }}
        >
          <PeltoText style={styles.label}>{label}</PeltoText>
        </Button>
      ))}
    </View>
  )
}

/**
 * A lone entry grows to fill the header. With several, beside overrides that growth, and each is
 * as wide as its label and padding.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'stretch',
    backgroundColor: Colors.barelyBlue,
    flexDirection: 'row',
    height: 40,
  },
  last: {borderBottomRightRadius: 10, borderTopRightRadius: 10},
  entry: {alignItems: 'center', flexGrow: 1, justifyContent: 'center'},
  beside: {flexGrow: 0, paddingHorizontal: 8},
  label: {...text.label, fontSize: 15, lineHeight: 19},
})
