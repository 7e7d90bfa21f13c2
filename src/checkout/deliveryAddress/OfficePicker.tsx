import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Dialog from '../../components/dialog/Dialog';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import PickerField from '../../components/inputs/PickerField';
import type { Corporation } from '../../core/account/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  offices: NonNullable<Corporation['addresses']>;
  address: string;
  message?: string;
  onChoose: (address: string) => void;
}

/** The office of the employer to which the kits go. */
export default function OfficePicker({ offices, address, message, onChoose }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <PickerField
        label={t('pick_adress')}
        value={address}
        placeholder={t('pick_adress')}
        message={message}
        onPress={() => setOpen(true)}
        testID="office"
      />
      <Dialog isOpen={isOpen} isForm title={t('pick_adress_detail')} onClose={() => setOpen(false)} testID="offices">
        {offices.map(({ title, address_detail = '' }, index) => (
          <Touchable
            key={index}
            style={[styles.office, index > 0 && styles.line]}
            onPress={() => {
              setOpen(false);
              onChoose(address_detail);
            }}
            role="radio"
            aria-checked={address_detail === address}
          >
            <Text style={Fonts.text16Semi}>{title}</Text>
            <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{address_detail}</Text>
          </Touchable>
        ))}
      </Dialog>
    </View>
  );
}

const styles = StyleSheet.create({
  office: { justifyContent: 'center', minHeight: scale(68), paddingVertical: scale(8) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
});
