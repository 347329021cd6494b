/*
 * Draws a button that calls `handleNavigate` when pressed. While `isBusy` is set it takes no
 * press, and a spinner with the label's own style, padding included, stands in for the text.
 */
import {Colors} from '@app/theme/Colors'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {ActivityIndicator} from '@platform/primitives'
import {styles} from './styles'

type FTUESkipTextProps = {
  handleNavigate: () => void
  isBusy?: boolean
}

export function FTUESkipText({
  handleNavigate,
  isBusy = false,
}: FTUESkipTextProps) {
  return (
    <Button aria-busy={isBusy} disabled={isBusy} onPress={handleNavigate}>
      {isBusy ? (
        <ActivityIndicator color={Colors.darkTeal} style={styles.skip} />
      ) : (
        <PeltoText i18nKey="words.skip" style={styles.skip} />
      )}
    </Button>
  )
}
