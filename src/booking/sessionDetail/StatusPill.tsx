import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import { onWhite } from '../../foundation/formats/colors';
import { useTexts } from '../../foundation/texts/useTexts';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { statusLook } from './statusLooks';

interface Props {
  status: number | undefined;
  height?: number;
}

/** How a past session ended. */
export default function StatusPill({ status, height = 20 }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const look = statusLook(status);
  if (!look) return null;
  const ground = onWhite(look.colour);
  return (
    <View style={[styles.pill, { height: scale(height), backgroundColor: ground }]}>
      <Text style={[Fonts.text12Semi, { color: readable(look.colour, ground) }]}>{t(look.text)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { justifyContent: 'center', paddingHorizontal: scale(8), borderRadius: scale(13) },
});
