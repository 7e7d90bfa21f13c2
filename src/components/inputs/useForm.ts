import { useState } from 'react';
import type { TextKey } from '../../foundation/texts/keys';
import { useTexts } from '../../foundation/texts/useTexts';

/** The message for each field whose value can't be sent. */
export type Faults<Values extends object> = { [Field in keyof Values]?: TextKey };

interface FormState<Values extends object> {
  initial: Values;
  values: Values;
  touched: { [Field in keyof Values]?: boolean };
}

const fresh = <Values extends object>(initial: Values): FormState<Values> => ({
  initial,
  values: initial,
  touched: {},
});

const allTouched = <Values extends object>(values: Values) =>
  Object.fromEntries(Object.keys(values).map((field) => [field, true])) as FormState<Values>['touched'];

const isSame = <Values extends object>(one: Values, other: Values): boolean =>
  (Object.keys({ ...one, ...other }) as (keyof Values)[]).every((field) => one[field] === other[field]);

/**
 * What a screen's fields hold. `AuthInput` takes the form as it is. It starts anew whenever the initial values are
 * others than before, as after a save.
 */
export function useForm<Values extends object>(initial: Values, check: (values: Values) => Faults<Values>) {
  const { t } = useTexts();
  const [kept, setForm] = useState(() => fresh(initial));
  const form = isSame(kept.initial, initial) ? kept : fresh(initial);
  if (form !== kept) setForm(form);

  const faults = check(form.values);
  const errors: { [Field in keyof Values]?: string } = {};
  for (const field of Object.keys(faults) as (keyof Values)[]) {
    const fault = faults[field];
    if (fault) errors[field] = t(fault);
  }
  const isValid = Object.keys(errors).length === 0;

  return {
    values: form.values,
    touched: form.touched,
    errors,
    isValid,
    isChanged: !isSame(form.values, form.initial),
    setFieldValue: (field: string, value: unknown) =>
      setForm((current) => ({ ...current, values: { ...current.values, [field]: value } })),
    setFieldTouched: (field: string, isTouched = true) =>
      setForm((current) => ({ ...current, touched: { ...current.touched, [field]: isTouched } })),
    reset: () => setForm(fresh(initial)),
    /** Hands over the values when they can be sent; otherwise every message shows. */
    submit: (send: (values: Values) => void) => {
      if (isValid) send(form.values);
      else setForm((current) => ({ ...current, touched: allTouched(current.values) }));
    },
  };
}
