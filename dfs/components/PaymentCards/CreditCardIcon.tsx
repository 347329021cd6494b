/*
 * Picks a brand's icon from its card type code, at the width given. Several codes can share an
 * icon, and an unknown or missing type gets the generic card, so callers needn't check the code
 * first.
 */
import {PaymentCardTypes} from '@dfs/enums/payments'
import {
  AmexIcon,
  DiscoverIcon,
  GenericCardIcon,
  JCBIcon,
  MasterCardIcon,
  VisaIcon,
} from '@dfs/icons/cards'
import {COLORS} from '@dfs/styles/colors'

const {AM, DI, JC, MC, MD, VD, VE, VI} = PaymentCardTypes

/** The badge of a card's brand. */
export function CreditCardIcon({type, width}: {type?: string; width: number}) {
  switch (type) {
    case AM:
      return <AmexIcon width={width} />
    case DI:
      return <DiscoverIcon width={width} />
    case JC:
      return <JCBIcon width={width} />
    case MC:
    case MD:
      return <MasterCardIcon width={width} />
    case VD:
    case VE:
    case VI:
      return <VisaIcon width={width} />
    default:
      return <GenericCardIcon width={width} color={COLORS.PRIMARY_TEXT} />
  }
}
