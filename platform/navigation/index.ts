export {Navigation} from './navigator'
export {
  NavigationProvider,
  navigationFor,
  useButtonPressed,
  useComponentId,
  useDidAppear,
  useDidDisappear,
  useIsInSight,
  useModalDismissed,
  useNavigation,
} from './place'
export {preloadComponent} from './registry'
export type * from './types'
