import type { ComponentProps } from 'react';
import RadioRow from '../../../components/choices/RadioRow';
import Labelled from '../../../components/inputs/Labelled';

/** One of two answers, or none yet. */
export default function RadioField(props: ComponentProps<typeof RadioRow<number>>) {
  return (
    <Labelled label={props.label}>
      <RadioRow {...props} />
    </Labelled>
  );
}
