/**
 * The card processor's script, with the calls that the card form uses and plain inputs
 * in place of its frames. Any number of 15 or 16 digits is valid; one that ends in 0002
 * gets no token.
 */
export const CARD_FIELDS_SCRIPT = `
window.paysafe = {fields: {setup(key, options, done) {
  if (!key) {
    done(null, {displayMessage: 'Unknown key'})
    return
  }
  const isValid = {
    cardNumber: text => /^\\d{15,16}$/.test(text.replace(/ /g, '')),
    expiryDate: text => /^(0[1-9]|1[0-2]) ?\\/? ?\\d{2}$/.test(text),
    cvv: text => /^\\d{3,4}$/.test(text),
  }
  const LABELS = {cardNumber: 'Card number', expiryDate: 'Expiry date', cvv: 'CVV'}

  const made = Object.entries(options.fields).map(([name, {selector, placeholder}]) => {
    const containerElement = document.querySelector(selector)
    const input = document.createElement('input')
    const listeners = {}
    const fire = event => {
      for (const listener of listeners[event] ?? []) {
        listener(instance, {type: event, target: {fieldName: name, containerElement}})
      }
    }
    input.placeholder = placeholder
    input.inputMode = 'numeric'
    input.setAttribute('aria-label', LABELS[name])
    input.style = 'width:100%;height:100%;border:0;padding:0;background:none;outline:none'
    Object.assign(input.style, {
      fontSize: options.style.input['font-size'],
      color: options.style.input.color,
    })
    input.onfocus = () => fire('Focus')
    input.oninput = () => {
      fire('FieldValueChange')
      if (isValid[name](input.value)) fire('Valid')
    }
    input.onblur = () => {
      if (input.value) fire(isValid[name](input.value) ? 'Valid' : 'Invalid')
    }
    containerElement.append(input)
    const on = (event, listener) => (listeners[event] ??= []).push(listener)
    return [name, {
      on,
      valid: listener => on('Valid', listener),
      invalid: listener => on('Invalid', listener),
      isEmpty: () => !input.value,
      isValid: () => isValid[name](input.value),
      text: () => input.value,
    }]
  })

  const byName = Object.fromEntries(made)
  const fields = names => {
    const chosen = names.split(' ').map(name => byName[name])
    const each = call => (...given) => chosen.forEach(field => field[call](...given))
    return {on: each('on'), valid: each('valid'), invalid: each('invalid')}
  }
  const instance = {
    fields: Object.assign(fields, byName),
    getCardBrand: () => ({
      3: 'American Express', 4: 'Visa', 5: 'MasterCard', 6: 'Discover',
    })[byName.cardNumber.text()[0]],
    tokenize({vault}, answer) {
      setTimeout(() => {
        if (byName.cardNumber.text().endsWith('0002')) {
          answer(instance, {displayMessage: 'This card was refused'})
        } else {
          const token = 'card-token-' + Math.random().toString(36).slice(2)
          answer(instance, null, {token})
        }
      }, 100)
    },
  }
  setTimeout(() => done(instance), 50)
}}}`
