/*
 * Registers the game's screen, loaded only when it is needed, and then listens for links that open
 * it.
 */
import {wrapComponents} from '@dfs/navigation/wrapComponents'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {Navigation} from '@platform/navigation'
import {openGame, SCREEN} from './openGame'

/**
 * The id may hold letters, digits, underscores and hyphens. Anything after it, such as a slash or
 * a query, makes the link no match, and it is ignored.
 */
const LINK = /^vaskpelto:\/\/elimination-game\/([\w-]+)$/

/** For development: "vaskpelto://elimination-game/contest-mirell" opens that contest. */
export function openGameByLink(): void {
  Navigation.registerComponent(
    SCREEN,
    async () =>
      (await import('@dfs/navigation/ComponentWrapper')).EliminationGame,
    wrapComponents,
  )
  links.onEveryURL(({url}) => {
    const contestId = LINK.exec(url)?.[1]
    if (contestId) start(openGame(contestId))
  })
}
