import { useEffect, useState } from 'react';
import type { TextKey } from '../../foundation/texts/keys';
import { useTexts } from '../../foundation/texts/useTexts';
import { holdInput } from '../../foundation/unsavedInput';
import { showFirstMessage } from './firstMessage';
import { isSameContent } from './isSameContent';

/** The message for each field whose value can't be sent. */
export type Faults<Values extends object> = { [Field in keyof Values]?: TextKey };

type Marks<Values extends object> = { [Field in keyof Values]?: boolean };

interface FormState<Values extends object> {
  /** What is stored. */
  initial: Values;
  values: Values;
  /** Fields whose message may show. */
  touched: Marks<Values>;
  /** Fields that hold what the user entered. */
  own: Marks<Values>;
}

const fresh = <Values extends object>(initial: Values): FormState<Values> => ({
  initial,
  values: initial,
  touched: {},
  own: {},
});

const fieldsOf = <Values extends object>(values: Values) => Object.keys(values) as (keyof Values)[];

const allTouched = <Values extends object>(values: Values) =>
  Object.fromEntries(fieldsOf(values).map((field) => [field, true])) as Marks<Values>;

/** Takes what has been stored meanwhile, but for the fields that the user has changed since. */
function renewed<Values extends object>(form: FormState<Values>, initial: Values): FormState<Values> {
  const next = { initial, values: { ...initial }, touched: { ...form.touched }, own: { ...form.own } };
  for (const field of fieldsOf({ ...form.values, ...initial })) {
    if (form.own[field] && !isSameContent(form.values[field], initial[field])) next.values[field] = form.values[field];
    else next.touched[field] = next.own[field] = false;
  }
  return next;
}

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;

/**
 * What a screen's fields hold; `AuthInput` takes the form and the name of its field. The initial values may come late or
 * change, as after a save: each field takes the new one unless the user has entered something there. A form that goes on
 * to another record is `reset`.
 */
export function useForm<Values extends object>(initial: Values, check: (values: Values) => Faults<Values>) {
  const { t } = useTexts();
  const [kept, setForm] = useState(() => fresh(initial));
  const form = isSameContent(kept.initial, initial) ? kept : renewed(kept, initial);
  if (form !== kept) setForm(form);

  const faults = check(form.values);
  const errors: { [Field in keyof Values]?: string } = {};
  for (const field of fieldsOf(faults)) {
    const fault = faults[field];
    if (fault) errors[field] = t(fault);
  }
  const isValid = Object.keys(errors).length === 0;
  const isChanged = !isSameContent(form.values, form.initial);
  useEffect(() => (isChanged ? holdInput() : undefined), [isChanged]);

  return {
    values: form.values,
    touched: form.touched,
    errors,
    isValid,
    isChanged,
    setFieldValue: (field: string, value: unknown) =>
      setForm((current) => ({
        ...current,
        values: { ...current.values, [field]: value },
        own: { ...current.own, [field]: true },
      })),
    setFieldTouched: (field: string, isTouched = true) =>
      setForm((current) => ({ ...current, touched: { ...current.touched, [field]: isTouched } })),
    /** The field stays as it is, whatever is stored: for one that belongs to another that the user has changed. */
    keepField: (field: string) => setForm((current) => ({ ...current, own: { ...current.own, [field]: true } })),
    /** Back to what is stored. */
    reset: () => setForm((current) => fresh(current.initial)),
    /** Hands over the values when they can be sent; otherwise every message shows, the first one in view. */
    submit: (send: (values: Values) => void) => {
      if (isValid) return send(form.values);
      setForm((current) => ({ ...current, touched: allTouched(current.values) }));
      showFirstMessage();
    },
  };
}
