export {PersistGate} from './PersistGate'
export {type Persistor, persist, type Saved} from './persist'
export {restorable, restored} from './restorable'
