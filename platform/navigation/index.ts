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
  useHasLeft,
  useIsCovered,
  useIsInSight,
  useLeaving,
  useModalDismissed,
  useNavigation,
  useOwnBar,
  useStatusBar,
  useWayBack,
} from './place'
export {preloadComponent} from './registry'
export type * from './types'
export {Inert} from './view/Inert'
