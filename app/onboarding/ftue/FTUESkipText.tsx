import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {styles} from './styles'

type FTUESkipTextProps = {
  text?: string
  handleNavigate: () => void
  disabled?: boolean
}

export function FTUESkipText({
  text = 'Skip',
  handleNavigate,
  disabled,
}: FTUESkipTextProps) {
  return (
    <Button disabled={disabled} onPress={handleNavigate}>
      <PeltoText style={styles.skip}>{text}</PeltoText>
    </Button>
  )
}
