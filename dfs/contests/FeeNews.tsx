import {useI18nService} from '@dfs/useCases/useService'
import {News} from '@platform/notice/News'
import {Text} from '@platform/primitives'
import {StyleSheet} from 'react-native'
import type {useEntryFee} from './useEntryFee'

/** Reads out a fee that the app has put in the place of another. The field shows it, unheard. */
export function FeeNews({
  fee: {isCut, entryFee},
}: {
  fee: Pick<ReturnType<typeof useEntryFee>, 'isCut' | 'entryFee'>
}) {
  const i18nService = useI18nService()
  const text = isCut
    ? i18nService.t('pickSelection.review.changedFee', {entryFee})
    : ''
  return (
    <News text={text} style={styles.unseen}>
      <Text numberOfLines={1}>{text}</Text>
    </News>
  )
}

const styles = StyleSheet.create({
  unseen: {
    height: 1,
    opacity: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
    position: 'absolute',
    width: 1,
  },
})
