import { createContext, useContext } from 'react';
import Text, { type TextProps } from '../elements/Text';
import { useSpokenFirst } from './useSpokenFirst';

/** Under this id the title of a dialog is its name, too. */
export const TitleId = createContext<string | undefined>(undefined);

/** The heading of a sheet or dialog. Whoever draws the content itself begins with it, so that it has a name. */
export default function LayerTitle(props: TextProps) {
  return <Text ref={useSpokenFirst()} nativeID={useContext(TitleId)} accessibilityRole="header" {...props} />;
}
