/*
 * Supplies the English wording for card entry, deposits, saved payment methods, transaction
 * history and withdrawals as one constant tree. Placeholders in double braces stay in the strings
 * until a text is looked up with its values. The strings in backticks additionally take in
 * settings.supportEmail, which is read a single time, while the module loads. The settings must
 * therefore be ready before this module is imported, and a later change to the address does not
 * reach these texts.
 */
import {settings} from '@platform/settings'

/**
 * Wording here tells users whether to repeat a payment, so similar texts are not interchangeable:
 * withdrawals.errors.notPaid invites a new request, while unconfirmed forbids one because the
 * money may be on its way, and successButBalanceFailure reports a deposit that did go through.
 * ccButtonAmount must stay in ordinary quotes, since in backticks its dollar sign and brace would
 * start an expression. The && and ## marks stand in pairs around a span and are plain characters
 * at this point. The 'Withdrawing:' line is held separately in four places, so a change has to be
 * made in each.
 */
export const wallet = {
  cardAbbreviations: {
    AM: 'AMEX',
    DI: 'DISC',
    JC: 'JCB',
    MC: 'MC',
    MD: 'MA',
    SO: 'SOLO',
    VD: 'VISA',
    VE: 'VISA',
    VI: 'VISA',
    default: '\u200e',
  },
  creditCardInput: {
    cardError: 'There was an issue with your card',
    cvv: 'CVV',
    expMonth: 'MM',
    expYear: 'YY',
    expiryDate: 'MM / YY',
    name: 'NAME ON CARD',
    number: 'CARD NUMBER',
    paySafeLoadFailure:
      'Card processing is unavailable at this time. Please try again later.',
    unsupporatedCardError:
      'Sorry we do not accept this credit card type at this time.',
    zipCode: 'ZIP CODE',
    cvvInfo: {
      button: 'OK',
      content:
        'A 3-digit number on the right side of the signature panel.\nFor American Express cards, it will be 4 digits and may be on the front of the card.',
      title: 'What is CVV?',
    },
  },
  deposit: {
    ageVerificationError:
      'You are not old enough to play in your current state.',
    button: 'DEPOSIT',
    // biome-ignore lint/suspicious/noTemplateCurlyInString: a dollar sign before a value
    ccButtonAmount: 'DEPOSIT ${{depositAmount}}',
    customDepositAmount: 'CUSTOM',
    depositAmount: '+{{amount, formatCurrency}}',
    processing: 'Processing...',
    missing: `Your deposit of {{depositAmount, formatCurrency}} did not go through. If you were charged, please write to ${settings.supportEmail}.`,
    success:
      'You have successfully deposited {{depositAmount, formatCurrency}}.',
    successButBalanceFailure:
      'You have successfully deposited {{depositAmount, formatCurrency}}.\nBalance failed to update, try refreshing at your profile.',
    title: 'Deposit Funds',
    twice: `Your deposit of {{depositAmount, formatCurrency}} was booked twice. If you wanted only one, please write to ${settings.supportEmail}.`,
    verificationRequired:
      'Identity verification required to proceed with deposits.',
    amount: {
      customAmountText: 'OR ENTER A CUSTOM AMOUNT',
      header: 'Choose Your Amount',
      error: {
        contactSupport: 'Contact support to raise limits.',
        overLimit: 'Max. deposit is {{- amount, formatCurrency}}.',
        overUserLimit: `Your deposit exceeds your monthly limit, visit the ##responsible gaming## section to change your limit or ${settings.supportEmail} for further assistance.`,
        underLimit: 'Min. deposit is {{amount, formatCurrency}}',
      },
    },
    error: {
      cancelButton: 'Close',
      contactSupportButton: 'Contact Support',
    },
  },
  paymentMethod: {
    ach: {
      button: 'Online Banking',
      buttonSubtitle: 'Quick, safe bank deposits',
      title: 'Bank Account Deposit',
    },
    addCard: 'Add Credit / Debit Card',
    amount: 'AMOUNT:',
    card: 'Debit/Credit Card',
    cardTypes: 'We accept {{acceptedCards, formatAvailableCards}}',
    creditDebitCard: 'Credit / Debit Card',
    newCard: 'Use a new card',
    other: 'OTHER',
    processing: 'Processing...',
    savedCard: 'Use a saved card',
    savedPaymentMethod: 'SAVED PAYMENT METHOD:',
    selectDepositMethod: 'SELECT DEPOSIT METHOD:',
    selectWithdrawalMethod: 'SELECT WITHDRAWAL METHOD:',
    cardDetails: {
      cvvInput: 'ENTER CVV',
      expirationDate: 'exp {{month}}/{{year}}',
      expiredCard: 'To use this card please remove and re-add',
    },
    creditCard: {
      button: 'Credit Card',
      title: 'Credit Card Deposit',
    },
    paypal: {
      button: 'PayPal',
      title: 'PayPal Deposit',
    },
    reachedCardLimit: {
      content:
        'You can only have up to {{- cardLimit}} cards saved at a time. \nPlease remove one or more cards before adding another.',
      title: 'Error',
    },
    removeCard: {
      cancelLabel: 'Cancel',
      content: 'Are you sure you want to remove this payment method?',
      okLabel: 'Yes',
      title: 'Remove Card',
    },
    venmo: {
      button: 'Venmo',
      title: 'Venmo Deposit',
    },
  },
  paymentProcessing: {
    almostThere: 'Almost There...',
    pleaseWait: 'Please wait while we are processing your request.',
  },
  transactionHistory: {
    empty: 'No Transactions Yet',
    table: {
      amount: 'Amount',
      description: 'Description',
    },
    title: 'Transaction History',
  },
  withdrawals: {
    ach: {
      button: 'Online Banking',
      buttonLastIconText: '& More',
      buttonSubtitle: 'Quick, safe bank withdrawals',
      title: 'Bank Account Withdrawal',
    },
    amount: 'WITHDRAWAL AMOUNT',
    cancel: 'CANCEL',
    confirmation: 'CONFIRM WITHDRAWAL',
    earlierConfirmed:
      'Your withdrawal of {{amount, formatCurrency}} is confirmed.',
    funds: 'Withdrawable Funds: &&{{amount, formatCurrency}}&&',
    header: 'Withdrawal amount & method',
    insufficientFunds: `You do not have enough available funds to withdraw {{amount, formatCurrency}}. If you believe this is an error please try again or ${settings.supportEmail}.`,
    originalSourceRefundCopy:
      "We'll first refund your deposits before sending funds to your chosen withdrawal method.\nWithdrawals will process in 5-6 business days.",
    success: 'Your withdrawal request is confirmed.',
    taxes: 'Net Yearly Winnings Over $600 Are Subject to Taxes',
    title: 'Withdraw Funds',
    withdrawalCost: 'Withdrawals are always free',
    withdrawalMinimum: '{{amount, formatCurrency}} Withdrawal minimum',
    confirm: {
      amount: 'Withdrawing: &&{{amount, formatCurrency}}*&&',
      cancel: 'CANCEL',
      confirmation: 'CONFIRM WITHDRAWAL',
    },
    errors: {
      aboveLimit:
        'Amount entered is greater than your withdrawable funds of {{max, formatCurrency}}.',
      belowLimit:
        'Amount entered is below minimum withdrawal limit of {{min, formatCurrency}}.',
      contactSupport: `Something went wrong processing your request, please try again or ${settings.supportEmail} for further help.`,
      methodUnavailable: `The withdrawal method selected is currently unavailable.  Select another method, try again later, or ${settings.supportEmail}.`,
      notPaid:
        'Your withdrawal of {{amount, formatCurrency}} was not confirmed. You can ask for it again.',
      unconfirmed:
        'Your withdrawal may be on its way, DO NOT RE-SUBMIT. Please review your balance and transactions.',
    },
    fullyRefunded: {
      amount: 'Withdrawing: &&{{amount, formatCurrency}}*&&',
      cancel: 'CANCEL',
      confirm: 'CONFIRM WITHDRAWAL',
      explainer:
        'The full amount will be refunded to the payment methods that you deposited with.',
      header: 'Withdraw Funds',
    },
    interchecks: {
      amount: 'Withdrawing: &&{{amount, formatCurrency}}*&&',
      button: 'Direct Deposit',
      refundDisclaimer:
        'The amount shown below is less than the total withdrawal amount because some deposits will be refunded. You will be able to review this on the next page.',
      title: 'Direct Deposit Withdrawal',
    },
    methods: {
      interchecks: 'Interchecks',
      paypal: 'PayPal',
    },
    paymentMethodButton: {
      isFastestIcon: 'FASTEST',
      mostPopular: 'MOST POPULAR',
    },
    paypal: {
      amount: 'Withdrawing: &&{{amount, formatCurrency}}*&&',
      button: 'PayPal',
      cancel: 'CANCEL',
      confirmation: 'CONFIRM WITHDRAWAL',
      continue: 'CONTINUE',
      header: 'PayPal Withdrawal',
      review: 'REVIEW WITHDRAWAL',
      input: {
        edit: 'EDIT',
        header: 'PAYPAL EMAIL',
      },
    },
    paysafe: {
      button: 'Card Refunds',
    },
    table: {
      header: {
        amount: 'AMOUNT',
        source: 'SOURCE',
      },
      refundACH: 'Refund to Bank Account:',
      refundCard: 'Refund to Card {{lastDigits}}:',
      refundPaypal: 'Refund to PayPal:',
      refundVenmo: 'Refund to Venmo:',
      withdrawalACH: 'Withdrawal to Bank Account:',
      withdrawalInterchecks: 'Withdrawal by Direct Deposit:',
      withdrawalPaypal: 'Withdrawal to PayPal:',
      withdrawalVenmo: 'Withdrawal to Venmo:',
    },
    timeFrameModal: {
      body: 'You will receive two emails about your withdrawal: one when we receive your request and one when it has been processed.\n\nOnce your withdrawal is processed, the chart below shows how long your funds take to arrive.',
      closeButton: 'OK, CLOSE',
      openButton: 'How long do withdrawals take?',
      tableLeftHeader: 'Method',
      tableRightHeader: 'Timeframe Once Processed\n(in Business Days)',
      title: 'How long do withdrawals take?',
    },
    transfers: {
      canceling: 'CANCELING...',
      choice: 'OR',
      directDeposit: 'DIRECT DEPOSIT',
      paypal: 'PAYPAL TRANSFER',
      processing: 'PROCESSING...',
      reviewing: 'REVIEWING...',
    },
    venmo: {
      button: 'Venmo',
      title: 'Venmo Withdrawal',
    },
  },
}
