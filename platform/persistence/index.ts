export {PersistGate} from './PersistGate'
export {persist, type Saved} from './persist'
export {restorable, restored} from './restorable'
