import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  number: 1 | 2;
  /** The step that is shown. */
  step: 1 | 2;
  title: string;
  /** What the step came to, once it is done. */
  summary?: ReactNode;
  /** Goes back to it. */
  onPress?: () => void;
  children: ReactNode;
  testID?: string;
}

/** One of two steps, each of which opens when it is its turn. */
export default function StepCard({ number, step, title, summary, onPress, children, testID }: Props) {
  const { Fonts } = useTheme();
  const isOpen = number === step;
  const isDone = number < step;
  return (
    <Card isChosen={isOpen} onPress={isDone ? onPress : undefined} testID={testID}>
      <View style={styles.head}>
        {isDone ? (
          <Image source={Images.IC_DONE} style={styles.badge} alt="" />
        ) : (
          <View style={[styles.badge, styles.ring, isOpen && styles.openRing]}>
            <Text style={[Fonts.text12Bold, { color: isOpen ? Colors.janitor : Colors.dimGray }]}>{number}</Text>
          </View>
        )}
        <View style={styles.words}>
          <Text style={[isOpen ? Fonts.text18Semi : Fonts.text16, !isOpen && !isDone && Fonts.textDimGray]}>
            {title}
          </Text>
          {isDone && summary}
        </View>
        {isDone && <Image source={Images.IC_COLLAPSE_DOWN} tintColor={Colors.textBlack} alt="" />}
      </View>
      {isOpen && <View style={styles.content}>{children}</View>}
    </Card>
  );
}

const BADGE = scale(24);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  badge: { width: BADGE, height: BADGE },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: BADGE / 2,
    borderColor: Colors.dimGray,
  },
  openRing: { borderColor: Colors.janitor },
  words: { flex: 1, gap: scale(2) },
  content: { marginTop: scale(12) },
});
