import type { PackageEntry } from '../../core/navigation/params/profiles';
import type { TestPackage } from '../../core/profiles/records';
import type { Id } from '../../foundation/id';

/** Whether a package stands in a list of its own rules, which names test categories as text. */
const names = (list: string[] | undefined, { test_category_id }: Pick<TestPackage, 'test_category_id'>): boolean =>
  Boolean(list?.includes(String(test_category_id)));

export function packageEntry(found: TestPackage): PackageEntry {
  const isRequired = names(found.rule_data?.and, found);
  return { ...found, isRequired, isSelected: isRequired };
}

/** What is chosen after a press: packages that go with no others give way to the pressed one. */
export const afterPress = (entries: readonly PackageEntry[], pressed: Id): PackageEntry[] =>
  entries.map((entry) => {
    if (entry.isRequired) return entry;
    if (entry.id === pressed) return { ...entry, isSelected: !entry.isSelected };
    return entry.isSelected && names(entry.rule_data?.or, entry) ? { ...entry, isSelected: false } : entry;
  });
