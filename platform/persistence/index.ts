export {PersistGate} from './PersistGate'
export {type Persistor, persist} from './persist'
export {restorable, restored} from './restorable'
