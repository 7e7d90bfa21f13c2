/*
 * Draws a text as a link; role and press handler follow the spread, so a caller's props can't
 * replace them.
 */
import { Text, type TextProps } from 'react-native';
import { openExternal } from '../../platform/openExternal';

interface Props extends TextProps {
  address: string;
}

export default function LinkText({ address, ...others }: Props) {
  return <Text allowFontScaling={false} {...others} role="link" onPress={() => openExternal(address)} />;
}
