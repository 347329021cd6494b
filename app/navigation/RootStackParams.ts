import type {GolfRouteName} from '@app/constants/routes'

/** What each route is opened with; the screens know their own. */
type GolfRoutes = {[Name in GolfRouteName]: object | undefined}

declare global {
  namespace ReactNavigation {
    interface RootParamList extends GolfRoutes {}
  }
}
