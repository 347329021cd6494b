/*
 * Introduces the wheel game in a modal and records in the settings that it has been shown. The top
 * multiplier, the demo wheel and the payout table come from the store by contest id, and each is
 * skipped while its data is missing. The bottom bar dismisses the modal through its component id.
 */
import {FTUEBottomBar} from '@dfs/components/BottomBars/FTUEBottomBar'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {useAppDispatch} from '@dfs/store'
import {setShownWheelsFtue} from '@dfs/store/slices/settings'
import {LogoHeader} from '@dfs/wheels/LogoHeader'
import {start} from '@platform/async/start'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {ScrollView} from '@platform/primitives'
import {useEffect} from 'react'
import {View} from 'react-native'
import {DemoWheel, PickSelectionPicture, useWheelsData} from './parts'
import {styles} from './styles'
import {Table} from './Table'

/** Greets whoever picks for the wheel without being signed in. */
export function WheelsFTUEModal({
  componentId,
  contestId,
}: ScreenProps & {contestId: string}) {
  const dispatch = useAppDispatch()
  // Runs once the modal has been mounted, not when it is dismissed, so it counts as shown however
  // the player leaves it. `void` drops what the dispatch returns, because React would take a
  // returned value for the effect's cleanup function.
  useEffect(() => void dispatch(setShownWheelsFtue()), [dispatch])
  // All three values may be undefined at first; the store hook renders the modal again when the
  // contest arrives.
  const {layout, payoutTable, maxMultiplier} = useWheelsData(contestId)
  return (
    <View style={styles.screen}>
      <LogoHeader componentId={componentId} />
      <ScrollView contentContainerStyle={styles.page}>
        {maxMultiplier !== undefined && (
          <TextWrapper
            accessibilityRole="header"
            i18nKey="wheels.ftue.titleDynamic"
            additionalOptions={{maxMultiplier}}
            style={styles.subtitle}
          />
        )}
        <PickSelectionPicture />
        <TextWrapper i18nKey="wheels.ftue.pickSelection" style={styles.text} />
        <DemoWheel layout={layout} />
        <TextWrapper
          i18nKey="wheels.ftue.probabilitiesTitle"
          style={styles.title}
        />
        {payoutTable && <Table {...payoutTable} />}
        <TextWrapper i18nKey="wheels.ftue.tiesCaption" style={styles.caption} />
      </ScrollView>
      <FTUEBottomBar
        dismissModal={() => start(Navigation.dismissModal(componentId))}
      />
    </View>
  )
}

WheelsFTUEModal.screenName = NAVIGATION_SCREENS.WHEELS.FTUE_MODAL
