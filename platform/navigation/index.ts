export {Covered, useIsInCovered} from './Covered'
export {Navigation} from './navigator'
export {
  NavigationProvider,
  navigationFor,
  useBarsInSight,
  useButtonPressed,
  useComponentId,
  useDidAppear,
  useDidDisappear,
  useIsCovered,
  useIsInSight,
  useModalDismissed,
  useNavigation,
  useOwnBar,
  useStatusBar,
  useWayBack,
} from './place'
export {preloadComponent} from './registry'
export type * from './types'
export {Inert} from './view/Inert'
