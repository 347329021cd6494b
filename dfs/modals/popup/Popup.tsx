import {HostText} from '@dfs/components/TextWrapper/HostText'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {PopupOptions} from '@dfs/setup/hostTypes'
import {COLORS} from '@dfs/styles/colors'
import {Typography} from '@dfs/styles/typography'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import type {ReactNode} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'

export function Popup({title, content, buttons = [], children}: PopupOptions) {
  const {dismissOverlay} = useNavigation()
  return (
    <View style={styles.backdrop} testID="popup">
      <View style={styles.card} accessibilityRole="alert">
        <HostText text={title} style={styles.title} />
        <HostText text={content} style={styles.content} />
        {children as ReactNode}
        <View style={buttons.length > 2 ? styles.column : styles.row}>
          {buttons.map((button, index) => (
            <Pressable
              // biome-ignore lint/suspicious/noArrayIndexKey: they keep their places
              key={index}
              testID={`popup-button-${button.type}-${index}`}
              accessibilityRole="button"
              style={[
                styles.button,
                buttons.length <= 2 && styles.share,
                button.type === 'primary' && styles.primary,
              ]}
              onPress={() => {
                start(dismissOverlay())
                start(() => button.onPress?.())
              }}
            >
              <HostText
                text={button.text}
                style={[
                  styles.label,
                  button.type === 'primary' && styles.primaryLabel,
                ]}
              />
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  )
}

Popup.screenName = NAVIGATION_SCREENS.GENERAL.POPUP

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: COLORS.OVERLAY_OPACITY,
  },
  card: {
    width: '100%',
    padding: 16,
    gap: 12,
    borderRadius: 6,
    backgroundColor: COLORS.BASE_SURFACE,
  },
  title: Typography.TITLE,
  content: {...Typography.PARAGRAPH, textAlign: 'center'},
  row: {flexDirection: 'row', gap: 9},
  column: {gap: 10},
  button: {
    padding: 12,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: COLORS.BRAND_PRIMARY,
    alignItems: 'center',
  },
  share: {flex: 1},
  primary: {backgroundColor: COLORS.BRAND_PRIMARY},
  label: Typography.BUTTON,
  primaryLabel: {color: COLORS.WHITE},
})
