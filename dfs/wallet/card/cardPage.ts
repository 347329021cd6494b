/*
 * Assembles the whole document of the card form as one string: content policy, style sheet,
 * labels, icons and inline script. Labels are escaped on their way in, while icons go in as they
 * are and so must already be markup. Whatever isn't drawn here is handed on to cardPageScript,
 * which finds its elements by the ids written in this markup. An id that changes here has to
 * change in that script and in the style sheet too.
 */
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth, wp} from '@dfs/styles/size'
import {escaped} from '../escaped'
import {type CardPageSettings, cardPageScript} from './cardPageScript'

/**
 * Uses the same scaledWidth as the app's own styles, so that the page and the screen around it
 * keep one measure.
 */
const px = (size: number) => `${scaledWidth(size)}px`

/** Of what is typed, in the page's fields and in the processor's. */
const typedText = {
  'font-size': px(16),
  'line-height': px(22),
  color: COLORS.PRIMARY_TEXT,
}

/**
 * A function, so that the product is asked for when a page is written and not when the module
 * loads.
 */
const styleSheet = () => {
  // This goes inside the .field rule. An invalid field has two classes in its selector, so its
  // border wins over this one while the radius stays.
  const frame = Product.select({
    [Products.ostrel]: `border: 1px solid ${COLORS.BASE_SURFACE}; border-radius: ${px(5)}`,
    default: `border: 0 solid ${COLORS.BASE_SURFACE}; border-radius: ${px(3)}`,
  })
  // The rule for hidden elements needs !important: #cardError sets display by its id, which would
  // otherwise outweigh the attribute and show the error from the start. The widths by id beat the
  // full width of .field in the same way.
  return `
* {box-sizing: border-box; -webkit-tap-highlight-color: transparent}
[hidden] {display: none !important}
body {margin: 0 ${px(32)}; overflow: hidden; background: ${COLORS.BASE_BACKGROUND};
  color: ${COLORS.PRIMARY_TEXT}; font-family: "Roboto Condensed", sans-serif}
label {display: block; margin-bottom: ${px(8)}; color: ${COLORS.SECONDARY_TEXT};
  font-size: ${px(12)}; line-height: ${px(14)}; font-weight: 700; text-align: left}
.row {position: relative; margin-bottom: ${px(24)}}
.row:last-child {margin-bottom: 0}
.columns {display: flex; gap: ${px(24)}}
.field {display: block; width: 100%; height: ${px(42)}; padding: 0 ${px(12)};
  background: ${COLORS.BASE_SURFACE}; ${frame}; outline: none; box-shadow: none;
  font: 400 ${px(16)}/${px(22)} "Roboto Condensed", sans-serif;
  color: ${COLORS.PRIMARY_TEXT}}
.field.invalid {border: ${px(2)} solid ${COLORS.ERROR}}
input.invalid {color: ${COLORS.ERROR_ON_DARK}}
#expiryDate {width: ${px(88)}}
#cvv {width: ${px(70)}}
#zip {width: ${px(101)}}
#brands {position: absolute; top: ${px(32)}; right: ${px(15)}; display: flex;
  gap: ${px(4)}; pointer-events: none}
#cardError {display: flex; align-items: center; gap: ${px(8)};
  margin-top: ${px(8)}; color: ${COLORS.ERROR_ON_DARK};
  font-size: ${px(14)}; line-height: ${px(16)}}
.code {display: flex; align-items: center; gap: ${px(16)}}
#cvvInfo {display: flex; height: 22px; padding: 0; border: 0; background: none}
#cvvInfo:active {opacity: 0.5}`
}

/** Only the processor's script runs beside our own, and nothing is sent as a form. */
const policyFor = (script: string) =>
  [
    "default-src 'none'",
    `script-src 'unsafe-inline' ${/^https?:\/\/[^/]+/.exec(script)?.[0] ?? ''}`,
    "style-src 'unsafe-inline'",
    'img-src https: data:',
    'frame-src https:',
    'connect-src https:',
    "base-uri 'none'",
    "form-action 'none'",
  ].join('; ')

/**
 * The brand names among the icons double as element ids, so they have to match the BRANDS list of
 * the page's script letter by letter.
 */
export type CardPageContent = {
  labels: Record<
    'name' | 'number' | 'cardError' | 'expiryDate' | 'cvv' | 'cvvInfo' | 'zip',
    string
  >
  /** Markup. */
  icons: Record<
    'info' | 'warning' | 'Visa' | 'AmericanExpress' | 'MasterCard' | 'Discover',
    string
  >
}

/** The page on which a card is typed: its number never reaches the app. */
export function cardPage({
  script,
  labels,
  icons: {info, warning, ...brands},
  ...processor
}: CardPageContent &
  Pick<CardPageSettings, 'key' | 'environment'> & {
    /** The address of the processor's script. */
    script: string
  }): string {
  // Escapes at the point of use, so callers pass labels raw; one that was escaped before would be
  // escaped twice.
  const text = (name: keyof typeof labels) => escaped(labels[name])
  // What is left of the icons after info and warning counts as a brand. The key Visa becomes a
  // hidden span with the id Visa, which the script shows once the typed number has that brand.
  const badges = Object.entries(brands)
    .map(([brand, icon]) => `<span id="${brand}" hidden>${icon}</span>`)
    .join('')
  // Number, date and code are empty boxes that the processor fills with inputs of its own; name
  // and zip are inputs of this page. The policy stands before the style and the scripts, since a
  // policy in a meta tag governs only what follows it.
  return `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${policyFor(script)}">
<meta name="viewport" content="width=${wp(100)}, user-scalable=no">
<style>${styleSheet()}</style>
<script src="${escaped(script)}"></script>
</head>
<body>
<form id="form" novalidate>
<div class="row">
  <label for="name">${text('name')}</label>
  <input id="name" class="field" type="text" autocomplete="cc-name" enterkeyhint="next">
</div>
<div class="row">
  <label>${text('number')}</label>
  <div id="cardNumber" class="field"></div>
  <div id="brands">${badges}</div>
  <div id="cardError" hidden>${warning}<span>${text('cardError')}</span></div>
</div>
<div class="row columns">
  <div>
    <label>${text('expiryDate')}</label>
    <div id="expiryDate" class="field"></div>
  </div>
  <div>
    <label>${text('cvv')}</label>
    <div class="code">
      <div id="cvv" class="field"></div>
      <button id="cvvInfo" type="button" aria-label="${text('cvvInfo')}">${info}</button>
    </div>
  </div>
</div>
<div class="row">
  <label for="zip">${text('zip')}</label>
  <input id="zip" class="field" type="text" inputmode="numeric" autocomplete="postal-code" maxlength="5">
</div>
</form>
<script>${cardPageScript({...processor, inputStyle: typedText})}</script>
</body>
</html>`
}
