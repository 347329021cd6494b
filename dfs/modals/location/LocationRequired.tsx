/*
 * Explains why the location is needed and offers to allow it or decline. Allowing sends the
 * system's answer through `resolve` and then dismisses the modal. Closing it in another way is
 * reported as 'denied' by the header's `onDismiss`, so the waiting caller hears of that too.
 */
import {BackgroundSvgFill, BackgroundSvgPaths} from '@dfs/assets/BackgroundSvg'
import {InlineTextButton} from '@dfs/components/Buttons/InlineTextButton'
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {AppThemes} from '@dfs/enums/interface'
import {AllowLocationSvg} from '@dfs/icons/location'
import {COLORS} from '@dfs/styles/colors'
import {useRequestLocationPermission} from '@dfs/useCases/geolocation/useRequestLocationPermission'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {Navigation} from '@platform/navigation'
import type {PermissionResult} from '@platform/permissions'
import {ScrollView, Text} from '@platform/primitives'
import {View} from 'react-native'
import {DarkModalTop} from '../DarkModalTop'
import {GateWords} from './GateWords'
import {GATE_PICTURE_WIDTH, styles} from './styles'

/**
 * Prefix of this gate's texts: the heading is looked up as 'geolocation.required.header'.
 */
const TEXTS = 'geolocation.required'

/** Asks for the player's place while the system still can. */
export function LocationRequired({
  componentId,
  resolve,
}: {
  componentId: string
  /** Whoever opened the gate waits for this answer. */
  resolve?: (answer: PermissionResult) => void
}) {
  const i18nService = useI18nService()
  const {requestPermission} = useRequestLocationPermission()
  const {run} = useOneAtATime()

  // The order matters: dismissing first would let `onDismiss` answer 'denied' before the
  // permission result is there. As it is, 'granted' goes out first and the 'denied' of the closing
  // comes second, which needs a `resolve` that heeds its first call alone, as a promise's does. If
  // the request throws, the dismissal isn't reached and the gate stays open.
  const allow = async () => {
    resolve?.(await requestPermission())
    await Navigation.dismissModal(componentId)
  }

  // Declining does no more than dismiss the modal. The 'denied' reaches the caller through
  // `onDismiss`, the same path that the header's cross takes, so the decline button mustn't be
  // given an answer of its own.
  return (
    <View style={styles.container}>
      <DarkModalTop
        fill={BackgroundSvgFill.DARK}
        background={BackgroundSvgPaths.BACKGROUND_4}
        componentId={componentId}
        barStyle={AppThemes.LIGHT}
        // However it was closed. After an answer this changes nothing.
        onDismiss={() => resolve?.('denied')}
      />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <GateWords texts={TEXTS} />
        <AllowLocationSvg
          width={GATE_PICTURE_WIDTH}
          iconOutline={COLORS.ICON_BACKGROUND}
        />
        <View style={styles.ask}>
          <PrimaryButton
            text={{i18nKey: `${TEXTS}.acceptButton`}}
            style={styles.button}
            onPress={() => run(allow)}
          />
          <InlineTextButton
            style={[styles.decline, styles.onDark]}
            onPress={() => start(Navigation.dismissModal(componentId))}
          >
            {i18nService.t(`${TEXTS}.rejectButton`)}
          </InlineTextButton>
        </View>
        <Text style={[styles.ageNote, styles.onDark]}>
          {i18nService.t(`${TEXTS}.ageDisclaimer`)}
        </Text>
      </ScrollView>
    </View>
  )
}

LocationRequired.screenName = NAVIGATION_SCREENS.LOCATION.LOCATION_NEEDED
