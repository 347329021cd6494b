/*
 * Builds the sections of the profile's menu as plain data, which ProfilePage hands to a list. One
 * helper makes the rows, and some are then spread into a new object to add flags such as disabled
 * or hidden. The hook puts the array together anew on each render, so a change of role, balance or
 * review setting shows up in the flags without any state here. Rows lead to pushed screens, a
 * modal, a web view, outside links or an action.
 */
import type {ListSection} from '@dfs/components/Lists/ListSections'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {PlusIcon} from '@dfs/icons/interface'
import {
  CommentIcon,
  Discord,
  History,
  InviteFriends,
  RateApp,
  ResponsibleGamingLogo,
  Withdraw,
} from '@dfs/icons/menu'
import {Information} from '@dfs/icons/messages'
import {openModalV2, openWebView} from '@dfs/navigation/modals'
import {adminDashboardOptions} from '@dfs/navigation/titles'
import {useStoreSelector} from '@dfs/store'
import {selectUserBalance} from '@dfs/store/selectors'
import {scaledWidth} from '@dfs/styles/size'
import {useIsAdmin} from '@dfs/useCases/account/roles'
import {useShareFriendReferral} from '@dfs/useCases/referral/useShareFriendReferral'
import {useReviewApp} from '@dfs/useCases/support/useReviewApp'
import {useConfigService, useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {isBrowser} from '@platform/device/os'
import {links} from '@platform/links'
import {type ComponentLayout, useNavigation} from '@platform/navigation'
import type {ComponentType} from 'react'
import {themedStyles} from './styles'

const {ADMIN, HELP_CENTER, RESPONSIBLE_GAMING, WALLET} = NAVIGATION_SCREENS

/** Where the profile leads. */
export function useProfileMenu(): ListSection[] {
  const i18nService = useI18nService()
  const configService = useConfigService()
  const {push} = useNavigation()
  // While the link is loading, the invite row is marked as disabled.
  const {shareFriendReferral, isReferLinkLoading} = useShareFriendReferral()
  const {appStoreReviewEnabled, reviewApp} = useReviewApp()
  // Needed only to decide whether the withdraw row can be used.
  const balance = useStoreSelector(selectUserBalance)
  const isAdmin = useIsAdmin()

  const row = (
    key: string,
    i18nKey: string,
    Icon: ComponentType<{width: number; color: string}>,
    onPress: () => unknown,
  ) => ({
    key,
    text: i18nService.t(i18nKey),
    icon: <Icon width={scaledWidth(24)} color={themedStyles.menuIcon.color} />,
    // The function itself is handed to start, not its result, so a handler may return a promise or
    // nothing.
    onPress: () => start(onPress),
  })
  // Returns a handler. Calling push directly in the rows below would navigate during the render.
  const open = (page: ComponentLayout) => () => push(page)

  // Put together for everyone, but added to the menu only for admins.
  const adminButtons = {
    key: 'adminButtons',
    data: [
      row('adminLobby', 'profile.menu.admin', PlusIcon, () =>
        push({
          name: ADMIN.DASHBOARD,
          options: adminDashboardOptions({title: 'Admin Dashboard'}),
        }),
      ),
    ],
  }

  // For others an empty array is spread, which leaves no empty section behind. Withdrawing needs
  // an amount above zero: 25 enables the row, 0 disables it, and so does a missing balance,
  // because the chain then gives undefined and its negation is true.
  return [
    ...(isAdmin ? [adminButtons] : []),
    {
      key: 'contact',
      data: [
        {
          ...row(
            'invite',
            'profile.menu.invite',
            InviteFriends,
            shareFriendReferral,
          ),
          disabled: isReferLinkLoading,
        },
        {
          ...row('rate', 'profile.menu.rate', RateApp, () =>
            reviewApp({inAppReview: true}),
          ),
          // A browser has no store to rate it in.
          hidden: isBrowser || !appStoreReviewEnabled,
          rightIcon: 'external',
        },
      ],
    },
    {
      key: 'user',
      data: [
        row(
          'transactions',
          'profile.menu.transactions',
          History,
          open({name: WALLET.TRANSACTION_HISTORY}),
        ),
        {
          ...row(
            'withdraw',
            'profile.menu.withdraw',
            Withdraw,
            open({name: WALLET.WITHDRAWALS}),
          ),
          disabled: !balance?.withdrawableBalance.gt(0),
        },
        {
          ...row('discord', 'profile.menu.discord', Discord, () =>
            links.openURL(configService.getUrl('discord') ?? ''),
          ),
          rightIcon: 'external',
        },
      ],
    },
    {
      key: 'support',
      data: [
        row('faq', 'profile.menu.faq', Information, () =>
          openWebView({source: configService.getUrl('faq') ?? ''}),
        ),
        row(
          'contactCustomerSupport',
          'helpCenter.menu.contact',
          CommentIcon,
          () => openModalV2({screen: HELP_CENTER.CONTACT_SUPPORT}),
        ),
      ],
    },
    {
      key: 'service',
      data: [
        row(
          'responsible',
          'profile.menu.responsible',
          ResponsibleGamingLogo,
          open({name: RESPONSIBLE_GAMING.HOME}),
        ),
      ],
    },
  ]
}
