/** What a page loads by itself. Each load has a number, and only the newest may end it. */
export type Load<T> = { is: 'none' | 'failed' } | { is: 'loading'; run: number } | { is: 'there'; content: T };

export const contentOf = <T>(load: Load<T>): T | undefined => (load.is === 'there' ? load.content : undefined);
