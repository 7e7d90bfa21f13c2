import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import InputText from '../../components/inputs/InputText';
import LayerTitle from '../../components/layers/LayerTitle';
import type { ShoppingProfile } from '../../core/shop/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { nameField } from './nameField';

interface Props {
  profile: ShoppingProfile;
  onDone: (name: string) => void;
}

/** Another name for somebody for whom the user shops: the content of a popup. */
export default function NameCard({ profile, onDone }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [name, setName] = useState(profile.name ?? '');
  const title = t('profilePage.update_name');
  return (
    <View style={styles.card}>
      <LayerTitle style={Fonts.text20Semi}>{title}</LayerTitle>
      <InputText
        autoFocus
        value={name}
        onChangeText={setName}
        containerStyle={nameField.box}
        style={nameField.text}
        aria-label={title}
        testID="input-shopper-name"
      />
      <Button
        title="OK"
        disabled={!name.trim()}
        onPress={() => onDone(name)}
        eventName={AnalyticTracking.shopfor.SUBMIT_EDIT_SHOPPING_PROFILE}
        eventParams={{ name, id: profile.id }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: scale(20), gap: scale(20) } });
