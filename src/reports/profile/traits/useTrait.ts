/*
 * Gathers what a trait's page shows: the trait, its definition and a paged list from the same
 * category. `traitAsked` first settles which id, type and code the route item means. The detail is
 * loaded by these, and the category found in it then drives the list.
 */
import type { ReportsParams } from '../../../core/navigation/params/reports';
import { getListTraitsGenetic, getTraitDetailGenetic } from '../../../core/reports/endpoints';
import type { Trait } from '../../../core/reports/records';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { usePagedList } from '../../../core/request/usePagedList';
import { parse_query_string } from '../../../foundation/formats/addresses';
import type { Id } from '../../../foundation/id';
import { useDefinition } from '../definition/useDefinition';
import { traitAsked, withListed } from './traitRules';

interface Category {
  person: Id | undefined;
  category: Id | undefined;
}

/** A trait with its result, its definition and the others of its category. Nothing stays of the one shown before. */
export function useTrait({ item, customer }: ReportsParams['TraitDetailScreen']) {
  const asked = traitAsked(item);
  const person = customer?.id;
  // The type stands in the key beside the id because the request is made with both.
  const detail = useLoaded([person, asked.id, asked.type], async () =>
    person && asked.id ? bodyOf(await getTraitDetailGenetic(person, asked.id, asked.type)) : undefined,
  );
  // The list that led here knows the score, too
  const page = withListed(detail, 'result_score' in item ? item : undefined);
  // A trait may name several genetic categories; the first one decides the list.
  const parent = page.content?.category?.genetic_categories?.[0];

  const others = usePagedList<Trait, Category>(
    (query) =>
      query.person && query.category
        ? getListTraitsGenetic(query.person, { parent_category_id: query.category })
        : undefined,
    { person, category: parent?.id },
    {
      isWanted: parent?.id !== undefined,
      loadNext: (address) => getListTraitsGenetic(person ?? '', parse_query_string(address)),
    },
  );
  // For a code `X` a child's definition is looked up as `X` and an adult's as `XAdult`. A missing
  // customer counts as an adult.
  const { definition } = useDefinition(`${asked.code ?? ''}${customer?.is_kid ? '' : 'Adult'}`);

  return { ...asked, page, parent, others, definition };
}
