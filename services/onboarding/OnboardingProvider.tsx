/*
 * Shares one onboarding form with the components below the provider. A setter dispatches to
 * `formReducer`, and the new state reaches them through the context. Unmounting the provider loses
 * what was typed.
 */
import {useProvided} from '@platform/values/useProvided'
import {createContext, type ReactNode, useMemo, useReducer} from 'react'
import {
  formReducer,
  initialState,
  methods,
  type OnboardingFormState,
} from './form'

type FormChanges = {
  upsertField<Field extends string>(
    field: Field,
    value: OnboardingFormState[Field],
  ): void
  /** A setter for one field, to hand to its input. */
  handleInputChange<Field extends string>(
    field: Field,
  ): (value: OnboardingFormState[Field]) => void
  clearFields(): void
}

const Form = createContext<(FormChanges & {state: OnboardingFormState}) | null>(
  null,
)

/** Holds the one form that all onboarding screens fill, while they are shown. */
export function OnboardingProvider({children}: {children: ReactNode}) {
  const [state, dispatch] = useReducer(formReducer, initialState)
  // `dispatch` never changes, so the setters are built once and stay the same functions while
  // fields change.
  const changes = useMemo<FormChanges>(() => {
    const upsertField: FormChanges['upsertField'] = (field, value) =>
      dispatch(methods.upsertField(field, value))
    return {
      upsertField,
      handleInputChange: field => value => upsertField(field, value),
      clearFields: () => dispatch(methods.clearFields()),
    }
  }, [])
  // A new object for each new state, which is what re-renders the readers of the context.
  const form = useMemo(() => ({state, ...changes}), [state, changes])

  return <Form value={form}>{children}</Form>
}

export const useOnboardingContext = () =>
  useProvided(Form, 'There is no OnboardingProvider around this')
