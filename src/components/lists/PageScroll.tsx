import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useButtonsAside } from '../floating/freeScreens';
import { useRoomForButtons } from '../floating/useRoomForButtons';

/** What scrolls as a whole, for pages without a bar at the bottom. It ends with room for the floating buttons. */
export default function PageScroll({ contentContainerStyle, ...others }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const paddingBottom = useRoomForButtons();
  const measuring = useButtonsAside(others);
  return <ScrollView {...others} {...measuring} contentContainerStyle={[contentContainerStyle, { paddingBottom }]} />;
}
