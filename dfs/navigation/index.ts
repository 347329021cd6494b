/** How the fantasy library and its host open, close and leave screens. */
export {setNavigationOptions} from './defaultOptions'
export * from './fantasySection'
export {showNagAlert, showPopup} from './messages'
export * from './modals'
export * from './openers'
export * from './roots'
export {adminDashboardOptions} from './titles'
