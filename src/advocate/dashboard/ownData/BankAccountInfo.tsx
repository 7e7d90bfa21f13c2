import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import FormScroll from '../../../components/inputs/FormScroll';
import InputText from '../../../components/inputs/InputText';
import { useForm } from '../../../components/inputs/useForm';
import Page from '../../../components/page/Page';
import { showAlert } from '../../../foundation/popup';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { useOwnRecord } from './useOwnRecord';

const fields = [
  { name: 'bank_account_owner', label: 'acc_holder' },
  { name: 'bank_name', label: 'bank_name' },
  { name: 'bank_number', label: 'acc_number' },
] as const;

const noFaults = () => ({});

/** Where the advocate's earnings are paid to. */
export default function BankAccountInfo() {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { profile, isSaving, save } = useOwnRecord();
  const { bank_account_owner = '', bank_name = '', bank_number = '' } = profile.affiliator ?? {};
  // Compared with what was saved last: the former number typed again is a change
  const form = useForm({ bank_account_owner, bank_name, bank_number }, noFaults);

  return (
    <Page
      title={t('bank_account_info')}
      busy={isSaving}
      hasList
      bar={{
        rightItems: [
          {
            key: 'save',
            title: t('save'),
            titleStyle: [Fonts.text16Semi, { color: form.isChanged ? themeColors.janitor : Colors.disable }],
            enableTouch: form.isChanged && !isSaving,
            onPress: () => save(form.values, () => showAlert('', t('update_info_success'))),
          },
        ],
      }}
    >
      <FormScroll contentContainerStyle={Common.viewContent}>
        {fields.map(({ name, label }) => (
          <View key={name}>
            <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>{t(label)}</Text>
            <InputText
              multiline
              numberOfLines={1}
              value={form.values[name]}
              // The fields grow with long names, but what they hold is one line; words of a pasted name stay apart
              onChangeText={(text) =>
                form.setFieldValue(name, text.replace(/\s*\n\s*/g, name === 'bank_number' ? '' : ' '))
              }
              accessibilityLabel={t(label)}
              containerStyle={styles.box}
              style={styles.input}
              testID={`input-${name}`}
            />
          </View>
        ))}
      </FormScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: scale(20), marginBottom: 6 },
  box: {
    flex: 0,
    minHeight: scale(51),
    justifyContent: 'center',
    paddingHorizontal: scale(10),
    paddingVertical: scale(8),
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
    backgroundColor: Colors.whiteSmoke,
  },
  input: { minHeight: scale(24), fontSize: scale(16), lineHeight: scale(22) },
});
