/*
 * Builds the rules modal for one contest. The wheel layout, payout table and top multiplier are
 * looked up in the store by contest id, and the parts that need them are left out while they are
 * missing. The fixed captions and the picture don't depend on that data, so the modal can open
 * before the contest is loaded. The bottom bar gets the address of the rules and closes the modal
 * through its component id.
 */
import {
  HowToPlayBottomBar,
  type RulesProps,
} from '@dfs/components/BottomBars/HowToPlayBottomBar'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContentTypes} from '@dfs/enums/configuration'
import {useConfigService} from '@dfs/useCases/useService'
import {LogoHeader} from '@dfs/wheels/LogoHeader'
import {start} from '@platform/async/start'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {ScrollView} from '@platform/primitives'
import {View} from 'react-native'
import {DemoWheel, PickSelectionPicture, useWheelsData} from './parts'
import {styles} from './styles'
import {Table} from './Table'

/** The rules of the wheel, with the odds of the contest at hand. */
export function HowToPlayWheels({
  componentId,
  contestId,
  showRules,
}: ScreenProps & RulesProps & {contestId: string}) {
  const configService = useConfigService()
  const {layout, payoutTable, maxMultiplier} = useWheelsData(contestId)
  // Compared with undefined rather than tested for truth, so that a 0 would still count as a
  // multiplier. Without the check both dynamic texts would be rendered with no number to fill in.
  const hasTop = maxMultiplier !== undefined
  // The order of the styles matters: `howToPlay` comes after `screen` and so replaces its
  // background colour.
  return (
    <View style={[styles.screen, styles.howToPlay]}>
      <LogoHeader componentId={componentId} />
      <ScrollView contentContainerStyle={styles.page}>
        {hasTop && (
          <TextWrapper
            accessibilityRole="header"
            i18nKey="wheels.ftue.titleDynamic"
            additionalOptions={{maxMultiplier}}
            style={styles.title}
          />
        )}
        <TextWrapper
          i18nKey="wheels.howToPlay.probabilitiesTitle"
          style={styles.subtitle}
        />
        {payoutTable && <Table {...payoutTable} />}
        <TextWrapper
          i18nKey="wheels.howToPlay.tiesCaption"
          style={styles.caption}
        />
        <PickSelectionPicture />
        {hasTop && (
          <TextWrapper
            i18nKey="wheels.howToPlay.pickSelectionDynamic"
            additionalOptions={{maxMultiplier}}
            style={styles.text}
          />
        )}
        <DemoWheel layout={layout} />
      </ScrollView>
      <HowToPlayBottomBar
        showRules={showRules}
        rulesUrl={configService.getUrl(ContentTypes.HOW_TO_PLAY_WHEELS) ?? ''}
        dismissModal={() => start(Navigation.dismissModal(componentId))}
      />
    </View>
  )
}

HowToPlayWheels.screenName = NAVIGATION_SCREENS.WHEELS.HOW_TO_PLAY
