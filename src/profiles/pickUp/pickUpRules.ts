import type { GeoDivision, UserProfile } from '../../core/account/records';
import type { CollectionRequest, KitToCollect } from '../../core/profiles/records';

/** Province, district and ward. */
export type Division = UserProfile['geo_division_data'];
export type DivisionLevel = keyof Division;

/** Some profiles have no division, or only a part of one. */
export const divisionOf = (known: Partial<Division> | null | undefined): Division => ({
  province: known?.province ?? {},
  district: known?.district ?? {},
  ward: known?.ward ?? {},
});

/** The address in one line; nothing without a street. */
export const getAddressLabel = (street: string, { ward, district, province }: Division): string =>
  street && [street, ward.name ?? '', district.name ?? '', province.name ?? ''].join(', ');

/** What lies below the choice no longer fits. */
export function withDivision(division: Division, level: DivisionLevel, chosen: GeoDivision): Division {
  if (chosen.id === division[level].id) return division;
  if (level === 'province') return { province: chosen, district: {}, ward: {} };
  return level === 'district' ? { ...division, district: chosen, ward: {} } : { ...division, ward: chosen };
}

/** At least one kit stays chosen; a further one comes last. */
export function toggledKit(chosen: readonly KitToCollect[], kit: KitToCollect): readonly KitToCollect[] {
  const others = chosen.filter(({ id }) => id !== kit.id);
  if (others.length === chosen.length) return [...chosen, kit];
  return others.length ? others : chosen;
}

interface PickUp {
  userId: CollectionRequest['requested_by'];
  kits: readonly KitToCollect[];
  division: Division;
  street: string;
  note: string;
}

/** Nothing as long as somebody wouldn't know where to come, or for what. */
export function collectionRequest({ userId, kits, division, street, note }: PickUp): CollectionRequest | undefined {
  const tessaron_ids = kits.flatMap(({ tessaron_id }) => tessaron_id ?? []);
  if (!division.ward.id || !street.trim() || !tessaron_ids.length) return undefined;
  return {
    method: 2,
    requested_by: userId,
    tessaron_ids,
    customer_location: division.ward.id,
    customer_address: street,
    note,
  };
}
