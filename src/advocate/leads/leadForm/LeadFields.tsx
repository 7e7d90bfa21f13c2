import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import BirthDateInput from '../../../components/birthDate/BirthDateInput';
import FoldLink from '../../../components/choices/FoldLink';
import OptionModal, { type Option } from '../../../components/choices/OptionModal';
import Text from '../../../components/elements/Text';
import Labelled from '../../../components/inputs/Labelled';
import PhoneField from '../../../components/inputs/PhoneField';
import PickerField from '../../../components/inputs/PickerField';
import TextField from '../../../components/inputs/TextField';
import type { Form } from '../../../components/inputs/useForm';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import { customerTiers, type LeadValues } from '../../../core/advocate/leads';
import { marriageStatus } from '../../../foundation/constants/leads';
import { gender } from '../../../foundation/constants/persons';
import { formatPhoneNumber } from '../../../foundation/formats/phone';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import type { LeadFormKind } from './leadFaults';
import RadioField from './RadioField';

interface Props {
  form: Form<LeadValues>;
  /** A lead that is there already shows all fields, and its number as it is. */
  kind: LeadFormKind;
  requiresCif: boolean;
  /** What a relative can be to the lead. */
  relationships?: readonly Option[];
  /** Asks again for these, if they didn't come. */
  onPickRelationship?: () => void;
}

const LONGEST = 500;

/** What an advocate knows about a lead, or about a relative of one. */
export default function LeadFields({ form, kind, requiresCif, relationships = [], onPickRelationship }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { values, errors, touched, setFieldValue } = form;
  const sheet = useRef<SheetHandle>(null);
  const [picks, setPicks] = useState<'tier' | 'relationship'>('tier');
  /** Nothing until somebody folds or unfolds the details. */
  const [isUnfolded, setUnfolded] = useState<boolean>();
  const isEdited = kind === 'edited';
  // Nobody finds what is wrong with a field that isn't there, and what is being put right doesn't fold away
  const isFaulty = Boolean(touched.email && errors.email);
  // What was typed before the phone ended the client is in sight, or it could go to somebody else
  const inSight = ['name', 'phone', 'dialCode', requiresCif && 'cif'];
  const hasDetails = Object.entries(values).some(
    ([field, value]) => !inSight.includes(field) && value !== '' && value !== null,
  );
  if ((isFaulty && !isUnfolded) || (hasDetails && isUnfolded === undefined)) setUnfolded(true);
  const showsAll = isEdited || isUnfolded === true;
  const tall = scale(isEdited ? 134 : 80);
  const most = isEdited ? LONGEST : undefined;

  const pick = (what: typeof picks) => {
    setPicks(what);
    sheet.current?.open();
  };
  const cif = (
    <TextField
      label={t('affiliate.cif_code')}
      isRequired={requiresCif}
      form={form}
      field="cif"
      onlyNumber={!isEdited}
      {...(isEdited && { placeholder: '' })}
    />
  );

  return (
    <View>
      <TextField
        label={t('contact_name')}
        isRequired={!isEdited}
        form={form}
        field="name"
        maxLength={100}
        autoCapitalize="words"
      />
      {isEdited ? (
        // A stored number would be taken apart into code and number
        <Labelled label={t('contact_phone_number')}>
          <View style={styles.fixed}>
            <Text style={[Fonts.text16, Fonts.textDavyGrey]} testID="fixed-phone">
              {formatPhoneNumber(values.phone)}
            </Text>
          </View>
        </Labelled>
      ) : (
        <PhoneField form={form} label={t('contact_phone_number')} isRequired={kind === 'lead'} />
      )}
      {(requiresCif || isEdited) && cif}
      {showsAll && (
        <>
          {kind === 'relative' && (
            <Labelled label={t('shop_for_advocate.relationship_wlead')}>
              <PickerField
                label={t('shop_for_advocate.relationship_wlead')}
                value={values.relationship?.short_name || values.relationship?.name}
                placeholder={t('select')}
                onPress={() => {
                  onPickRelationship?.();
                  pick('relationship');
                }}
                testID="pick-relationship"
              />
            </Labelled>
          )}
          {!requiresCif && !isEdited && cif}
          <TextField
            label={t('address')}
            form={form}
            field="address"
            height={tall}
            maxLength={isEdited ? 100 : undefined}
          />
          <TextField label={t('email')} form={form} field="email" keyboardType="email-address" maxLength={most} />
          <TextField label={t('age')} form={form} field="age" onlyNumber keyboardType="number-pad" maxLength={3} />
          <RadioField
            label={t('gender')}
            options={[
              { value: gender.MALE, name: t('male') },
              { value: gender.FEMALE, name: t('female') },
            ]}
            value={values.gender}
            onChange={(value) => setFieldValue('gender', value)}
            testID="gender"
          />
          <Labelled label={t('dob')}>
            <BirthDateInput
              label={t('dob')}
              value={values.birthday}
              onChange={(day) => setFieldValue('birthday', day)}
              style={styles.date}
              testID="input-birthday"
            />
          </Labelled>
          <Labelled label={t('affiliate.customer_type')}>
            <PickerField
              label={t('affiliate.customer_type')}
              value={values.tier?.name}
              placeholder={t('select')}
              onPress={() => pick('tier')}
              testID="pick-tier"
            />
          </Labelled>
          <RadioField
            label={t('affiliate.marriage_status')}
            options={[
              { value: marriageStatus.single, name: t('affiliate.single') },
              { value: marriageStatus.married, name: t('affiliate.married') },
            ]}
            value={values.marriage}
            onChange={(value) => setFieldValue('marriage', value)}
            testID="marriage"
          />
          <TextField
            label={t('affiliate.number_of_children')}
            form={form}
            field="children"
            onlyNumber
            keyboardType="number-pad"
            maxLength={3}
          />
          <TextField label={t('affiliate.note')} form={form} field="note" height={tall} maxLength={most} />
        </>
      )}
      {!isEdited && (
        <FoldLink
          isOpen={showsAll}
          text={t(showsAll ? 'collapse' : 'affiliate.add_more_detail')}
          onPress={() => setUnfolded(!showsAll)}
          testID="more-detail"
        />
      )}
      <OptionModal<Option>
        refOption={sheet}
        title={t(picks === 'tier' ? 'affiliate.customer_type' : 'shop_for_advocate.relationship_wlead')}
        listOption={
          picks === 'tier' ? customerTiers.map(({ id, text, value }) => ({ id, value, name: t(text) })) : relationships
        }
        optionSelect={values[picks]}
        onSelectOption={(option) => {
          setFieldValue(picks, option);
          sheet.current?.close();
        }}
        onPressCancel={() => sheet.current?.close()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fixed: {
    justifyContent: 'center',
    minHeight: scale(51),
    marginBottom: scale(18),
    paddingHorizontal: scale(10),
    backgroundColor: Colors.whiteSmoke,
  },
  date: { marginBottom: scale(18) },
});
