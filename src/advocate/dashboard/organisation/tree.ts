import type { Branch } from '../../../core/advocate/records';
import { arrayFormat } from '../../../foundation/formats/lists';

/** By name, whatever its letters' case; one without a name comes first. */
export const sorted = (nodes?: Branch[]): Branch[] =>
  [...arrayFormat(nodes)].sort((one, other) => nameOf(one).localeCompare(nameOf(other)));

const nameOf = ({ name }: Branch) => String(name ?? '').toLowerCase();

/** Who takes over leads is chosen by branch: the advocates of the lowest ones stay away then. */
export const childrenOf = (node: Branch, assignLead: boolean): Branch[] =>
  assignLead && node.is_leaf ? [] : sorted(node.children);

export const namesOf = (people?: { name?: string }[]): string =>
  arrayFormat(people)
    .flatMap(({ name }) => name || [])
    .join(', ');
