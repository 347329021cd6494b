/*
 * Lays out a dialog that sits at the bottom of the screen, with a title bar, an optional head and
 * the caller's content. The caller creates the drawer state with useDrawerOverlay and passes it
 * in; its animated style moves the whole screen-high view, and its dismiss serves both the free
 * area above and the cross. The pan handlers sit on the head alone, so touches on the content
 * below don't start a pull there.
 */
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {CloseIcon} from '@dfs/icons/interface'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {DROP_SHADOW} from '@dfs/styles/presets'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import type {useDrawerOverlay} from '@dfs/useCases/screen/useDrawerOverlay'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import type {ReactNode} from 'react'
import {Animated, Pressable, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** Comes up from below; a tap above it, its cross and a pull on its head close it. */
export function Drawer({
  drawer: {dismiss, panResponder, animatedStyle},
  title,
  head,
  corner = scaledWidth(12),
  children,
}: {
  /**
   * Has to come from the caller's own hook call, since nothing in here opens the drawer or holds
   * its state.
   */
  drawer: ReturnType<typeof useDrawerOverlay>
  /**
   * Also the dialog's accessible name, so it should make sense when read alone.
   */
  title: string
  /** Below the title, and part of what can be pulled. */
  head?: ReactNode
  /** The radius of the upper corners. */
  corner?: number
  children?: ReactNode
}) {
  const i18nService = useI18nService()
  // Becomes an empty strip of fixed height, which keeps the tappable area and the drawer itself
  // below the status bar or notch.
  const {top} = useSafeAreaInsets()
  const corners = {borderTopLeftRadius: corner, borderTopRightRadius: corner}
  return (
    <Animated.View
      role="dialog"
      aria-label={title}
      style={[themedStyles.screen, animatedStyle]}
    >
      <View style={{height: top}} />
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={themedStyles.above}
        onPress={dismiss}
      />
      <FixedShadow
        style={[themedStyles.head, corners]}
        {...panResponder.panHandlers}
      >
        <View style={[themedStyles.bar, !head && themedStyles.barAlone]}>
          <View style={themedStyles.side}>
            <PressableOpacity
              accessibilityLabel={i18nService.t('labels.close')}
              hitSlop={scaledWidth(12)}
              onPress={dismiss}
            >
              <CloseIcon width={scaledWidth(20)} color={COLORS.PRIMARY_TEXT} />
            </PressableOpacity>
          </View>
          <Text accessibilityRole="header" style={themedStyles.title}>
            {title}
          </Text>
          <View style={themedStyles.side} />
        </View>
        {head}
      </FixedShadow>
      {children}
    </Animated.View>
  )
}

/**
 * The area above takes the free height and so pushes the head and content to the bottom. Both
 * sides of the bar grow equally, the right one empty, which keeps the title centred although only
 * the left has a cross. The shadow's negative offset casts it upwards, and barAlone adds the
 * bottom padding that a head would otherwise make needless.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1},
    above: {flex: 1},
    head: {
      ...DROP_SHADOW,
      shadowColor: COLORS.SHADOW,
      shadowOffset: {width: 0, height: -scaledWidth(3)},
      shadowOpacity: 0.25,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingTop: scaledWidth(16),
      paddingHorizontal: scaledWidth(16),
    },
    barAlone: {paddingBottom: scaledWidth(16)},
    side: {flex: 1, alignItems: 'flex-start'},
    title: {...Typography.TITLE, flexShrink: 1},
  },
})
