export {secureStore as earlierCredentials} from '@platform/secureStore'
