import { StyleSheet } from 'react-native';
import AuthInput from '../../../components/inputs/AuthInput';
import type { AuthInputProps } from '../../../components/inputs/inputProps';
import Labelled from '../../../components/inputs/Labelled';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';

interface Props<Values extends object> extends Omit<AuthInputProps<Values>, 'style' | 'wrapInputStyle'> {
  label: string;
  isRequired?: boolean;
  /** Of a field for several lines. */
  height?: number;
}

export default function TextField<Values extends object>({ label, isRequired, height, ...input }: Props<Values>) {
  const { t } = useTexts();
  return (
    <Labelled label={label} isRequired={isRequired}>
      <AuthInput
        placeholder={t('enterhere')}
        accessibilityLabel={label}
        multiline={height !== undefined}
        testID={`input-${input.formikKey}`}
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
