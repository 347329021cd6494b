/*
 * Follows one FormField inside a real OnboardingProvider through typing, leaving and correcting,
 * and checks when its message is there and when it isn't.
 */
import {texts} from '@platform/texts'
import {
  OnboardingProvider,
  useOnboardingContext,
} from '@services/onboarding/OnboardingProvider'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {FormField} from './FormField'

// Only i18nManager is supplied, hence the cast to the full registry.
managers.fill({i18nManager: texts.golf} as unknown as ManagerRegistry)

const WRONG = 'Please enter a valid email address'

/**
 * The address is read back from the context, so the problem is worked out anew from what the field
 * has stored.
 */
function Form() {
  const {emailAddress} = useOnboardingContext().state
  return (
    <FormField
      name="emailAddress"
      kind="email"
      placeholder="Email"
      problem={emailAddress !== 'a@b.co' && WRONG}
    />
  )
}

test('what is wrong is said on leaving the field, for as long as it is true', () => {
  render(<Form />, {wrapper: OnboardingProvider})
  const field = screen.getByPlaceholderText('Email')
  fireEvent.changeText(field, 'a@b')
  // The text is already wrong here, but the field hasn't been left yet.
  expect(screen.queryByText(WRONG)).toBeNull()
  fireEvent(field, 'blur')
  expect(screen.getByText(WRONG)).toBeOnTheScreen()
  // With the blank that keyboards add to what they suggest.
  fireEvent.changeText(field, 'a@b.co ')
  expect(screen.queryByText(WRONG)).toBeNull()
  // The blank was cut before storing, which is also why the strict comparison in Form now finds
  // the address right.
  expect(screen.getByDisplayValue('a@b.co')).toBeOnTheScreen()
})
