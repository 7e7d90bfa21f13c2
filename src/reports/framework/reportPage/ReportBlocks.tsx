import { StyleSheet, View } from 'react-native';
import { useSpokenLoading } from '../../../components/loading/useSpokenLoading';
import { Fading, Media, TextBlock } from '../../../components/skeletons/blocks';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';

/** Right below the bar. */
const toEdge = { marginTop: -scale(16), marginHorizontal: -percentOfWidth(5), borderRadius: 0 };

const looks = {
  heading: <TextBlock width="50%" line={scale(28)} />,
  text: <TextBlock width="92%" line={scale(22)} lines={4} />,
  row: <Media style={{ height: scale(80) }} />,
  card: <Media style={{ height: scale(130), borderRadius: scale(10) }} />,
  curve: <Media style={{ height: scale(240), borderRadius: scale(10) }} />,
  banner: <Media style={{ ...toEdge, height: scale(220) }} />,
  picture: <Media style={{ ...toEdge, height: scale(330) }} />,
};

interface Props {
  blocks: readonly (keyof typeof looks)[];
  /** The page around it keeps the distance from the edges. */
  isInset?: boolean;
}

/** The first view of a report until it has come, in the shape of what follows. */
export default function ReportBlocks({ blocks, isInset = false }: Props) {
  useSpokenLoading();
  return (
    <Fading style={[styles.blocks, !isInset && styles.inset]} testID="report-blocks">
      {blocks.map((block, index) => (
        <View key={index}>{looks[block]}</View>
      ))}
    </Fading>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: scale(16), paddingTop: scale(16) },
  inset: { paddingHorizontal: percentOfWidth(5) },
});
