/*
 * Renders two captions, each followed by its picture, for both the introduction and the
 * how-to-play modal; the texts prefix picks the wording, so squad.ftue leads to squad.ftue.step1
 * and squad.ftue.step2.
 */
import firstStep from '@dfs/assets/squad/htp_step1.png'
import firstStepOstrel from '@dfs/assets/squad/htp_step1_ostrel.png'
import secondStep from '@dfs/assets/squad/htp_step2.png'
import secondStepOstrel from '@dfs/assets/squad/htp_step2_ostrel.png'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'
import {Picture} from '@platform/picture'
import {styles} from './styles'

/**
 * Chosen once, when the module loads. The order matters: the first picture belongs to step1 and
 * the second to step2.
 */
const pictures = Product.select({
  [Products.ostrel]: [firstStepOstrel, secondStepOstrel] as const,
  default: [firstStep, secondStep] as const,
})

/** The game in two pictures. */
export function Steps({texts}: {texts: 'squad.ftue' | 'squad.howToPlay'}) {
  return (
    <>
      <TextWrapper i18nKey={`${texts}.step1`} style={styles.step} />
      <Picture source={pictures[0]} fit="contain" style={styles.draft} />
      <TextWrapper i18nKey={`${texts}.step2`} style={styles.step} />
      <Picture source={pictures[1]} fit="contain" style={styles.milestones} />
    </>
  )
}
