import {res} from '@app/constants/res'
import {Colors} from '@app/theme/Colors'
import {Button} from '@app/ui/Button'
import {useStatusBar} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {splash} from '@platform/splash'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect} from 'react'
import {ActivityIndicator, StyleSheet, View} from 'react-native'

/** In the place of what could not be fetched. */
export function LoadFailure({
  isRetrying = false,
  onRetry,
}: {
  isRetrying?: boolean
  onRetry: () => void
}) {
  const i18n = useI18n()
  useEffect(splash.hide, [])
  useStatusBar('dark')

  return (
    <View style={styles.page} accessibilityRole="alert">
      <Text style={styles.title}>{i18n.t('words.noConnection')}</Text>
      <Text style={styles.text}>
        {i18n.t('errorMessaging.core.14.content')}
      </Text>
      <Button
        containerStyle={styles.button}
        disabled={isRetrying}
        onPress={onRetry}
      >
        {isRetrying ? (
          <ActivityIndicator color={Colors.white} />
        ) : (
          <Text style={styles.label}>{i18n.t('failedContent.retry')}</Text>
        )}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
    backgroundColor: Colors.background,
  },
  title: {
    color: Colors.darkBlue,
    fontFamily: res.Fonts.SuperetteMedium,
    fontSize: 28,
  },
  text: {
    color: Colors.darkBlue,
    fontFamily: res.Fonts.FoundersGroteskRegular,
    fontSize: 18,
    textAlign: 'center',
  },
  button: {
    justifyContent: 'center',
    minHeight: 48,
    minWidth: 200,
    borderRadius: 12,
    backgroundColor: Colors.darkBlue,
  },
  label: {
    color: Colors.white,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: 18,
    textAlign: 'center',
  },
})
