import {start} from '@platform/async/start'
import {Boundary} from '@platform/boundary'
import {Suspense} from 'react'
import {StyleSheet, View} from 'react-native'
import {Navigation, optionsOf} from '../navigator'
import {colourOf} from '../options'
import {questionIn, type ScreenNode, type Tree} from '../tree'
import {OverlayLayer} from './OverlayLayer'
import {RegisteredScreen} from './Registered'

export function Overlays({tree, cards}: {tree: Tree; cards: number}) {
  if (!tree.overlays.length) return null
  return (
    <OverlayLayer question={questionIn(tree)?.key} cards={cards}>
      {tree.overlays.map(overlay => (
        <Overlay key={overlay.key} tree={tree} overlay={overlay} />
      ))}
    </OverlayLayer>
  )
}

function Overlay({tree, overlay}: {tree: Tree; overlay: ScreenNode}) {
  const options = optionsOf(tree, [overlay])
  return (
    <View
      // Phones make no view of one that draws nothing, and this one may have to take touches.
      collapsable={false}
      style={[
        StyleSheet.absoluteFill,
        !options.overlay?.interceptTouchOutside && styles.open,
        {
          backgroundColor: colourOf(
            overlay.options.layout?.componentBackgroundColor,
          ),
        },
      ]}
    >
      <Boundary
        // A broken pop-up must not lock the screens under it.
        onError={() => start(Navigation.dismissOverlay(overlay.key))}
      >
        <Suspense fallback={null}>
          <RegisteredScreen screen={overlay} />
        </Suspense>
      </Boundary>
    </View>
  )
}

const styles = StyleSheet.create({
  // Takes only the touches on what it draws. Browsers know this from a sheet alone.
  open: {pointerEvents: 'box-none'},
})
