import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { currentLanguage } from '../../foundation/texts/i18n';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { fetchPersons } from '../profiles/loads';
import { fetchLoad } from '../request/loads';
import { bodyOf } from '../request/reply';
import type { Answer, RequestError } from '../request/types';
import { useLoaded } from '../request/useLoaded';
import { canAccessFeature } from '../session/access';
import { getState } from '../store/storeAccess';
import {
  getCustomerGeneticProfile,
  getOverviewTemplates,
  getReadingGuide,
  getReadingGuides,
  getTestGenericReportDetail,
  getTestReportDetail,
  getTestReportItemDetail,
} from './endpoints';
import { personToShow } from './personToShow';
import type { GenericReport, OverviewTemplate, TestReport } from './records';

interface Reports {
  /** Told section by section. */
  sections: TestReport;
  /** Told trait by trait. */
  traits: GenericReport;
}

const requests: { [Form in keyof Reports]: (id: Id) => Answer<Reports[Form]> } = {
  sections: getTestReportDetail,
  traits: getTestGenericReportDetail,
};

/** A whole report. The record of another one is none. */
export function useReportRecord<Form extends keyof Reports>(form: Form, id: Id | undefined) {
  const language = useLanguage();
  return useLoaded(
    id === undefined ? undefined : (['report', form, String(id), language] as const),
    async ([, , wanted]): Promise<Reports[Form] | undefined> => {
      const report = bodyOf(await requests[form](wanted));
      return String(report?.id) === wanted ? report : undefined;
    },
  );
}

interface Place {
  report: Id | undefined;
  section: Id | undefined;
  item: Id | undefined;
}

/** A single result of a report with its findings. */
export const useReportResult = ({ report = '', section = '', item = '' }: Place) =>
  useLoaded(['report', 'result', report, section, item, useLanguage()] as const, async () => {
    const found = bodyOf(await getTestReportItemDetail(item, section, report));
    return String(found?.id) === String(item) ? found : undefined;
  });

export const NO_TEMPLATE: OverviewTemplate = {};

async function loadTemplate(code: string): Promise<OverviewTemplate | undefined> {
  try {
    return bodyOf(await getOverviewTemplates(code))?.content;
  } catch (error) {
    // Nor will it have them the next time
    if ((error as RequestError).statusCode === 404) return NO_TEMPLATE;
    throw error;
  }
}

/** The texts around a report or result, in all languages; empty when the service has none of this name. */
export const useReportTexts = (code: string) =>
  useLoaded(code === '' ? undefined : (['reportTexts', code] as const), ([, wanted]) => loadTemplate(wanted));

/** The guides on how to read the reports of a product. */
export function useReadingGuides(product: Id | undefined) {
  const language = useLanguage();
  return useLoaded(
    product === undefined ? undefined : (['readingGuides', 'of', product, language] as const),
    async ([, , wanted]) => {
      const content = bodyOf(await getReadingGuides(wanted));
      return content && arrayFormat(content.data);
    },
  );
}

/** One of them whole, with its questions and answers. */
export const useReadingGuide = (id: Id) =>
  useLoaded(
    ['readingGuides', 'whole', id, useLanguage()] as const,
    async ([, , wanted]) => bodyOf(await getReadingGuide(wanted))?.data,
  );

const genesKey = (id: Id, language: string) => ['persons', 'genes', String(id), language] as const;
const loadGenes = async ([, , id]: ReturnType<typeof genesKey>) => bodyOf(await getCustomerGeneticProfile(id));

/** What the genes of one tested person tell. */
export function useGeneticProfile(id: Id | undefined, isStored = false) {
  const language = useLanguage();
  return useLoaded(id === undefined ? undefined : genesKey(id, language), loadGenes, true, isStored);
}

export const fetchGeneticProfile = (id: Id) =>
  fetchLoad(genesKey(id, currentLanguage()), loadGenes, { isStored: true });

/** That of the person on the home page, for the page's own order of loads. */
export async function fetchShownProfile(): Promise<void> {
  if (!canAccessFeature(USER_PEMISSION.ACCESS_MINI_GENETIC_PROFILE)) return;
  const person = personToShow(getState(), await fetchPersons());
  if (person) await fetchGeneticProfile(person.id);
}
