/*
 * Lays out sections of rows with the row component that the caller picks, leaving out hidden rows.
 */
import {wp} from '@dfs/styles/size'
import type {ComponentType} from 'react'
import {StyleSheet, View} from 'react-native'
import type {ListButtonProps} from './ListButton'

export type ListRow = ListButtonProps & {
  /**
   * Must be unique within its section. React uses it, and the row component doesn't receive it.
   */
  key: string
  rightIcon?: string
  hidden?: boolean
}

export type ListSection = {
  key: string
  /** Not drawn. */
  title?: string
  data: readonly ListRow[]
}

/** What both kinds of lists are laid out by. */
export function ListSections({
  data,
  row: Row,
}: {
  data: readonly ListSection[]
  /**
   * The type names the shared props only, but rightIcon is spread along with them and ListButton
   * reads it.
   */
  row: ComponentType<ListButtonProps>
}) {
  // A section whose rows are all hidden still takes up its bottom margin.
  return (
    <View>
      {data.map(section => (
        <View key={section.key} style={styles.section}>
          {section.data.map(
            ({key, hidden, ...row}) => !hidden && <Row key={key} {...row} />,
          )}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({section: {marginBottom: wp(6)}})
