/*
 * Lists the royales of one contest that aren't closed as cards, with a button that depends on
 * whether the royale has started and whether the player has entered it.
 */
import type {GolfWorld} from '../golfWorld'
import {entryFor} from '../wagers/entries'

/** What the centre button says, and what it does. */
function buttonFor(isRunning: boolean, hasEntered: boolean) {
  // Once it runs the label is the same for everybody; only the action tells whether a place must
  // be reserved first.
  if (isRunning) {
    const action = hasEntered ? 'goToPlay' : 'reserveAndGoToPlay'
    return {text: 'playButton', action}
  }
  return hasEntered
    ? {text: 'reservedButton', action: 'alreadyReserved'}
    : {text: 'reserveButton', action: 'reserve'}
}

export function royaleCards(
  golf: GolfWorld,
  origin: string,
  contestId: string,
  userId: string,
  now: Date,
) {
  return [...golf.groups.values()].flatMap(({id, name, royale, status}) => {
    // Leagues have no `royale`, so they drop out here as well.
    if (royale?.contestId !== contestId || status === 'closed') return []
    const {startsAt, prize} = royale
    const hasEntered = !!entryFor(golf, contestId, userId, id)
    // The exact moment of the start already counts as running.
    const {text, action} = buttonFor(startsAt <= now, hasEntered)
    return {
      groupId: id,
      groupName: name,
      centerButtonI18nPath: `lobby.home.tarnelLive.${text}`,
      royaleCenterButtonActionVariant: action,
      displayDate: startsAt.toISOString(),
      prizeLabel: prize.label,
      backgroundImageUrl: `${origin}/media/backgrounds/royale.svg`,
    }
  })
}
