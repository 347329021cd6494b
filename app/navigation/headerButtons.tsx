/*
 * Supplies the buttons that stand in the corners of the headers: the player's picture, a back
 * arrow and a gear. The picture and the gear navigate by themselves, whereas the arrow leaves the
 * going back to the handler it is given. The two HeaderRight components settle where the gear
 * leads, and the one for leagues first asks the store whether to show it.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {hp, wp} from '@app/domain/screenShares'
import {useRedux} from '@app/store'
import {
  selectCurrentLeagueId,
  selectIsCurrentLeagueSubContest,
  selectUserImage,
} from '@app/store/selectors'
import {Colors} from '@app/theme/Colors'
import {AssetUtil} from '@app/ui/AssetUtil'
import {Button} from '@app/ui/Button'
import {Icon} from '@app/ui/Icon'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import {usePressGuard} from '@platform/async/usePressGuard'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'

/** In milliseconds. The second tap of a double tap would go back once more. */
const DOUBLE_TAP = 250

/** The player's own picture; it leads to the profile. */
export function ProfileCornerIcon() {
  const i18n = useI18n()
  const navigation = useNavigation()
  const config = useConfig()
  // Only the stored image is read here; its address is worked out with the configuration at each
  // render, so a change in either one reaches the picture.
  const image = useRedux(selectUserImage)
  return (
    <Button
      accessibilityLabel={i18n.t('words.profile')}
      containerStyle={styles.corner}
      onPress={() => navigation.navigate(res.Navigation.ProfileStack)}
    >
      <RoundedUserImageWithFallback
        imageUrl={AssetUtil.constructImageAssetURL({config, image})}
        size={40}
        resizeMode="cover"
        style={styles.avatar}
      />
    </Button>
  )
}

/**
 * Without onPress the arrow is still drawn, but pressing it does nothing.
 */
export function CustomBackWithOnPress({onPress}: {onPress?: () => void}) {
  const i18n = useI18n()
  // The guard gets the time of the press itself along with the action. With a limit of 250, a
  // second tap 100 ms after the first counts as part of a double tap, while one after 400 ms is a
  // press of its own.
  const once = usePressGuard(DOUBLE_TAP)
  return (
    <Button
      accessibilityLabel={i18n.t('words.back')}
      containerStyle={styles.back}
      hitSlop={8}
      onPress={({timeStamp}) => once(() => onPress?.(), timeStamp)}
    >
      <Icon name="chevron-left" size={28} color={Colors.neonPink} />
    </Button>
  )
}

export function SettingsIcon({
  destination,
}: {
  /**
   * Narrowed to two routes, so that a gear leading anywhere else fails to compile.
   */
  destination: 'LeagueSettingStack' | 'Settings'
}) {
  const i18n = useI18n()
  const navigation = useNavigation()
  return (
    <Button
      accessibilityLabel={i18n.t('words.settings')}
      containerStyle={styles.settings}
      hitSlop={8}
      onPress={() => navigation.navigate(destination)}
    >
      <Icon name="gear" size={30} color={Colors.neonPink} />
    </Button>
  )
}

export function HeaderRightToProfileSettings() {
  return <SettingsIcon destination={res.Navigation.Settings} />
}

/** A royale group has no settings. */
export function HeaderRightToLeagueSettings() {
  const leagueId = useRedux(selectCurrentLeagueId)
  const isRoyale = useRedux(selectIsCurrentLeagueSubContest)
  // Without a current league there are no settings to open either. Both selectors are read above
  // this return because hooks must run in the same order at every render.
  if (!leagueId || isRoyale) return null
  return <SettingsIcon destination={res.Navigation.LeagueSettingStack} />
}

/**
 * The back button's area grows with the screen while its arrow stays at 28, and hitSlop extends
 * the area that can be pressed by 8 on each side.
 */
const styles = StyleSheet.create({
  corner: {marginRight: 10},
  avatar: {borderWidth: 1},
  back: {
    height: hp(5),
    justifyContent: 'center',
    width: wp(15),
    zIndex: 100,
  },
  settings: {marginRight: 5},
})
