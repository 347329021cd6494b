import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {hp, wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {createStackNavigator} from '@react-navigation/stack'
import {StyleSheet, View} from 'react-native'

function UpdateRequired() {
  const storeUrl = useConfig()?.defaults?.urls?.appStoreUrl
  return (
    <View style={styles.page}>
      <Button
        key="appStoreButton"
        containerStyle={styles.button}
        onPress={() => storeUrl && start(links.openURL(storeUrl))}
      >
        <PeltoText style={styles.label} i18nKey="words.updateRequired" />
      </Button>
    </View>
  )
}

const Stack = createStackNavigator<{minVersion: undefined}>()

/** All that a build shows which is too old for the back-end. */
export function MinVersion() {
  return (
    <Stack.Navigator screenOptions={{headerShown: false}}>
      <Stack.Screen name="minVersion" component={UpdateRequired} />
    </Stack.Navigator>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  button: {
    width: wp(80),
    paddingVertical: hp(3),
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 12,
    backgroundColor: Colors.darkBlue,
  },
  label: {
    color: Colors.white,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: hp(3),
    textAlign: 'center',
  },
})
