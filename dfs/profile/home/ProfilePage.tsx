/*
 * Puts together the profile page: a header with photo, name and wallet, and below it a menu that
 * scrolls. The header stands outside the ScrollView, so it keeps its place while the menu moves.
 * Pulling the menu down fetches the wallet balance, but the result isn't passed on from here: the
 * wallet and the menu's withdraw row both read the balance from the store.
 */
import backgroundProfile from '@dfs/assets/backgroundProfile.png'
import poweredByVask from '@dfs/assets/powered_by_vask.png'
import {GamblingProblemFooter} from '@dfs/components/GamblingProblemFooter/GamblingProblemFooter'
import {List} from '@dfs/components/Lists/List'
import {TabBarBorder} from '@dfs/components/TabBars/TabBarBorder'
import {ProfilePhoto} from '@dfs/components/UserImage/ProfilePhoto'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {EditIcon} from '@dfs/icons/interface'
import {ProductSelect} from '@dfs/icons/ProductSelect'
import {openModalV2} from '@dfs/navigation/modals'
import {useStoreSelector} from '@dfs/store'
import {selectUserProfile} from '@dfs/store/selectors'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth, wp} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {useFetchWalletBalance} from '@dfs/useCases/wallet/useFetchWalletBalance'
import {useFreshBalance} from '@dfs/wallet/useFreshBalance'
import {start} from '@platform/async/start'
import {RefreshControl} from '@platform/list/RefreshControl'
import {Picture} from '@platform/picture'
import {ScrollView, Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {themedStyles} from './styles'
import {useProfileMenu} from './useProfileMenu'
import {Wallet} from './Wallet'

export function ProfilePage({componentId}: {componentId: string}) {
  const menu = useProfileMenu()
  const {isLoading, fetchWalletBalance} = useFetchWalletBalance()
  // Called for its effect alone, as nothing is returned to the page. Being a hook, it must run on
  // each render, outside any condition.
  useFreshBalance()
  return (
    <View style={themedStyles.page}>
      <Header componentId={componentId} />
      <ScrollView
        contentContainerStyle={themedStyles.menu}
        refreshControl={
          <RefreshControl
            refreshing={isLoading}
            tintColor={COLORS.SECONDARY_TEXT}
            onRefresh={() => start(fetchWalletBalance())}
          />
        }
      >
        <List data={menu} />
        <ProductSelect
          overrides={{
            [Products.ostrel]: (
              <Picture source={poweredByVask} style={themedStyles.partner} />
            ),
          }}
        />
        <GamblingProblemFooter />
      </ScrollView>
      <TabBarBorder />
    </View>
  )
}

/**
 * The id is only passed through to Wallet, which needs it to open the deposits. A long name
 * shrinks and is cut to one line, so the pencil stays beside it.
 */
function Header({componentId}: {componentId: string}) {
  const i18nService = useI18nService()
  // May be missing; the photo then gets no image and the name stays blank.
  const profile = useStoreSelector(selectUserProfile)
  // The pencil has no text of its own, so its label reuses the title of the modal it opens.
  return (
    <Picture source={backgroundProfile} style={themedStyles.header}>
      <View style={themedStyles.person}>
        <ProfilePhoto
          editable
          userImage={profile?.image}
          height={wp(20)}
          containerStyle={themedStyles.photo}
        />
        <View style={themedStyles.name}>
          <Text numberOfLines={1} style={themedStyles.username}>
            {profile?.username}
          </Text>
          <PressableOpacity
            accessibilityLabel={i18nService.t('profile.edit.username.header')}
            style={themedStyles.pencil}
            onPress={() =>
              openModalV2({screen: NAVIGATION_SCREENS.PROFILE.EDIT_USERNAME})
            }
          >
            <EditIcon width={scaledWidth(20)} color={COLORS.TERTIARY_TEXT} />
          </PressableOpacity>
        </View>
      </View>
      <Wallet parentComponentId={componentId} />
    </Picture>
  )
}
