/*
 * Renders day, month and year as three number inputs over one form and picks a single message for
 * them. The form holds the values and faults; this component only decides which fault to show and
 * when the focus moves on. It moves forward only, through refs to the month and year inputs.
 */
import { Fragment, useId, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '../../foundation/texts/keys';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import AuthInput from '../inputs/AuthInput';
import FieldMessage from '../inputs/FieldMessage';
import type { FormHandle, InputHandle } from '../inputs/inputProps';
import type { Day } from './days';
import { dayParts, isPossible, type TypedDay } from './typedDay';

interface Props<Values extends TypedDay> {
  /** A form with the fields `day`, `month` and `year`, and `dayFaults` among its faults. */
  form: FormHandle<Values>;
  /** Says only whether something is missing or wrong, not which part. */
  isBrief?: boolean;
}

/**
 * The length limits what can be typed and also tells when a part is full enough to leave its
 * field.
 */
const fields: Record<keyof Day, { placeholder: TextKey; label: TextKey; length: number }> = {
  day: { placeholder: 'dd', label: 'day1', length: 2 },
  month: { placeholder: 'mm', label: 'month', length: 2 },
  year: { placeholder: 'yyyy', label: 'year', length: 4 },
};

/** A birthday in three fields: a full day or month leads on to the next. One message runs under all three. */
export default function BirthDateFields<Values extends TypedDay>({ form, isBrief }: Props<Values>) {
  const { t } = useTexts();
  // The three inputs and the message below them share this id, which ties each field to the same
  // text.
  const messageId = useId();
  const month = useRef<InputHandle>(null);
  const year = useRef<InputHandle>(null);
  // The day needs no ref, since no other field leads to it.
  const refs = { day: undefined, month, year };
  const next = { day: month, month: year, year: undefined };

  const { touched, errors, values } = form;
  // The order of `dayParts` is kept, so the first faulty part supplies the detailed message: with
  // day and month both wrong, the day's is shown.
  const faulty = dayParts.filter((part) => touched[part] && errors[part]);
  const [first] = faulty;
  // One filled faulty part is enough to call the date invalid: "32" with an empty, touched month
  // says invalid, while faulty parts that are all empty say blank.
  const brief = t(faulty.some((part) => values[part]) ? 'invalid_date_of_birth' : 'field_blank');
  const message = first && (isBrief ? brief : String(errors[first]));

  return (
    <View role="group" aria-label={t('birthday')}>
      <View style={styles.fields}>
        {dayParts.map((part) => {
          const { placeholder, label, length } = fields[part];
          return (
            <Fragment key={part}>
              {part !== 'day' && <View style={styles.dash} />}
              <AuthInput
                ref={refs[part]}
                form={form}
                field={part}
                messageId={messageId}
                onlyNumber
                keyboardType="number-pad"
                maxLength={length}
                placeholder={t(placeholder)}
                accessibilityLabel={t(label)}
                onChangeText={(text) => {
                  // "3" stays, because 30 or 31 may follow, and "32" stays because no month has
                  // it. The enter key below moves on without this check. After the year there is
                  // no next field, so nothing happens.
                  if (text.length === length && isPossible(part, text)) next[part]?.current?.focus();
                }}
                onEnter={() => next[part]?.current?.focus()}
                containerStyle={part === 'year' ? styles.year : styles.part}
                style={styles.text}
                testID={`input-${part}`}
              />
            </Fragment>
          );
        })}
      </View>
      <FieldMessage id={messageId} message={message} />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dash: { width: 8, height: 1, backgroundColor: Colors.dimGray },
  part: { flex: 1 },
  year: { flex: 1.5 },
  text: { textAlign: 'center' },
});
