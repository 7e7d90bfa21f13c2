import { useId, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import BirthDateInput from '../../components/birthDate/BirthDateInput';
import RadioRow from '../../components/choices/RadioRow';
import Text from '../../components/elements/Text';
import FieldMessage from '../../components/inputs/FieldMessage';
import InputText from '../../components/inputs/InputText';
import Labelled from '../../components/inputs/Labelled';
import type { TestedPersonInfo } from '../../core/profiles/records';
import { genders, KidType } from '../../foundation/constants/persons';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { readable } from '../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { personFaults } from './orderedRules';

interface Props {
  item: TestedPersonInfo;
  is_submitted: boolean;
  /** Somebody has tried to send the form: all that is missing shows. */
  hasTried: boolean;
  onChange: (changes: Partial<TestedPersonInfo>) => void;
}

const kits = {
  [KidType.KID]: { title: 'profile.sampling_kit_kid', picture: 'saliva_kid_box' },
  [KidType.ADULT]: { title: 'profile.sampling_kit_adult', picture: 'saliva_adult_box' },
  [KidType.UNDEFINED]: { title: 'profile.sampling_kit', picture: 'saliva_box' },
} as const;
const kitOf = (type?: number) => kits[type as keyof typeof kits] ?? kits[KidType.UNDEFINED];

/** Who is tested with one item of an order. */
export default function TestedPersonCard({ item, is_submitted: isReadOnly, hasTried, onChange }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const [hasChosen, setChosen] = useState(false);
  const nameMessage = useId();
  const faults = personFaults(item);
  const message = (field: keyof typeof faults, isShown: boolean) => {
    const fault = isReadOnly || !isShown ? undefined : faults[field];
    return fault && t(...fault);
  };
  const kit = kitOf(item.saliva_kit_type);
  const nameFault = message('name', hasTried);

  return (
    <View style={[Common.shadowReport, styles.card]} testID="tested-person">
      <Text style={[Fonts.text14Semi, Fonts.textWhite, styles.ribbon]}>{t(kit.title)}</Text>
      <View style={styles.content}>
        <View style={styles.top}>
          <View style={styles.services}>
            <Text style={[Fonts.text14, Fonts.textDimGray]}>{t('profile.service')}</Text>
            {item.test_services?.map((service) => (
              <Text key={service} style={Fonts.text16Semi}>
                {`  • ${service}`}
              </Text>
            ))}
          </View>
          <Image source={Images[kit.picture]} style={styles.kit} resizeMode="contain" alt="" />
        </View>
        <Labelled isRequired label={t('profile.service_user')} style={styles.row}>
          <View style={[styles.field, isReadOnly && styles.readOnly, Boolean(nameFault) && styles.faulty]}>
            <InputText
              value={item.name ?? ''}
              onChangeText={(name) => onChange({ name })}
              editable={!isReadOnly}
              accessibilityLabel={t('profile.service_user')}
              aria-describedby={nameMessage}
              autoCapitalize="words"
              maxLength={250}
              style={Fonts.text16}
              testID="input-name"
            />
          </View>
          <FieldMessage id={nameMessage} message={nameFault} />
        </Labelled>
        <Labelled isRequired label={t('birthday')} style={styles.row}>
          <BirthDateInput
            value={item.dob}
            onChange={(dob) => onChange({ dob })}
            disabled={isReadOnly}
            testID="input-birthday"
          />
          <FieldMessage id={`${nameMessage}-dob`} message={message('dob', hasTried || Boolean(item.dob))} />
        </Labelled>
        <Labelled isRequired label={t('gender')} style={styles.row}>
          <RadioRow
            label={t('gender')}
            options={genders.map(({ value, label }) => ({ value, name: t(label) }))}
            value={item.gender ?? undefined}
            onChange={(value) => {
              setChosen(true);
              onChange({ gender: value });
            }}
            isReadOnly={isReadOnly}
            testID="gender"
          />
          <FieldMessage id={`${nameMessage}-gender`} message={message('gender', hasTried || hasChosen)} />
        </Labelled>
      </View>
    </View>
  );
}

const CORNER = scale(10);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: percentOfWidth(5),
    marginBottom: scale(16),
    borderRadius: CORNER,
    backgroundColor: Colors.white,
  },
  ribbon: {
    alignSelf: 'flex-start',
    paddingTop: scale(4),
    paddingBottom: scale(4),
    paddingHorizontal: scale(12),
    borderTopLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    overflow: 'hidden',
    // White words stand on it
    backgroundColor: readable(Colors.protectiveColor),
  },
  content: { padding: scale(16), paddingTop: scale(8) },
  top: { flexDirection: 'row', marginBottom: scale(8) },
  services: { flex: 1, marginRight: scale(12) },
  kit: { width: 84, height: 72 },
  row: { marginVertical: 0 },
  field: {
    height: scale(50),
    paddingHorizontal: scale(12),
    justifyContent: 'center',
    backgroundColor: Colors.whiteSmoke,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
  },
  readOnly: { backgroundColor: Colors.lightGray },
  faulty: { borderBottomColor: Colors.red },
});
