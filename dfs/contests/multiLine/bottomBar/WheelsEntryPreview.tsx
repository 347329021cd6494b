/*
 * Shows a fixed text for the wheels, with neither payout nor pick count.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {styles} from './styles'

export function WheelsEntryPreview() {
  return (
    <TextWrapper
      interceptTouch
      i18nKey="wheels.bottomBar.reviewEntry"
      style={styles.missing}
    />
  )
}
