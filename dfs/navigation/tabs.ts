/*
 * Builds the stacks under the fantasy section's bottom tabs, one builder for each kind of tab. The
 * edition's order is settled once, when the module loads; tabStacks then calls the builders in
 * that order, anew for each opening of the section. The same order answers placeOf, so a tab's
 * index there agrees with where its stack stands. Labels, icons and one of the screens also depend
 * on the product, and are chosen while a builder runs.
 */
import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'
import {COLORS} from '@dfs/styles/colors'
import type {Options, StackLayout} from '@platform/navigation'
import type {ImageSourcePropType} from 'react-native'
import avatarIcon from '../assets/Avatar.png'
import arrowLeftIcon from '../assets/arrowLeft.png'
import lobbyIcon from '../assets/Lobby.png'
import myContestsIcon from '../assets/MyContests.png'
import moreGamesIcon from '../assets/moreGames.png'
import promoIcon from '../assets/promoIcon.png'
import trophyIcon from '../assets/Trophy.png'
import vaskIcon from '../assets/VaskIcon.png'

const tab = (text: string, icon: ImageSourcePropType): Options => ({
  bottomTab: {text, icon},
})
/**
 * Shared by several stacks, so spread it or pass it on, but don't change it.
 */
const noTopBar: Options = {topBar: {visible: false}}

const pickEm = (): StackLayout => ({
  stack: {
    children: [
      {
        id: NAVIGATION_ROOTS.LOBBY,
        name: NAVIGATION_SCREENS.LOBBY.PICK_EM,
        options: {
          topBar: {
            leftButtons: [
              {
                id: 'goBackToPelto',
                icon: arrowLeftIcon,
                accessibilityLabel: 'Back',
              },
            ],
          },
        },
      },
    ],
    options: tab(
      "Pick 'Em",
      Product.select({[Products.ostrel]: lobbyIcon, default: vaskIcon}),
    ),
  },
})

const moreGames = (): StackLayout => ({
  stack: {
    children: [
      {
        id: NAVIGATION_ROOTS.MORE_GAMES,
        name: NAVIGATION_SCREENS.LOBBY.HOME,
        // The section's live events and services stand in it.
        options: {...noTopBar, restsWhenHidden: false},
      },
    ],
    options: tab(
      Product.select({[Products.ostrel]: 'Lobby', default: 'More Games'}),
      moreGamesIcon,
    ),
  },
})

/**
 * Spells out its bottomTab instead of calling tab(), because the badge colour belongs in the same
 * object: spreads are shallow, and a second bottomTab would replace the text and icon.
 */
const entries = (): StackLayout => ({
  stack: {
    children: [
      {
        id: NAVIGATION_ROOTS.MY_CONTESTS,
        name: Product.select({
          [Products.global]: NAVIGATION_SCREENS.ADMIN.DASHBOARD,
          default: NAVIGATION_SCREENS.MY_CONTESTS.HOME,
        }),
        options: noTopBar,
      },
    ],
    options: {
      bottomTab: {
        text: Product.select({
          [Products.global]: 'Admin Dashboard',
          default: 'Entries',
        }),
        icon: myContestsIcon,
        badgeColor: COLORS.ERROR_ON_DARK,
      },
    },
  },
})

const recentWins = (): StackLayout => ({
  stack: {
    children: [
      {
        id: NAVIGATION_ROOTS.COMMUNITY,
        name: NAVIGATION_SCREENS.COMMUNITY.HOME,
        options: noTopBar,
      },
    ],
    options: tab('Recent Wins', trophyIcon),
  },
})

/**
 * Here the id names the stack, not the screen in it as in the builders above.
 */
const more = (): StackLayout => ({
  stack: {
    id: NAVIGATION_ROOTS.PROFILE,
    children: [{name: NAVIGATION_SCREENS.PROFILE.HOME}],
    options: tab('More', avatarIcon),
  },
})

/**
 * The two spreads can't overwrite each other: one brings topBar, the other bottomTab.
 */
const promos = (): StackLayout => ({
  stack: {
    id: NAVIGATION_ROOTS.PROMOS,
    children: [{name: NAVIGATION_SCREENS.PROMOS.HOME}],
    options: {...noTopBar, ...tab('Promos', promoIcon)},
  },
})

/**
 * Its keys make up Tab, so the orders below can name just these builders. A builder added here
 * stays out of sight until an order lists it: promos stands in one edition's order alone.
 */
const TABS = {pickEm, moreGames, entries, recentWins, more, promos}

export type Tab = keyof typeof TABS

/** The edition's tabs; the first one shows first. */
const order = Product.select<readonly Tab[]>({
  [Products.ostrel]: ['moreGames', 'pickEm', 'entries', 'recentWins', 'promos'],
  [Products.global]: ['pickEm', 'moreGames', 'entries', 'more'],
  default: ['pickEm', 'moreGames', 'entries', 'recentWins', 'more'],
})

/**
 * With the orders above, 'entries' has place 2 in each edition, while 'moreGames' has 0 for ostrel
 * and 1 elsewhere.
 */
export const tabStacks = (): StackLayout[] => order.map(tab => TABS[tab]())

/** Its place among the edition's tabs; -1, which selects nothing, where it is missing. */
export const placeOf = (tab: Tab): number => order.indexOf(tab)
