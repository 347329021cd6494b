import Decimal from 'decimal.js'

export type SignDisplay = 'always' | 'auto' | 'exceptZero' | 'never'

/**
 * The phones' own formatters differ in their signs, so the app writes its
 * numbers itself: "1,234.5", without a sign.
 */
function withoutSign(
  value: Decimal,
  {least, most}: {least: number; most: number},
): string {
  const [whole = '', decimals = ''] = value.abs().toFixed(most).split('.')
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',')
  const kept = decimals.replace(/0+$/, '').padEnd(least, '0')
  return kept ? `${grouped}.${kept}` : grouped
}

function signOf(value: Decimal, display: SignDisplay): string {
  if (display === 'never') return ''
  if (value.isZero()) return display === 'always' ? '+' : ''
  if (value.isNegative()) return '-'
  return display === 'auto' ? '' : '+'
}

function dollarText(
  dollars: Decimal,
  display: SignDisplay,
  leastDecimals: number,
): string {
  const rounded = dollars.toDecimalPlaces(2, Decimal.ROUND_HALF_UP)
  const amount = withoutSign(rounded, {least: leastDecimals, most: 2})
  return `${signOf(rounded, display)}$${amount}`
}

/** Some answers bring an amount as text. */
const numberOf = (amount: unknown) =>
  typeof amount === 'string' ? Number(amount) : amount

/**
 * Cents as dollars. Players think in whole dollars: an amount beyond one dollar
 * loses its cents, unless `truncate` is off.
 */
export function formatCents(
  cents: unknown,
  signDisplay: SignDisplay = 'auto',
  truncate = true,
): string {
  const amount = numberOf(cents)
  const dollars = new Decimal(isAmount(amount) ? amount : 0).div(100)
  const isCut = truncate && dollars.abs().greaterThan(1)
  return dollarText(isCut ? dollars.trunc() : dollars, signDisplay, 0)
}

/** Takes dollars, not cents. Only an amount with cents gets a plus sign. */
export function formatDollars(dollars: unknown): string | undefined {
  if (!isAmount(dollars)) return undefined
  return Number.isInteger(dollars)
    ? dollarText(new Decimal(dollars), 'auto', 0)
    : dollarText(new Decimal(dollars), 'exceptZero', 2)
}

export function formatNumber(
  value: number | null | undefined,
  minimumFractionDigits = 0,
): string {
  if (!isAmount(value)) return ''
  const most = Math.max(3, minimumFractionDigits)
  const rounded = new Decimal(value).toDecimalPlaces(
    most,
    Decimal.ROUND_HALF_UP,
  )
  const text = withoutSign(rounded, {least: minimumFractionDigits, most})
  return signOf(rounded, 'auto') + text
}

const isAmount = (value: unknown): value is number =>
  typeof value === 'number' && Number.isFinite(value)
