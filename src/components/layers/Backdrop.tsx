import { StyleSheet } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import Touchable from '../elements/Touchable';

interface Props {
  onPress: () => void;
  /** A press closes what lies over it. An iPhone has no Back key: screen readers offer this instead. */
  closes?: boolean;
  testID?: string;
}

/** What can be pressed beside a sheet or dialog. It fills its parent and is drawn before them. */
export default function Backdrop({ onPress, closes = true, testID }: Props) {
  const { t } = useTexts();
  return (
    <Touchable
      accessible={closes}
      accessibilityLabel={closes ? t('close') : undefined}
      focusable={false}
      activeOpacity={1}
      style={StyleSheet.absoluteFill}
      onPress={onPress}
      testID={testID}
    />
  );
}
