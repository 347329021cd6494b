import {Navigation as theme} from '@app/theme/Navigation'
import {PeltoText} from '@app/ui/PeltoText'
import {StyleSheet, View} from 'react-native'
import {AppHeaderAdvertisementMobile} from './AppHeaderAdvertisementMobile'

/** The title of every golf screen, with the sponsor beside it. */
export function PeltoHeaderLogo() {
  return (
    <View style={styles.row}>
      <PeltoText i18nKey="root.header.label" style={theme.peltoNavHeader} />
      <AppHeaderAdvertisementMobile />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', flexDirection: 'row'},
})
