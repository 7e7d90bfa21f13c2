/*
 * Shows the birth date input with several starting days, each of which can be changed, and once
 * disabled.
 */
import { useState } from 'react';
import BirthDateInput from '../../src/components/birthDate/BirthDateInput';
import { State, States } from '../States';

/**
 * The keys name the states and serve as test ids. 2024 is a leap year, so 29 February exists.
 */
const START = { chosen: '05/03/1990', empty: '', 'end-of-february': '29/02/2024', 'before-1930': '01/06/1925' };

export default function BirthDatePage() {
  // A change replaces the day under its own name. The disabled input repeats `chosen` and follows
  // it.
  const [days, setDays] = useState<Record<string, string>>(START);
  return (
    <States>
      {Object.entries(days).map(([name, day]) => (
        <State key={name} name={name}>
          <BirthDateInput value={day} onChange={(chosen) => setDays({ ...days, [name]: chosen })} testID={name} />
        </State>
      ))}
      <State name="disabled">
        <BirthDateInput value={days.chosen} onChange={() => undefined} disabled />
      </State>
    </States>
  );
}
