/*
 * Shows the brand's logo above a row of links that open in the app's own web view. One list drives
 * the row: an entry's page is both React's key and the name under which the config holds the
 * address. The safe area's bottom inset is added as padding, so the links stay clear of the
 * system's gesture area.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {space} from '@app/theme/look'
import {Palette} from '@app/theme/Palette'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {useNavigation} from '@react-navigation/native'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {BrandLogo} from '../BrandLogo'

/**
 * The const assertion keeps each label and page as a literal type instead of a plain string, so
 * that the lookup in the config's urls can be checked by name.
 */
const pages = [
  {label: 'profile.officialRules', page: 'officialRules'},
  {label: 'profile.termsOfUse', page: 'terms'},
  {label: 'profile.privacyPolicy', page: 'privacy'},
] as const

/** The maker's logo, and what the player has agreed to. */
export function ProfileHomeBottom() {
  const navigation = useNavigation()
  // Undefined until the config is there. A press still navigates then, with an undefined uri.
  const urls = useConfig()?.defaults?.urls
  const {bottom} = useSafeAreaInsets()
  return (
    <View style={[styles.column, {paddingBottom: bottom}]}>
      <BrandLogo />
      <View style={styles.links}>
        {pages.map(({label, page}) => (
          <Button
            key={page}
            accessibilityRole="link"
            containerStyle={styles.link}
            onPress={() =>
              navigation.navigate(res.Navigation.ProfileWebView, {
                uri: urls?.[page],
              })
            }
          >
            <PeltoText i18nKey={label} style={styles.label} />
          </Button>
        ))}
      </View>
    </View>
  )
}

/**
 * The minimum height makes a link's area to press much taller than its text of size 15.
 */
const styles = StyleSheet.create({
  column: {alignItems: 'center', paddingTop: space.line},
  links: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '95%',
  },
  link: {justifyContent: 'center', minHeight: 44, paddingHorizontal: 8},
  label: {
    color: Palette.profile.linkColor,
    fontFamily: res.Fonts.FoundersGroteskRegular,
    fontSize: 15,
  },
})
