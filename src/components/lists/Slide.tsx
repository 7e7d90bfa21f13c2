import { View } from 'react-native';
import type { SlideProps } from './SlideProps';

/** One place in a row of slides. */
export default function Slide({ width, isCopy, children }: SlideProps) {
  return (
    <View style={{ width }} aria-hidden={isCopy}>
      {children}
    </View>
  );
}
