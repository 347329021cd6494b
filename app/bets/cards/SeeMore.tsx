/*
 * Draws the strip at the foot of a bet card, which opens the screen with all wagers on the
 * question. The params are passed on unchanged, so they have to be complete when they get here.
 */
import type {SeeMoreParams} from '@app/bets/seeMore/params'
import {routes} from '@app/constants/routes'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {useNavigation} from '@react-navigation/native'
import {StyleSheet} from 'react-native'

/** Leads to all wagers on a question. */
export function SeeMore({seeMoreData}: {seeMoreData: SeeMoreParams}) {
  const navigation = useNavigation()
  return (
    <Button
      containerStyle={styles.strip}
      onPress={() => navigation.navigate(routes.SeeMoreScreen, seeMoreData)}
    >
      <PeltoText i18nKey="questionComponent.seeMore" style={text.label} />
    </Button>
  )
}

/**
 * The line on top parts the strip from the last wager, which has no bottom border of its own.
 */
const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    borderTopColor: Colors.borderGray,
    borderTopWidth: StyleSheet.hairlineWidth,
    justifyContent: 'center',
    minHeight: 44,
  },
})
