import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import type {missingText} from './preview'
import {styles} from './styles'

/** What the picks lack to be an entry. */
export function InvalidEntryInfo({
  missing,
}: {
  missing: NonNullable<ReturnType<typeof missingText>>
}) {
  return <TextWrapper interceptTouch {...missing} style={styles.missing} />
}
