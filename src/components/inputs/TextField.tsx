import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import AuthInput from './AuthInput';
import type { AuthInputProps } from './inputProps';
import Labelled from './Labelled';

interface Props<Values extends object> extends Omit<AuthInputProps<Values>, 'style' | 'wrapInputStyle'> {
  label: string;
  isRequired?: boolean;
  /** Of a field for several lines. */
  height?: number;
  /** Of the field with its label. */
  style?: StyleProp<ViewStyle>;
}

/** A field of a form under its name. */
export default function TextField<Values extends object>(props: Props<Values>) {
  const { label, isRequired, height, style, ...input } = props;
  const { t } = useTexts();
  return (
    <Labelled label={label} isRequired={isRequired} style={style}>
      <AuthInput
        placeholder={t('enterhere')}
        accessibilityLabel={label}
        multiline={height !== undefined}
        testID={`input-${input.field}`}
        {...input}
        wrapInputStyle={[styles.box, height !== undefined && [styles.tall, { height }]]}
        style={height === undefined ? undefined : [styles.lines, { height: height - 2 * GAP }]}
      />
    </Labelled>
  );
}

const GAP = scale(10);

const styles = StyleSheet.create({
  box: { paddingHorizontal: scale(10) },
  tall: { alignItems: 'flex-start', paddingTop: GAP, paddingBottom: GAP },
  lines: { paddingTop: 0, paddingBottom: 0, textAlignVertical: 'top' },
});
