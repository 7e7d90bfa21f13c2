/*
 * Chooses title, sentence and values for the card of free sessions from two lists, one of in-depth
 * sessions and one of questions. It counts the reports in both, then goes through the cases in
 * turn: no questions, questions alone, and both kinds. The texts are returned as keys, for the
 * caller to translate.
 */
import type { BookableProfile } from '../../core/booking/records';
import { arrayFormat } from '../../foundation/formats/lists';
import { escapeHtml } from '../../foundation/html/escapeHtml';
import type { TextKey, TextValues } from '../../foundation/texts/keys';

type Entries = readonly BookableProfile[];

interface CardText {
  title: TextKey;
  /** Markup */
  sentence: TextKey;
  values: TextValues;
  /** Questions can be asked, with or without in-depth sessions. */
  isForQuestions: boolean;
}

/**
 * Repeats stay in: a report listed under two entries counts twice.
 */
const reportsOf = (entries: Entries) => entries.flatMap(({ test_reports }) => arrayFormat(test_reports));

const BOTH_KINDS = 'booking.consultation_session_avail';

/** What the card of free sessions says. */
export function availableSessionsText(inDepth: Entries, forQuestions: Entries): CardText {
  const nindepth = reportsOf(inDepth).length;
  const questions = reportsOf(forQuestions);
  const qna = questions.length;
  // Distinct reports over both lists. In-depth on report 1 and questions twice on report 1 give
  // `nindepth` 1, `qna` 2 and `nreport` 1.
  const nreport = new Set([...reportsOf(inDepth), ...questions].map(({ id }) => id)).size;

  // Two empty lists end here as well, with the number 0.
  if (qna === 0) {
    // The empty array makes `flatMap` drop whoever has no name.
    const names = inDepth.flatMap(({ customer }) => customer?.name || []).join(', ');
    return {
      title: BOTH_KINDS,
      isForQuestions: false,
      ...(names && (inDepth.length === 1 || nindepth === 0)
        ? { sentence: 'booking.you_can_book', values: { name: escapeHtml(names) } }
        : { sentence: 'booking.you_have_reports_consultation', values: { number: nindepth } }),
    };
  }
  if (nindepth === 0) {
    return {
      title: 'booking.free_session_available',
      isForQuestions: true,
      ...(qna === 1
        ? { sentence: 'booking.have_1_free', values: { value: escapeHtml(questions[0]?.name ?? '') } }
        : { sentence: 'booking.you_have_n_qna', values: { name: qna, value: nreport } }),
    };
  }
  const several = nindepth > 1 ? 'booking.have_indepth_qna_3' : 'booking.have_indepth_qna_2';
  const ofEach = nreport === 1 ? 'booking.have_indepth_qna_for_one' : 'booking.have_indepth_qna';
  const one = nindepth > 1 ? 'booking.have_indepth_qna_1' : ofEach;
  return {
    title: BOTH_KINDS,
    isForQuestions: true,
    sentence: qna > 1 ? several : one,
    values: { qna, nindepth, nreport },
  };
}
