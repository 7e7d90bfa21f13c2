import type { ScrollViewProps } from 'react-native';

export type ContentProps = Pick<ScrollViewProps, 'onContentSizeChange' | 'contentContainerStyle'>;

/** On phones a list keeps its place by itself. */
export const useKeptPlace = (_list: ContentProps, _isEmpty: boolean): { run: number; kept: ContentProps } => ({
  run: 0,
  kept: {},
});
