import {start} from '@platform/async/start'
import {useEffect, useSyncExternalStore} from 'react'
import {StatusBar} from 'react-native'
import {sawScreens} from '../appearances'
import {emit} from '../events'
import {display, Navigation, optionsOf} from '../navigator'
import {
  isAsking,
  type LayoutNode,
  layers,
  screensInSight,
  stepsBack,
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
  useSystemBack(stepsBack(tree), isAsking(tree))

  return (
    <Frame>
      <Pages
        pages={layers(tree).map(layer => ({
          key: layer.key,
          ...modalManner(tree, layer),
          onSwiped: () => start(Navigation.dismissModal(layer.key)),
          onSwipeRefused: () =>
            emit('modalDismissalAttempted', {componentId: layer.id}),
          content: <Layer tree={tree} layer={layer} />,
        }))}
      />
      <Overlays tree={tree} />
    </Frame>
  )
}

const PRESENTATIONS = {
  default: 'modal',
  fullScreen: 'fullScreenModal',
  overCurrentContext: 'transparentModal',
} as const

function modalManner(tree: Tree, layer: LayoutNode) {
  if (layer === tree.root) {
    return {presentation: 'push', isAnimated: false, canSwipe: false} as const
  }
  const options = optionsOf(tree, trailInSight(layer))
  return {
    presentation: PRESENTATIONS[options.modalPresentationStyle ?? 'default'],
    isAnimated: options.animations?.showModal?.enabled !== false,
    canSwipe: options.modal?.swipeToDismiss !== false,
  }
}

function Layer({tree, layer}: {tree: Tree; layer: LayoutNode}) {
  const {statusBar} = optionsOf(tree, trailInSight(layer))
  return (
    <>
      {/* The one that came last counts, so a closing modal gives the old look back. */}
      {layer !== tree.root && (
        <StatusBar
          hidden={statusBar?.visible === false}
          barStyle={
            statusBar?.style === 'dark' ? 'dark-content' : 'light-content'
          }
        />
      )}
      <LayoutView tree={tree} layer={layer} />
    </>
  )
}
