import type {FlashListProps} from '@shopify/flash-list'
import {Fragment} from 'react'
import {ScrollView} from 'react-native'

/** Draws every row at once: nothing is laid out in a test, so nothing is out of sight. */
export function FlashList<Row>({
  data,
  renderItem,
  keyExtractor,
  ListHeaderComponent: header,
  ListFooterComponent: footer,
  ListEmptyComponent: empty,
  renderScrollComponent: _,
  ...rest
}: FlashListProps<Row>) {
  return (
    <ScrollView {...(rest as object)}>
      {header as React.ReactElement}
      {!data?.length && (empty as React.ReactElement)}
      {data?.map((item, index) => (
        <Fragment key={keyExtractor?.(item, index)}>
          {renderItem?.({item, index, target: 'Cell'})}
        </Fragment>
      ))}
      {footer as React.ReactElement}
    </ScrollView>
  )
}
