import type { GeneticCategory, Trait } from '../../../core/reports/records';
import { arrayFormat } from '../../../foundation/formats/lists';

interface TraitGroup {
  /** Absent: of traits that belong nowhere, which come last. */
  category?: GeneticCategory;
  traits: Trait[];
}

/** The traits of a report by their first genetic category, in the order of the categories' ids. */
export function traitGroups(traits: Trait[] | undefined): TraitGroup[] {
  const groups = new Map<number, TraitGroup>();
  for (const trait of arrayFormat(traits)) {
    const category = trait.category?.genetic_categories?.[0];
    const id = Number(category?.id ?? Number.POSITIVE_INFINITY);
    const group = groups.get(id) ?? { category, traits: [] };
    group.traits.push(trait);
    groups.set(id, group);
  }
  return [...groups].sort(([one], [other]) => one - other).map(([, group]) => group);
}
