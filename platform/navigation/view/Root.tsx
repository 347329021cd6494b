/*
 * Subscribes to the navigator's tree and redraws the app from it. Each layer becomes one page,
 * with callbacks that carry what the phone did back to the navigator, and the overlays are drawn
 * after the pages. Every page that reports its appearance raises a count, which tells the overlays
 * that something new may lie over them.
 */
import {start} from '@platform/async/start'
import {isIOS} from '@platform/device/os'
import {useEffect, useReducer, useSyncExternalStore} from 'react'
import {StatusBar} from 'react-native'
import {sawScreens} from '../appearances'
import {emit} from '../events'
import {display, Navigation, optionsOf, presentationOf} from '../navigator'
import {statusBarStyle} from '../options'
import {
  allStepsBack,
  type LayoutNode,
  layers,
  screensInSight,
  type Tree,
  trailInSight,
} from '../tree'
import {Frame} from './Frame'
import {LayoutView} from './LayoutView'
import {Overlays} from './Overlays'
import {Pages} from './Pages'
import {useSystemBack} from './useSystemBack'

/** Draws what the tree says: the root, the modals over it, the overlays over those. */
export function Root() {
  const tree = useSyncExternalStore(display.watch, display.current)
  useEffect(() => sawScreens(screensInSight(tree)), [tree])
  useSystemBack(allStepsBack(tree))
  const [cards, countCard] = useReducer((count: number) => count + 1, 0)

  return (
    <Frame>
      <Pages
        pages={layers(tree).map(layer => ({
          key: layer.key,
          ...modalManner(tree, layer),
          onAppeared: countCard,
          // Brings the tree into line; otherwise it would still hold a modal that is gone from the
          // display.
          onSwiped: () => start(Navigation.dismissModal(layer.key)),
          onSwipeRefused: () =>
            emit('modalDismissalAttempted', {componentId: layer.id}),
          content: <Layer tree={tree} layer={layer} />,
        }))}
      />
      <Overlays tree={tree} cards={cards} />
    </Frame>
  )
}

/**
 * The root neither moves nor swipes away. A modal takes its options from the trail in sight inside
 * it; only an explicit false forbids the swipe, a missing option allows it.
 */
function modalManner(tree: Tree, layer: LayoutNode) {
  if (layer === tree.root) {
    return {presentation: 'push', isStill: true, canSwipe: false} as const
  }
  const options = optionsOf(tree, trailInSight(layer))
  return {
    presentation: presentationOf(tree, layer),
    canSwipe: options.modal?.swipeToDismiss !== false,
  }
}

/**
 * A card gets light status bar text whatever its options say; only an explicit false hides the
 * bar.
 */
function Layer({tree, layer}: {tree: Tree; layer: LayoutNode}) {
  const options = optionsOf(tree, trailInSight(layer))
  // An iPhone's card ends below the status bar, over a dark ground.
  const isCard = isIOS && presentationOf(tree, layer) === 'modal'
  return (
    <>
      {/* The one that came last counts, so a closing modal gives the old look back. */}
      <StatusBar
        hidden={options.statusBar?.visible === false}
        barStyle={`${isCard ? 'light' : statusBarStyle(options)}-content`}
      />
      <LayoutView tree={tree} layer={layer} />
    </>
  )
}
