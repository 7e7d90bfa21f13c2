import { Animated, ScrollView, StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Backdrop from '../../../components/layers/Backdrop';
import DialogBox from '../../../components/layers/DialogBox';
import Floating from '../../../components/layers/Floating';
import { Level } from '../../../components/layers/floating';
import LayerTitle from '../../../components/layers/LayerTitle';
import { useFade } from '../../../components/motion';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { percentOfHeight, percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  topics: readonly (string | undefined)[];
  isOpen: boolean;
  onChoose: (index: number) => void;
  onClose: () => void;
}

/** Leads to a topic of the guide, in reach of the thumb. */
export default function TopicPicker({ topics, isOpen, onChoose, onClose }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { opacity, isPresent } = useFade(isOpen);
  if (!isPresent) return null;
  return (
    <Floating level={Level.dialog} isLeaving={!isOpen} onBack={onClose}>
      <Animated.View style={[styles.window, { opacity }]} pointerEvents={isOpen ? 'auto' : 'none'}>
        <Backdrop onPress={onClose} />
        <DialogBox style={styles.card}>
          <LayerTitle style={Fonts.text16Semi}>{t('profilePage.choose_topic')}</LayerTitle>
          <ScrollView style={styles.list}>
            {topics.map((topic, index) => (
              <Touchable key={index} style={styles.topic} onPress={() => onChoose(index)}>
                <Text style={[Fonts.text16, Fonts.textDavyGrey]}>{topic}</Text>
              </Touchable>
            ))}
          </ScrollView>
        </DialogBox>
      </Animated.View>
    </Floating>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: Colors.lightFade },
  card: {
    position: 'absolute',
    left: percentOfWidth(5.3),
    bottom: Dimens.tabBarPaddingBottom + 15,
    width: percentOfWidth(50),
    maxHeight: percentOfHeight(70),
    padding: scale(16),
    paddingBottom: scale(8),
    borderRadius: scale(10),
    backgroundColor: Colors.white,
  },
  list: { flexGrow: 0 },
  topic: { minHeight: scale(44), justifyContent: 'center', paddingVertical: scale(4) },
});
