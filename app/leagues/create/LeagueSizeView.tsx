/*
 * Shows the league sizes to choose from between a header and a footer. The sizes come from the
 * configuration or a built-in list, LeagueSizeOptions draws them, and the pressed one goes
 * straight to the caller, which decides what to do with it.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {panel, text} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import {ScrollView} from '@platform/primitives'
import {StyleSheet} from 'react-native'
import {choicePage} from './choicePage'
import {LeagueSizeOptions} from './LeagueSizeOptions'

/** Asks how many play in a league. */
export function LeagueSizeView({
  size,
  handleSizeSelect,
}: {
  /** Of a league that is there already. */
  size?: number
  handleSizeSelect: (size: number) => void
}) {
  // The built-in list steps in while the configuration or a part of it is absent; a configured
  // list is taken as it is, even an empty one.
  const allowedLeagueSizes =
    useConfig()?.defaults?.settings?.allowedLeagueSizes ??
    res.Groups.LeagueSizeOptions
  return (
    <ScrollView contentContainerStyle={choicePage.column} style={panel.page}>
      <PeltoText i18nKey="createLeague.size.header" style={choicePage.header} />
      <LeagueSizeOptions
        allowedLeagueSizes={allowedLeagueSizes}
        size={size}
        handleSizeSelect={handleSizeSelect}
      />
      <PeltoText i18nKey="createLeague.size.footer" style={styles.footer} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  footer: {...text.body, textAlign: 'center'},
})
