/*
 * Lays out server texts as a header and rows of flexible columns. `Table` picks the styles for
 * each line and hands them to `Row`, which decides cell by cell whether there is a text to draw.
 * Without a header the first line remains as an empty band.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import type {I18NType} from '@dfs/setup/hostTypes'
import {
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import {styles} from './styles'

/**
 * An undefined cell, or one without a key, draws no text but still takes up its column, so the
 * texts after it don't shift to the left.
 */
type Cells = readonly (I18NType | undefined)[]

/** Server texts in columns, the last one wider and at the right edge. */
export function Table({
  header,
  rows,
}: {
  header?: Cells
  rows?: readonly Cells[]
}) {
  return (
    <View style={styles.table}>
      <Row
        cells={header}
        style={styles.tableHeader}
        textStyle={styles.heading}
      />
      {rows?.map((cells, index) => (
        <Row
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows stay in their places
          key={index}
          cells={cells}
          style={index % 2 === 1 ? styles.oddRow : styles.evenRow}
          textStyle={styles.cellText}
        />
      ))}
    </View>
  )
}

/**
 * The last cell flexes by 1.7 and the others by 1, so of three columns the last gets 1.7 / 3.7,
 * about 46% of the width inside the padding.
 */
function Row({
  cells,
  style,
  textStyle,
}: {
  cells?: Cells
  style: StyleProp<ViewStyle>
  textStyle: StyleProp<TextStyle>
}) {
  return (
    <View style={[styles.row, style]}>
      {cells?.map((cell, index) => {
        const isLast = index === cells.length - 1
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the columns stay in their places
          <View key={index} style={[styles.cell, isLast && styles.lastCell]}>
            {!!cell?.i18nKey && (
              <TextWrapper
                {...cell}
                style={[textStyle, isLast && styles.atRight]}
              />
            )}
          </View>
        )
      })}
    </View>
  )
}
