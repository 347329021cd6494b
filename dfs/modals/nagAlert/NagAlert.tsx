import {HostText} from '@dfs/components/TextWrapper/HostText'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {COLORS} from '@dfs/styles/colors'
import {Typography} from '@dfs/styles/typography'
import {start} from '@platform/async/start'
import {Navigation, useNavigation} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {TouchReach} from '@platform/touchReach/TouchReach'
import {useEffect} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

const KIND_COLORS = {
  system: COLORS.SYSTEM,
  info: COLORS.INFO,
  success: COLORS.SUCCESS,
  warning: COLORS.WARNING,
  error: COLORS.ERROR_ON_DARK,
}

export function NagAlert({
  type = 'info',
  i18nKey,
  additionalOptions,
  autoDismiss = type !== 'error',
  overrideTitleBarOffset,
  disableDismiss,
  disableModalDismiss,
}: NagAlertOptions) {
  const {dismissOverlay} = useNavigation()
  const {top} = useSafeAreaInsets()
  const life = autoDismiss ? 3000 : 10_000

  useEffect(() => {
    if (disableDismiss) return
    const timer = setTimeout(() => start(dismissOverlay()), life)
    return () => clearTimeout(timer)
  }, [disableDismiss, life, dismissOverlay])

  useEffect(() => {
    if (disableModalDismiss) return
    return Navigation.events().onModalDismissed(() => start(dismissOverlay()))
  }, [disableModalDismiss, dismissOverlay])

  return (
    <View
      accessibilityRole="alert"
      style={[
        styles.banner,
        {
          top: overrideTitleBarOffset
            ? 0
            : top + Navigation.constants().topBarHeight,
          backgroundColor: KIND_COLORS[type],
        },
      ]}
    >
      <HostText text={{i18nKey, additionalOptions}} style={styles.text} />
      {!disableDismiss && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={12}
          onPress={() => start(dismissOverlay())}
        >
          <TouchReach by={12} />
          <Text style={styles.text}>✕</Text>
        </Pressable>
      )}
    </View>
  )
}

NagAlert.screenName = NAVIGATION_SCREENS.GENERAL.NAG_ALERT

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
  },
  text: {...Typography.PARAGRAPH, flexShrink: 1, color: COLORS.WHITE},
})
