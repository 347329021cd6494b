import {Boundary} from '@platform/boundary'
import {TryLater} from '@platform/boundary/TryLater'
import {type ReactNode, Suspense, use, useEffect} from 'react'
import {screenDrawn} from '../appearances'
import {emit} from '../events'
import {NavigationProvider} from '../place'
import {forgetFailure, loadComponent} from '../registry'
import type {ScreenNode} from '../tree'
import type {Appearance, BarComponent} from '../types'

/** Waits for the component's code when it has not arrived. */
export function useRegistered(
  name: string,
): Awaited<ReturnType<typeof loadComponent>> {
  const found = loadComponent(name)
  return found instanceof Promise ? use(found) : found
}

/** A screen or an overlay, with the values that its opener passed. */
export function RegisteredScreen({screen}: {screen: ScreenNode}) {
  const {shown: Shown} = useRegistered(screen.name)
  return (
    <NavigationProvider componentId={screen.id} instance={screen.key}>
      <Shown {...screen.passProps} componentId={screen.id} />
      <Drawn instance={screen.key} />
    </NavigationProvider>
  )
}

/** Stands after the screen, so its effect runs when the screen's own have run. */
function Drawn({instance}: {instance: string}) {
  useEffect(() => screenDrawn(instance), [instance])
  return null
}

/** A title or button of a top bar. One that fails leaves its place empty for a while. */
export function BarPart({
  part,
  type,
}: {
  part: BarComponent
  type: Exclude<Appearance['componentType'], 'Component'>
}): ReactNode {
  return (
    <Boundary
      fallback={retry => <TryLater onRetry={retry} />}
      onError={() => forgetFailure(part.name)}
    >
      <Suspense fallback={null}>
        <LoadedPart part={part} type={type} />
      </Suspense>
    </Boundary>
  )
}

function LoadedPart({part, type}: Parameters<typeof BarPart>[0]) {
  const {shown: Shown} = useRegistered(part.name)
  const componentId = part.id ?? part.name
  useEffect(() => {
    emit('didAppear', {
      componentId,
      instance: componentId,
      componentName: part.name,
      componentType: type,
    })
  }, [componentId, part.name, type])
  return <Shown {...part.passProps} componentId={componentId} />
}
