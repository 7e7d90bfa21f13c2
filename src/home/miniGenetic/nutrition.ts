import type { Discovery, GeneticCategory, GeneticProfile, Trait } from '../../core/reports/records';
import { categoryGeneticType } from '../../foundation/constants/reports';
import { arrayFormat } from '../../foundation/formats/lists';

/** A discovery with the trait that it belongs to, as its own page wants it. */
export type Highlight = Discovery & { trait: Trait };

/** What the card shows of a person: nutrition, as far as it has been tested. */
export const getTestSelectionAvailable = (groups: GeneticProfile['profile_detail']): GeneticCategory[] =>
  arrayFormat(groups)
    .flatMap(({ categories }) => arrayFormat(categories))
    .filter(({ traits, category_type }) => traits?.length && category_type === categoryGeneticType.nutrition);

/** The discoveries that can be told in a few words. */
export const getAllResultRecommendations = (traits?: Trait[]): Highlight[] =>
  arrayFormat(traits).flatMap((trait) =>
    arrayFormat(trait.result_recommendations)
      .filter(({ condensed_result, star_result }) => condensed_result || star_result)
      .map((discovery) => ({ ...discovery, trait })),
  );
