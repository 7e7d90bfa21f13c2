import type { ComponentProps } from 'react';
import ModalDefinition from '../../reports/profile/definition/ModalDefinition';

type Props = ComponentProps<typeof ModalDefinition>;

/** What a trait means, once somebody has asked for it. */
export default function TraitDefinition({
  definition,
  ...others
}: Omit<Props, 'definition'> & Partial<Pick<Props, 'definition'>>) {
  return definition ? <ModalDefinition definition={definition} {...others} /> : null;
}
