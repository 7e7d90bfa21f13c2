import type { Branch } from '../../../core/advocate/records';

/** By name, whatever its letters' case; one without a name comes first. */
export const sorted = (nodes: readonly Branch[] = []): Branch[] =>
  [...nodes].sort((one, other) => nameOf(one).localeCompare(nameOf(other)));

const nameOf = ({ name }: Branch) => (name ?? '').toLowerCase();

/** Who takes over leads is chosen by branch: the advocates of the lowest ones stay away then. */
export const childrenOf = (node: Branch, assignLead: boolean): Branch[] =>
  assignLead && node.is_leaf ? [] : sorted(node.children);

export const namesOf = (people: readonly { name?: string }[] = []): string =>
  people.flatMap(({ name }) => name || []).join(', ');
