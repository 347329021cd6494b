import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {styles} from './styles'

type FTUESkipTextProps = {
  handleNavigate: () => void
  disabled?: boolean
}

export function FTUESkipText({handleNavigate, disabled}: FTUESkipTextProps) {
  return (
    <Button disabled={disabled} onPress={handleNavigate}>
      <PeltoText i18nKey="words.skip" style={styles.skip} />
    </Button>
  )
}
