import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { useKeyboardHeight } from './useKeyboardHeight';

/** What fills the window and ends above the keyboard. The library's own view leaves that to the browser, which shows the field alone. */
export default function AboveKeyboard({ style, ...others }: ViewProps) {
  const paddingBottom = useKeyboardHeight();
  // A card that has become lower may have scrolled the field away
  useEffect(() => {
    if (paddingBottom > 0) document.activeElement?.scrollIntoView({ block: 'nearest' });
  }, [paddingBottom]);
  return <View {...others} style={[style, { paddingBottom }]} />;
}
