import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import LayerTitle from '../../components/layers/LayerTitle';
import { dismissPopup } from '../../foundation/popup';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  title: string;
  text?: string;
  /** What goes on with the purchase; the other button closes the popup. */
  action: string;
  onAction: () => void;
  isBusy?: boolean;
  wayOut: string;
}

/** A refusal of the cart with the way on: the content of a popup. */
export default function NoticeCard({ title, text, action, onAction, isBusy, wayOut }: Props) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.card}>
      <LayerTitle style={[Fonts.text20Semi, Fonts.textCenter]}>{title}</LayerTitle>
      {Boolean(text) && <Text style={[Fonts.text16, Fonts.textDavyGrey, Fonts.textCenter, styles.text]}>{text}</Text>}
      <Button title={action} loading={isBusy} onPress={onAction} style={styles.action} testID="notice-action" />
      <Button kind="link" title={wayOut} onPress={dismissPopup} testID="notice-cancel" />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: scale(20), paddingTop: scale(28), paddingBottom: scale(8) },
  text: { marginTop: scale(12), lineHeight: scale(24) },
  action: { marginTop: scale(24) },
});
