import { StyleSheet } from 'react-native';
import Button from '../../../components/elements/Button';
import AuthInput from '../../../components/inputs/AuthInput';
import { useForm } from '../../../components/inputs/useForm';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';

interface Props {
  label: string;
  value: string;
  /** It can't be emptied. */
  isRequired: boolean;
  isSaving: boolean;
  onSave: (text: string) => void;
}

const noFaults = () => ({});

/** One value to change, in a sheet. */
export default function EditSheet({ label, value, isRequired, isSaving, onSave }: Props) {
  const { t } = useTexts();
  const form = useForm({ value }, noFaults);
  const text = form.values.value;
  const isMissing = isRequired && !text.trim();
  const save = () => !isMissing && onSave(text);
  return (
    <>
      <AuthInput
        autoFocus
        form={form}
        field="value"
        accessibilityLabel={label}
        returnKeyType="done"
        onEnter={save}
        wrapInputStyle={styles.field}
        testID="input-value"
      />
      <Button title={t('save')} disabled={isMissing} loading={isSaving} onPress={save} testID="save-value" />
    </>
  );
}

const styles = StyleSheet.create({ field: { marginBottom: scale(4), paddingHorizontal: scale(10) } });
