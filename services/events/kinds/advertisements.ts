/*
 * Declares the three advertisement events and the field bundles they carry. The three share the
 * tracking bundle, and an impression adds where the ad was shown.
 */
import {defineBundle} from '../EventBundle'
import type {EventKind} from '../EventKind'
import {id} from '../fields'
import {SchemaUtils} from '../SchemaUtils'

/**
 * The function itself is passed, not its result, so a new id is drawn for each sample.
 */
const drawn = {sample: SchemaUtils.getId}

export const AdTrackingBundle = defineBundle('adTracking', {
  adId: id('Advertisement Id', 'the advertisement’s id', drawn),
  userId: id('User Id', 'the user id under which the ad is tracked', drawn),
})

export const AdImpressionBundle = defineBundle('adImpression', {
  campaignId: id('Campaign Id', 'the id of the ad’s campaign', drawn),
  placementId: id(
    'Placement Id',
    'the id of the placement where the ad was shown',
    drawn,
  ),
})

/**
 * Completes one phrase into two sentences: "is clicked by the player" gives "An ad is clicked by
 * the player" and "Sent when an ad is clicked by the player".
 */
const onServer = (title: string, happening: string) => ({
  title,
  description: `An ad ${happening}`,
  generationTag: 'server' as const,
  generationCriteria: `Sent when an ad ${happening}`,
  isActive: true,
})

export const AdImpression: EventKind = {
  docData: onServer('Ad Impressions', 'is presented to the player'),
  bundles: [AdTrackingBundle, AdImpressionBundle],
}

export const AdClicked: EventKind = {
  docData: onServer('Ad Clicked', 'is clicked by the player'),
  bundles: [AdTrackingBundle],
}

export const AdConverted: EventKind = {
  docData: onServer('Ad Converted', 'has converted'),
  bundles: [AdTrackingBundle],
}
