/*
 * Writes the script that runs inside the card page, with the settings and message names put in as
 * literals. It sets up the processor's fields for number, date and code, and follows the name and
 * zip inputs itself. Input marks a box as valid or invalid, and checkForm posts whether the whole
 * form holds. The app calls getCardToken, which does nothing until the fields exist and then
 * answers with a token and the holder's name, or with a failure. Messages leave through post, as
 * JSON with type, value and error. Backslashes are doubled, because the text is a template literal
 * first.
 */
import {PaySafeFormResponses} from '@dfs/enums/payments'
import {literal} from '../escaped'

/**
 * These values are written into the page's source, so they have to be plain data that literal can
 * print. In the page, the vault object gathers the holder's name and the zip from their input
 * events and goes along when a token is asked for. A name counts from 1 to 160 characters, a zip
 * with exactly five digits: 12a4 becomes 124, which is still too short. An empty name or zip isn't
 * marked as invalid, yet it keeps the form from being valid.
 */
export type CardPageSettings = {
  /** The processor's public key. */
  key: string
  /**
   * Passed on unchanged to the processor's setup call. Setup runs only if the processor's script
   * has loaded; otherwise the page posts a creation error, just as it does when setup itself
   * reports one.
   */
  environment: string
  /** Of the processor's own inputs. */
  inputStyle: Record<string, string>
}

/**
 * What the page of the card form does. It is plain text, since a phone's script engine
 * can't write its functions out.
 */
export const cardPageScript = (settings: CardPageSettings) => `
const settings = ${literal(settings)}
const SAYS = ${literal(PaySafeFormResponses)}
const FIELDS = 'cvv cardNumber expiryDate'
const BRANDS = ['Visa', 'AmericanExpress', 'MasterCard', 'Discover']

const vault = {holderName: '', billingAddress: {country: 'US', zip: ''}}
let fields
let isLedToZip = false

const byId = id => document.getElementById(id)
const show = (id, isShown) => { byId(id).hidden = !isShown }
const post = (type, value, error) =>
  window.ReactNativeWebView.postMessage(JSON.stringify({type, value, error}))

function mark(box, state) {
  box.classList.toggle('valid', state === 'valid')
  box.classList.toggle('invalid', state === 'invalid')
}

function tellFocus(box) {
  const {top, left} = box.getBoundingClientRect()
  post(SAYS.INPUT_FOCUS, {top: top + scrollY, left: left + scrollX})
}

const hasName = () => vault.holderName.length > 0 && vault.holderName.length <= 160
const hasZip = () => /^\\d{5}$/.test(vault.billingAddress.zip)

function checkForm() {
  const isCardValid = ['cardNumber', 'expiryDate', 'cvv'].every(id =>
    byId(id).classList.contains('valid'))
  const isValid = isCardValid && hasName() && hasZip()
  post(isValid ? SAYS.INPUTS_VALID : SAYS.INPUTS_INVALID, isValid)
}

function showBrand() {
  if (fields.fields.cardNumber.isEmpty()) {
    for (const brand of BRANDS) show(brand, false)
    return
  }
  const brand = String(fields.getCardBrand() ?? '').replace(/\\s/g, '')
  if (BRANDS.includes(brand)) show(brand, true)
}

function followHostedFields(instance) {
  fields = instance
  const all = instance.fields(FIELDS)
  const boxOf = event => event.target.containerElement

  all.on('Focus', (_, event) => tellFocus(boxOf(event)))
  all.valid((_, event) => {
    mark(boxOf(event), 'valid')
    checkForm()
  })
  all.invalid((_, event) => {
    mark(boxOf(event), 'invalid')
    checkForm()
  })
  all.on('FieldValueChange', () => {
    for (const id of FIELDS.split(' ')) {
      if (instance.fields[id].isEmpty()) byId(id).classList.remove('invalid')
    }
    const {cvv} = instance.fields
    if (!cvv.isEmpty() && !cvv.isValid()) mark(byId('cvv'), 'invalid')
    showBrand()
  })
  instance.fields.cardNumber.valid(() => show('cardError', false))
  instance.fields.cardNumber.invalid(() => show('cardError', true))
  instance.fields.cvv.valid(() => {
    isLedToZip = true
    byId('zip').focus()
  })
}

function followOwnFields() {
  const name = byId('name')
  name.oninput = () => {
    vault.holderName = name.value
    checkForm()
    mark(name, name.value && !hasName() ? 'invalid' : undefined)
  }
  const zip = byId('zip')
  zip.oninput = () => {
    zip.value = zip.value.replace(/\\D/g, '').slice(0, 5)
    vault.billingAddress.zip = zip.value
    checkForm()
    mark(zip, zip.value && !hasZip() ? 'invalid' : undefined)
  }
  for (const input of [name, zip]) input.onfocus = () => tellFocus(input)
  zip.onkeydown = event => {
    // It was meant to lead here.
    if (isLedToZip && event.key === 'Tab') event.preventDefault()
    isLedToZip = false
    if (event.key === 'Enter') checkForm()
  }
  byId('form').onsubmit = event => event.preventDefault()
  byId('cvvInfo').onclick = () => post(SAYS.SHOW_CVV_INFO)
}

/** The app calls this once the player has pressed and is known. */
window.getCardToken = () => {
  if (!fields) return
  fields.tokenize({vault}, (_, error, result) => {
    if (error) {
      show('cardError', true)
      post(SAYS.CARD_TOKEN_FAILURE, undefined, error)
      return
    }
    const {holderName} = vault
    post(SAYS.CARD_TOKEN_SUCCESS, {token: result.token, holderName})
  })
}

new ResizeObserver(([entry]) =>
  post(SAYS.VIEW_HEIGHT, entry?.contentRect.height ?? document.body.scrollHeight),
).observe(byId('form'))

const fail = error => post(SAYS.INPUT_FORM_CREATION_ERROR, undefined, error)
if (window.paysafe) {
  paysafe.fields.setup(
    settings.key,
    {
      environment: settings.environment,
      fields: {
        cardNumber: {selector: '#cardNumber', placeholder: ''},
        expiryDate: {selector: '#expiryDate', placeholder: '     /     '},
        cvv: {selector: '#cvv', placeholder: ''},
      },
      style: {input: settings.inputStyle},
    },
    (instance, error) => (error ? fail(error) : followHostedFields(instance)),
  )
  followOwnFields()
} else {
  fail({displayMessage: 'The card processor can’t be reached.'})
}
`
