export {Navigation} from './navigator'
export {
  NavigationProvider,
  navigationFor,
  useComponentId,
  useDidAppear,
  useDidDisappear,
  useIsInSight,
  useNavigation,
} from './place'
export {preloadComponent} from './registry'
export type * from './types'
