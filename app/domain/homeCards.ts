import {
  type HomeGroupCardBodyTypes,
  type HomeGroupCardControlDisplayVariant,
  RoyaleCenterButtonActionVariant,
  type TrifectaContestCardPrimaryButtonVariant,
} from '@app/constants/variants'
import type {TextKey} from '@services/i18n/I18nManager'

/** The server builds the home screen's cards; any of their fields may be missing. */

export type HomeTrifectaCard = {
  contestId: string
  contestName?: string
  prizeImageUrl?: string
  prizeText?: string
  /** The button's label. */
  primaryButtonI18nPath?: TextKey
  primaryButtonActionVariant?: TrifectaContestCardPrimaryButtonVariant
  backgroundImageUrl?: string
  /** The card counts down to it. */
  displayDate?: string
  entryId?: string
  extendedFields?: {
    guaranteedPrizes?: unknown
    firstPlacePrize?: unknown
    secondPlacePrize?: unknown
    thirdPlacePrize?: unknown
  }
}

export type HomeRoyaleCard = {
  groupId: string
  groupName?: string
  centerButtonI18nPath?: string
  royaleCenterButtonActionVariant?: RoyaleCenterButtonActionVariant
  displayDate?: string
  prizeLabel?: string
  /** Comes only with the whole home screen. */
  backgroundImageUrl?: string
}

/** A royale's card knows its players before their entries are read. */
export const hasEntered = ({
  royaleCenterButtonActionVariant: action,
}: HomeRoyaleCard): boolean =>
  action === RoyaleCenterButtonActionVariant.goToPlay ||
  action === RoyaleCenterButtonActionVariant.alreadyReserved

type HomeGroupCardMember = {
  displayName?: string
  avatarURL?: string
  score?: number | string
}

export type HomeGroupCard = {
  groupId: string
  groupName?: string
  groupStatusVariant?: string
  cardBody?: {
    bodyTypeVariant?: HomeGroupCardBodyTypes
    cardBodyCenteri18nPath?: string
    playersNeeded?: number
    leftMember?: HomeGroupCardMember
    rightMember?: HomeGroupCardMember
    winner?: HomeGroupCardMember
  }
}

type Switch = {enabled: boolean}

/** As the server names and sends them. */
export type HomeScreenControls = {
  HomeGroupControl: {left?: Switch; right?: Switch}
  HomeGroupCardControl: {
    cardDisplayVariant?: HomeGroupCardControlDisplayVariant
    groupCards?: HomeGroupCard[]
  }
  HomeRoyaleControl: {homeRoyaleCards?: HomeRoyaleCard[]}
  HomeTrifectaCardControl: {cards?: HomeTrifectaCard[]}
}
