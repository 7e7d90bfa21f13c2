import { AllergyVariantLevel } from '../../foundation/constants/reports';
import type { TextKey } from '../../foundation/texts/keys';

const keys: Partial<Record<number, TextKey>> = {
  [AllergyVariantLevel.LOW]: 'test_report.low',
  [AllergyVariantLevel.NORMAL]: 'test_report.normal',
  [AllergyVariantLevel.INCREASED]: 'test_report.increased',
  [AllergyVariantLevel.INCREASED_2]: 'test_report.increased',
  [AllergyVariantLevel.HIGHT]: 'test_report.risk_high',
};

/** A risk level in words; here -1 is low. Nothing when it is locked, which reads "?". */
export const riskLevelKey = (level: number | null | undefined): TextKey | undefined => keys[level ?? Number.NaN];
