/*
 * Builds a configuration object from the origin passed in and a callback that gives the stream
 * addresses. configurationFor puts the defaults together from small helpers for pages, pictures
 * and help links, and spreads settingsOf last, so that a key it shares with the defaults above
 * takes its value. The changes are merged over the result at the end. The check against
 * RemoteConfig covers only the document before that merge, so it says nothing about the shape
 * after a change.
 */
import type {RemoteConfig} from '@services/shared/RemoteConfig'
import merge from 'lodash/merge'
import type {StreamKind} from '../streams/Streams'
import type {ConfigurationChange} from './configurationWorld'
import {settingsOf} from './settings'

/** The one published version of the texts; all others are missing. */
export const TEXTS_VERSION = 3

/** Whatever the golf side may read has to be named, even if only as left to the app. */
type Complete<Setting> = Setting extends readonly unknown[] | string | number
  ? Setting
  : Setting extends object
    ? {
        /**
         * Required takes away the optional mark, so leaving out a key is a type error, while
         * undefined remains a legal value; that is why assetsOf can write `continuePlayModal:
         * undefined`. The index signature lets further names pass that RemoteConfig doesn't
         * declare.
         */
        [Name in keyof Required<Setting>]:
          | Complete<NonNullable<Setting[Name]>>
          | undefined
      } & {[more: string]: unknown}
    : Setting

/**
 * Stands both in the defaults and in progressiveElimination, so that the two group ids agree.
 */
export const GROUP_ID = 'pelto-everyone'

/**
 * One document for both games. All addresses are made from the host that was
 * asked, so that several servers run side by side.
 */
export function configurationFor(
  origin: string,
  streamUrl: (kind: StreamKind) => string,
  changes: ConfigurationChange[],
) {
  const provider = (name: string) => `${origin}/media/providers/${name}.svg`
  const document = {
    tenantId: 'quorin',
    productId: 'pelto',
    apiUrl: origin,
    squad: {entryFeeValues: [100, 500, 1000, 2000]},
    defaults: {
      groupId: GROUP_ID,
      urls: {
        ...urlsOf(origin),
        contestSSEUrl: streamUrl('contest'),
        clientBackendSSEUrl: streamUrl('clientBackend'),
        groupSSEUrl: streamUrl('group'),
      },
      minimumVersions: {
        app: 1,
        localizationText: TEXTS_VERSION,
        platformSpecific: {android: 1, ios: 1, web: 1},
      },
      assets: assetsOf(origin),
      providers: {
        email: provider('email'),
        facebook: provider('facebook'),
        google: provider('google'),
        apple: provider('apple'),
      },
      progressiveElimination: {
        groupId: GROUP_ID,
        urls: {
          api: origin,
          clientBackend: `${origin}/elimination`,
          contestSSEUrl: streamUrl('contest'),
          deepLink: 'https://pelto.test/mirell',
          preWaitingRoomVideo: `${origin}/elimination/waiting.mp4`,
        },
        colorScheme: {light: {}, dark: {}},
        sequenceAnimationStart: 3,
        timerSoundDelay: 1500,
      },
      responsibleGaming: responsibleGamingOf(origin),
      ...settingsOf(),
    },
  } satisfies Complete<RemoteConfig>
  // merge writes into `document` and applies the changes in order, so a later one wins. A null
  // replaces a value, as the scenario withoutWalletUrl needs, but an undefined leaves the existing
  // value in place. Arrays are merged by index: a change of entryFeeValues to [50] gives [50, 500,
  // 1000, 2000], not [50].
  return merge(document, ...changes)
}

/**
 * Some names share one address, as clientBackend and graphql do, so when a route moves, each name
 * that leads to it has to follow.
 */
function urlsOf(origin: string) {
  const page = (name: string) => `${origin}/pages/${name}`
  return {
    api: origin,
    wallet: origin,
    payment: origin,
    sportsbook: origin,
    clientBackendUrl: origin,
    clientBackend: `${origin}/api/v1/graphql`,
    graphql: `${origin}/api/v1/graphql`,
    configServiceUrl: origin,
    groupService: origin,
    localization: `${origin}/localization`,

    media: `${origin}/media`,
    userContent: `${origin}/user-content`,
    groups: `${origin}/media/groups`,
    playerImages: `${origin}/media/golfers`,
    newAssets: `${origin}/media`,
    adAssets: `${origin}/media/ads`,

    terms: page('terms'),
    privacy: page('privacy'),
    officialRules: page('rules'),
    faq: page('faq'),
    faqContent: page('faq'),
    howToPlay: page('how-to-play'),
    wheelsHowToPlay: page('how-to-play-wheels'),
    squadHowToPlay: page('how-to-play-squad'),
    gameScoreHowToPlay: page('how-to-play-game-score'),
    multiSportHowToPlay: page('how-to-play-multi-sport'),
    vaskLandingPage: page('about'),
    discord: page('community'),
    securePhotoIdUpload: page('photo-id'),
    moneyline: `${origin}/pages/moneyline.js`,
    infoPopups: `${origin}/pages`,
    ondrelWebViewUrl: `${origin}/trifecta`,

    supportEmail: 'mailto:support@pelto.test',
    appStoreUrl: page('store'),
    iosAppStore: page('store'),
    androidAppStore: page('store'),
    appStoreRatingUrl: page('store'),
  }
}

function assetsOf(origin: string) {
  // picture('royale') ends in /media/backgrounds/royale.svg. The two onboarding pictures lie in
  // another folder and are written out in full.
  const picture = (name: string) => `${origin}/media/backgrounds/${name}.svg`
  return {
    ondrelCardBackground: picture('trifecta'),
    trifectaCardTitle: picture('trifecta-title'),
    royaleCardBackground: picture('royale'),
    royaleCardTitle: picture('royale-title'),
    continuePlayModal: undefined,
    onboardingNotification: `${origin}/media/prompts/notifications.svg`,
    onboardingLocation: `${origin}/media/prompts/location.svg`,
  }
}

function responsibleGamingOf(origin: string) {
  // Adds `help-`, unlike the helper of the same name in urlsOf: page('council') ends in
  // /pages/help-council.
  const page = (name: string) => `${origin}/pages/help-${name}`
  return {
    nationalCouncilProblemGaming: page('council'),
    nationalSuicidePrevention: page('suicide-prevention'),
    gamblersAnonymous: page('gamblers-anonymous'),
    gamAnon: page('gam-anon'),
    pennsylvaniaDepartmentDrugAlcoholGamblingDisorderTreatmentProviderList:
      page('treatment-providers'),
    pgcbOfficeCompulsiveProblemGambling: page('compulsive-gambling'),
    pgcbSelfExclusion: page('self-exclusion'),
    pennsylvaniaProblemGamblingPdf: page('responsible-gaming'),
    pennsylvaniaSelfExclusionPdf: page('self-exclusion-form'),
    phoneUrl: 'tel:18004262537',
    rorozozHealth: page('treatment'),
  }
}
