import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Suggestion } from '../../core/account/records';
import { getListPersonalizedFinding, getPersonalizedTopics } from '../../core/content/endpoints';
import type { FindingTopic } from '../../core/content/records';
import { getNextRequest, nextOf, rowsOf } from '../../core/request/paging';
import type { Answer } from '../../core/request/types';
import { bodyOf } from '../../foundation/access';
import { arrayFormat } from '../../foundation/formats/lists';

interface Findings {
  /** Absent: all topics. */
  topic?: FindingTopic;
  rows: Suggestion[];
  next?: string;
}

const quietly = async <T>(answer: Answer<T>): Promise<T | undefined> => bodyOf(await answer.catch(() => undefined));

/** The findings of one topic or of all, page after page. */
export function useFindings() {
  const [topics, setTopics] = useState<FindingTopic[]>([]);
  const [findings, setFindings] = useState<Findings>();
  const [isLoading, setLoading] = useState(true);
  const isAddingRows = useRef(false);

  // After a failure the former topic stays, with its findings
  const choose = async (topic?: FindingTopic) => {
    setLoading(true);
    const { topic_id } = topic ?? {};
    const page = await quietly(getListPersonalizedFinding(topic_id ? { topic_id } : undefined));
    if (page) setFindings({ topic, rows: rowsOf(page), next: nextOf(page) });
    setLoading(false);
  };

  const start = useEffectEvent(async () => {
    setTopics(arrayFormat(await quietly(getPersonalizedTopics())));
    await choose();
  });
  useEffect(() => {
    start();
  }, []);

  const addRows = async () => {
    if (!findings?.next || isAddingRows.current) return;
    isAddingRows.current = true;
    const page = await quietly(getNextRequest<Suggestion>(findings.next));
    isAddingRows.current = false;
    if (!page) return;
    const longer = { ...findings, rows: [...findings.rows, ...rowsOf(page)], next: nextOf(page) };
    // A page belongs to the list that named it
    setFindings((current) => (current === findings ? longer : current));
  };

  return { topics, findings, isLoading, choose, addRows };
}
