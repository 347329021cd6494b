/*
 * Lays out the profile's first page: the player, the sponsor, a fixed button to the leagues and
 * then the buttons held in the store, with the logo and links below the scrolled part. A
 * configured button hands its whole record to one press handler, which decides by the data what
 * happens. Support is the action that comes back to this page: the handler calls onSupport, the
 * state opens the chooser, and the chooser's onClose resets it.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {useRedux} from '@app/store'
import {selectUser} from '@app/store/selectors'
import {Colors} from '@app/theme/Colors'
import {panel, space} from '@app/theme/look'
import {Palette} from '@app/theme/Palette'
import {AssetUtil} from '@app/ui/AssetUtil'
import {ScrollView, Text} from '@platform/primitives'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ProfilePicture} from '../picture/ProfilePicture'
import {ProfileAdvertisementMobile} from './ProfileAdvertisementMobile'
import {ProfileButton} from './ProfileButton'
import {ProfileHomeBottom} from './ProfileHomeBottom'
import {SupportChooser} from './SupportChooser'
import {useProfileButtons} from './useProfileButtons'

export function ProfileHome() {
  useAnalytics(res.customAppEvents.profileView)
  const i18n = useI18n()
  const navigation = useNavigation()
  // They are shown in the order of the store. The _id serves as React's key, so it has to be
  // unique among them.
  const buttons = useRedux(state => state.component.profileButtons)
  const [isSupportOpen, setIsSupportOpen] = useState(false)
  // The hook has no modal of its own to show, so it gets this callback for the support action.
  const press = useProfileButtons({onSupport: () => setIsSupportOpen(true)})

  return (
    <View style={panel.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Player />
        <ProfileAdvertisementMobile containerStyle={styles.button} />
        <ProfileButton
          buttonText={i18n.t('lobby.home.peltoLeagues')}
          containerStyle={styles.button}
          onPress={() => navigation.navigate(res.Navigation.ProfileLeagues)}
        />
        {buttons.map(button => (
          <ProfileButton
            key={button._id}
            buttonText={button.details?.text && i18n.t(button.details.text)}
            containerStyle={styles.button}
            identifier={button.details?.identifier}
            onPress={() => press(button)}
          />
        ))}
      </ScrollView>
      <SupportChooser
        isOpen={isSupportOpen}
        onClose={() => setIsSupportOpen(false)}
      />
      <ProfileHomeBottom />
    </View>
  )
}

/**
 * Reads the config and the user itself, so a change of either doesn't by itself render the whole
 * page again. While the profile isn't there the name is blank, but the header keeps its size, as
 * that comes from the styles.
 */
function Player() {
  const config = useConfig()
  const {userId, profile} = useRedux(selectUser)
  return (
    <View style={styles.player}>
      <ProfilePicture
        userId={userId ?? ''}
        userImageUrl={AssetUtil.constructImageAssetURL({
          config,
          image: profile?.image,
        })}
        containerStyle={styles.picture}
      />
      <Text adjustsFontSizeToFit numberOfLines={1} style={styles.name}>
        {profile?.username}
      </Text>
    </View>
  )
}

/**
 * The header's height follows from its width: 351 wide gives 351 / 2.7 = 130 high, of which the
 * picture takes 78%, about 101. The name's flex gives it the width that is left, which is the
 * bound that a long name is shrunk to fit.
 */
const styles = StyleSheet.create({
  content: {alignItems: 'center', paddingVertical: space.gap},
  player: {
    alignItems: 'center',
    aspectRatio: 2.7,
    backgroundColor: Palette.profile.imageBackground,
    borderRadius: wp(50),
    flexDirection: 'row',
    gap: wp(4),
    marginBottom: wp(2.5),
    paddingHorizontal: wp(4),
    width: '90%',
  },
  picture: {height: '78%'},
  name: {
    color: Colors.white,
    flex: 1,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: wp(6.5),
    marginRight: wp(5),
  },
  button: {margin: wp(2.5)},
})
