/**
 * Holds the money of a player in memory and does the arithmetic on it. A wallet keeps cash and
 * bonus as separate sums, and marks a part of the cash as not yet played, which balanceOf leaves
 * out of what can be withdrawn. Paying and giving back change these sums but write no transaction,
 * while book writes a transaction but changes no sum, so a caller that moves money has to do both.
 * The seeded wallet derives its cash from its history, so that the two agree.
 */
export type Transaction = {
  id: string
  /** Whole cents; negative when money leaves the wallet. */
  amount: number
  date: Date
  description: string
  status: 'PENDING' | 'COMPLETED' | 'FAILED' | 'DENIED'
  /** The payment provider's own number. */
  paymentId?: string
}

export type Card = {
  _id: string
  lastDigits: string
  holderName: string
  cardType: string
  cardExpiry: {month: number; year: number}
}

/**
 * Null means that no limit is set.
 */
export type Limits = {
  monthlyDeposits: number | null
  entryFee: number | null
  weeklyEntries: number | null
}

/** All amounts are whole cents. */
export type Wallet = {
  /**
   * Includes the unplayed part but not the bonus.
   */
  cash: number
  /** The part of the cash that was deposited and not played yet. */
  unplayed: number
  bonus: number
  /** Newest first. */
  transactions: Transaction[]
  cards: Card[]
  limits: Limits
  hasDeposited: boolean
}

/**
 * Builds new lists and limits on each call, so that no two wallets share them.
 */
export const emptyWallet = (): Wallet => ({
  cash: 0,
  unplayed: 0,
  bonus: 0,
  transactions: [],
  cards: [],
  limits: {monthlyDeposits: null, entryFee: null, weeklyEntries: null},
  hasDeposited: false,
})

/**
 * With cash 22,500, bonus 2500 and unplayed 8000, the current balance is 25,000 and 14,500 can be
 * withdrawn.
 */
export const balanceOf = ({cash, bonus, unplayed}: Wallet) => ({
  currentBalance: cash + bonus,
  bonusBalance: bonus,
  withdrawableBalance: cash - unplayed,
})

export function book(
  wallet: Wallet,
  transaction: Omit<Transaction, 'status'> & Partial<Transaction>,
): Transaction {
  // A status given by the caller replaces COMPLETED, as a deposit that is still pending needs. The
  // stored object itself is returned, so a later change to it shows in the history.
  const booked: Transaction = {status: 'COMPLETED', ...transaction}
  wallet.transactions.unshift(booked)
  return booked
}

type Parts = Pick<Wallet, 'cash' | 'unplayed' | 'bonus'>

/** The bonus goes first, then deposits, and winnings last. */
export function pay(wallet: Wallet, amount: number): Parts {
  // Paying 12,000 from bonus 2500, cash 22,500 and unplayed 8000 takes the whole bonus and 9500
  // cash, of which 8000 is unplayed and 1500 winnings. Nothing here checks that the cash suffices;
  // the caller must have done so.
  const bonus = Math.min(wallet.bonus, amount)
  const cash = amount - bonus
  const parts = {bonus, cash, unplayed: Math.min(wallet.unplayed, cash)}
  wallet.bonus -= parts.bonus
  wallet.cash -= parts.cash
  wallet.unplayed -= parts.unplayed
  return parts
}

/** Each part returns to where it came from: a bonus never turns into cash. */
export function giveBack(wallet: Wallet, parts: Parts): void {
  // Expects the parts that pay returned. The amount alone wouldn't tell how much of it was bonus
  // or unplayed.
  wallet.bonus += parts.bonus
  wallet.cash += parts.cash
  wallet.unplayed += parts.unplayed
}

/**
 * HOUR is in milliseconds, but DAY is in hours, the unit that the history and ago count in.
 */
const HOUR = 60 * 60 * 1000
const DAY = 24

export function makeWallets(now: Date): Map<string, Wallet> {
  const ago = (hours: number) => new Date(now.getTime() - hours * HOUR)
  // Those of the last days belong to the player's earlier entries.
  const history: [string, number, number][] = [
    ['Entry Fee', -1000, 2],
    ['Entry Fee', -1000, 3],
    ['Entry Fee', -500, 4],
    ['Entry Winnings', 3200, 27],
    ['Entry Fee', -1000, 30],
    ['Entry Fee', -500, 50],
    ['Card Deposit', 10_000, 3 * DAY],
    ['Entry Fee', -500, 75],
    ['PayPal Withdrawal', -5000, 8 * DAY],
    ['Entry Winnings', 14_800, 9 * DAY],
    ['Entry Fee', -2500, 9 * DAY],
    ['Entry Fee', -1000, 12 * DAY],
    ['Bonus Funds', 2500, 15 * DAY],
    ['Entry Fee', -500, 16 * DAY],
    ['Card Deposit', 7500, 20 * DAY],
    ['Welcome Bonus', 500, 21 * DAY],
  ]
  const wallet: Wallet = {
    ...emptyWallet(),
    hasDeposited: true,
    bonus: 2500,
    unplayed: 8000,
    transactions: history.map(([description, amount, hours], index) => ({
      id: `transaction-earlier-${index + 1}`,
      amount,
      date: ago(hours),
      description,
      status: 'COMPLETED',
    })),
    cards: [
      {
        _id: 'card-visa',
        lastDigits: '4242',
        holderName: 'Jordan Birdwell',
        cardType: 'VI',
        cardExpiry: {month: 11, year: now.getFullYear() + 2},
      },
    ],
  }
  // The history adds up to 25,000. Less the bonus of 2500, that leaves 22,500 in cash, so a
  // changed entry above changes the cash too.
  const total = history.reduce((sum, [, amount]) => sum + amount, 0)
  wallet.cash = total - wallet.bonus
  return new Map([['player-1', wallet]])
}
