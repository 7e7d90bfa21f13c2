import type { Ref } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface ContentProps<List>
  extends Pick<ScrollViewProps, 'onContentSizeChange' | 'contentContainerStyle' | 'onScroll'> {
  ref?: Ref<List>;
}

/** On phones a list keeps its place by itself. */
export const useKeptPlace = <List>(_list: ContentProps<List>, _isEmpty: boolean) => ({
  run: 0,
  kept: {} as ContentProps<List>,
});
