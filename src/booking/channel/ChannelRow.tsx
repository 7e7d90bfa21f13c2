/*
 * Draws one channel as a radio row: the mark, the name and, if there is one, a text below. It
 * holds no state, so the caller decides what is chosen and handles the press.
 */
import { StyleSheet, View } from 'react-native';
import RadioButton from '../../components/choices/RadioButton';
import Text from '../../components/elements/Text';
import Touchable, { type TouchableProps } from '../../components/elements/Touchable';
import type { ConsultationMethod } from '../../core/booking/records';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/**
 * The row sets its own content and style; whatever else a touchable takes, such as `onPress` or
 * `testID`, passes through.
 */
interface Props extends Omit<TouchableProps, 'children' | 'style'> {
  channel: ConsultationMethod;
  isChosen: boolean;
}

/** A way to talk to the counsellor. */
export default function ChannelRow({ channel, isChosen, ...others }: Props) {
  const { Fonts } = useTheme();
  // The spread comes first, so that `role` and the checked state set here win over passed ones.
  return (
    <Touchable {...others} style={styles.row} role="radio" aria-checked={isChosen}>
      <RadioButton isSelect={isChosen} style={styles.mark} />
      <View style={styles.words}>
        <Text style={Fonts.text16Semi}>{channel.name}</Text>
        {Boolean(channel.text) && <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.text]}>{channel.text}</Text>}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  mark: { marginTop: scale(2), marginRight: scale(14) },
  words: { flex: 1 },
  text: { marginTop: scale(2), lineHeight: scale(21) },
});
