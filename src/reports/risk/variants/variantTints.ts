import type { VariantClassName, VariantGroup } from '../../../core/reports/variants';
import { AllergyVariantLevel, variantResult } from '../../../foundation/constants/reports';
import type { TextKey } from '../../../foundation/texts/keys';
import { themeColors as Colors } from '../../../foundation/theme/Colors';

interface Tint {
  /** Of the variants' values. */
  value: string;
  /** Behind the titles of their table. */
  head: string;
}

const neutral: Tint = { value: Colors.textBlack, head: Colors.lightGray };

const tints: Readonly<Record<VariantClassName, Tint>> = {
  pathogenic: { value: Colors.pathogenicColor, head: Colors.pathogenicPaleColor },
  harmful: { value: Colors.riskColor, head: Colors.riskPaleColor },
  normal: neutral,
  protective: { value: Colors.protectiveColor, head: Colors.protectivePaleColor },
  uncertain: neutral,
};

/** The variants of an allergy are of several classes, so each has its own colour. */
export const tintOf = (group: VariantGroup): Tint => (typeof group === 'string' ? tints[group] : neutral);

const statusColours: Partial<Record<number, string>> = {
  [variantResult.pathogenicVariant]: Colors.pathogenicColor,
  [variantResult.likelyPathogenicVariant]: Colors.pathogenicColor,
  [variantResult.riskVariant]: Colors.riskColor,
  [variantResult.protectVariant]: Colors.protectiveColor,
};

export const statusColour = (status: number | undefined): string =>
  statusColours[status ?? Number.NaN] ?? Colors.textBlack;

const levels: Partial<Record<number, TextKey>> = {
  [AllergyVariantLevel.LOW]: 'summary_text_report_allergy.low_risk',
  [AllergyVariantLevel.NORMAL]: 'summary_text_report_allergy.normal_risk',
  [AllergyVariantLevel.INCREASED]: 'summary_text_report_allergy.increased_risk',
  [AllergyVariantLevel.INCREASED_2]: 'summary_text_report_allergy.increased_risk',
  [AllergyVariantLevel.HIGHT]: 'summary_text_report_allergy.high_risk',
};

/** How likely an allergy is, as a sentence; nothing for a level that isn't known. */
export const allergyLevelKey = (level: number | null | undefined): TextKey | undefined => levels[level ?? Number.NaN];
