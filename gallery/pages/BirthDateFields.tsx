/*
 * Shows the three birth date fields empty, filled from a stored day and with an impossible one,
 * each with a form of its own.
 */
import BirthDateFields from '../../src/components/birthDate/BirthDateFields';
import { dayFaults, typedDay } from '../../src/components/birthDate/typedDay';
import { useForm } from '../../src/components/inputs/useForm';
import { State, States } from '../States';

export default function BirthDateFieldsPage() {
  const empty = useForm(typedDay(''), dayFaults);
  const stored = useForm(typedDay('05/03/1990'), dayFaults);
  // 31 February: the parts are given one by one. Below, the day is marked as touched, as if
  // someone had already been in that field.
  const wrong = useForm({ day: '31', month: '02', year: '1958' }, dayFaults);
  return (
    <States>
      <State name="Empty">
        <BirthDateFields form={empty} />
      </State>
      <State name="Stored, with brief messages">
        <BirthDateFields form={stored} isBrief />
      </State>
      <State name="A day that doesn't exist">
        <BirthDateFields form={{ ...wrong, touched: { ...wrong.touched, day: true } }} />
      </State>
    </States>
  );
}
