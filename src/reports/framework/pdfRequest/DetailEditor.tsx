import { StyleSheet, View } from 'react-native';
import BirthDateFields from '../../../components/birthDate/BirthDateFields';
import OptionRow from '../../../components/choices/OptionRow';
import Button from '../../../components/elements/Button';
import AuthInput from '../../../components/inputs/AuthInput';
import type { Form } from '../../../components/inputs/useForm';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { gender as Gender } from '../../../foundation/constants/persons';
import { escapeHtml } from '../../../foundation/html/escapeHtml';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import type { PdfDetails } from './pdfRules';
import type { Editor } from './usePdfRequest';

interface Props {
  editor: Editor;
  form: Form<PdfDetails>;
  /** The tested person. */
  name: string | undefined;
  /** Keeps what was entered. */
  close: () => void;
  cancel: () => void;
}

/** Changes one detail of the person, inside the sheet. */
export default function DetailEditor({ editor, form, name, close, cancel }: Props) {
  const { t } = useTexts();

  if (editor === 'gender') {
    const options = [
      { id: Gender.MALE, name: t('male') },
      { id: Gender.FEMALE, name: t('female') },
    ];
    return options.map((option) => (
      <OptionRow
        key={option.id}
        option={option}
        isChosen={form.values.gender === option.id}
        onPress={({ id }) => {
          form.setFieldValue('gender', id);
          close();
        }}
      />
    ));
  }

  const fields = editor === 'day' ? (['day', 'month', 'year'] as const) : [editor];
  const update = () => {
    if (!fields.some((field) => form.errors[field])) close();
    else for (const field of fields) form.setFieldTouched(field);
  };

  return (
    <>
      {editor === 'email' && (
        <HtmlParagraph
          htmlContent={t('caution_email_update', { name: escapeHtml(name) })}
          FontStyle={{ color: Colors.crimsonColor }}
          containerStyle={styles.caution}
        />
      )}
      {editor === 'day' ? (
        <BirthDateFields form={form} isBrief />
      ) : (
        <AuthInput
          form={form}
          field={editor}
          autoFocus
          placeholder={t(editor === 'email' ? 'email' : 'profilePage.enter_full_name')}
          accessibilityLabel={t(editor === 'email' ? 'email' : 'full_name')}
          keyboardType={editor === 'email' ? 'email-address' : 'default'}
          autoCapitalize={editor === 'email' ? 'none' : 'words'}
          onEnter={update}
          wrapInputStyle={styles.field}
          testID={`input-${editor}`}
        />
      )}
      <View style={styles.buttons}>
        <Button kind="outline" title={t('cancel')} onPress={cancel} style={styles.button} />
        <Button title={t('update')} onPress={update} style={styles.button} testID="update-detail" />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  caution: { marginBottom: scale(16) },
  field: { paddingHorizontal: scale(10) },
  buttons: { flexDirection: 'row', gap: scale(12), marginTop: scale(12) },
  button: { flex: 1 },
});
