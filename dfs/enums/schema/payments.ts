export {PaymentCardTypes, PaySafeEnv} from '../payments'
