import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useRoomForButtons } from '../floating/useRoomForButtons';

/** What scrolls as a whole, for pages without a bar at the bottom. It ends with room for the floating buttons. */
export default function PageScroll({ contentContainerStyle, ...others }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const paddingBottom = useRoomForButtons();
  return <ScrollView {...others} contentContainerStyle={[contentContainerStyle, { paddingBottom }]} />;
}
