import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {PressableOpacity} from '@dfs/components/PressableOpacity/PressableOpacity'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {CloseIcon} from '@dfs/icons/interface'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {DROP_SHADOW} from '@dfs/styles/presets'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useDrawerOverlay} from '@dfs/useCases/screen/useDrawerOverlay'
import {useI18nService} from '@dfs/useCases/useService'
import {type ScreenProps, useNavigation} from '@platform/navigation'
import {Text} from '@platform/primitives'
import type {ReactNode} from 'react'
import {Animated, Pressable, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** A drawer from below, with whatever its opener puts into it. */
export function ModalOverlay({
  titleKey,
  children,
}: ScreenProps & {titleKey: string; children?: ReactNode}) {
  const i18nService = useI18nService()
  const {top} = useSafeAreaInsets()
  const {dismissOverlay} = useNavigation()
  const {dismiss, panResponder, animatedStyle} = useDrawerOverlay({
    dismissOverlay,
  })
  return (
    <Animated.View style={[themedStyles.screen, animatedStyle]}>
      <View style={{height: top}} />
      <Pressable
        accessible={false}
        style={themedStyles.above}
        onPress={dismiss}
      />
      <FixedShadow style={themedStyles.bar} {...panResponder.panHandlers}>
        <View style={themedStyles.side}>
          <PressableOpacity
            accessibilityLabel="Close"
            hitSlop={scaledWidth(12)}
            onPress={dismiss}
          >
            <CloseIcon width={scaledWidth(20)} color={COLORS.PRIMARY_TEXT} />
          </PressableOpacity>
        </View>
        <Text accessibilityRole="header" style={themedStyles.title}>
          {i18nService.t(titleKey)}
        </Text>
        <View style={themedStyles.side} />
      </FixedShadow>
      <View>{children}</View>
    </Animated.View>
  )
}

ModalOverlay.screenName = NAVIGATION_SCREENS.GENERAL.MODAL_OVERLAY

const CORNER = scaledWidth(12)

export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1},
    above: {flex: 1},
    bar: {
      ...DROP_SHADOW,
      shadowColor: COLORS.SHADOW,
      shadowOffset: {width: 0, height: -scaledWidth(3)},
      shadowOpacity: 0.25,
      flexDirection: 'row',
      alignItems: 'center',
      padding: scaledWidth(16),
      borderTopLeftRadius: CORNER,
      borderTopRightRadius: CORNER,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    side: {flex: 1, alignItems: 'flex-start'},
    title: {...Typography.TITLE, flexShrink: 1},
  },
})
