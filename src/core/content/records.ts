import type { Id } from '../request/types';

export interface Article {
  id: Id;
  title?: string;
}

/** The article feed as the web-content API pages it. */
export interface ArticleFeed {
  data?: Article[];
  meta?: { pagination?: { links?: { next?: string | null } } };
}

export interface Survey {
  id: Id;
}
