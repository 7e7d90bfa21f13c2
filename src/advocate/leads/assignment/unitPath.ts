import type { Branch } from '../../../core/advocate/records';
import { arrayFormat } from '../../../foundation/formats/lists';
import type { Id } from '../../../foundation/id';

/** From a unit right below the root down to the wanted one. */
const pathsTo = (nodes: readonly Branch[], id: Id, levels: number): Branch[][] =>
  levels === 0
    ? []
    : nodes.flatMap((node) =>
        node.id === id ? [[node]] : pathsTo(arrayFormat(node.children), id, levels - 1).map((path) => [node, ...path]),
      );

const LEVELS = 4;
const SHOWN = 3;

/** What stands above the list of a unit: the units that it belongs to, and itself. Of two with one id the later one. */
export const unitLines = (root: Branch | undefined, id: Id | undefined): Branch[] =>
  id === undefined ? [] : (pathsTo(arrayFormat(root?.children), id, LEVELS).at(-1) ?? []).slice(0, SHOWN);
