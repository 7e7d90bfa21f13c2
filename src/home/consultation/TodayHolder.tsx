import { StyleSheet } from 'react-native';
import { Fading, TextBlock } from '../../components/skeletons/blocks';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** As high as the heading and one of today's sessions. */
export default function TodayHolder() {
  const { Common } = useTheme();
  return (
    <>
      <Fading style={styles.title}>
        <TextBlock width="75%" line={scale(27)} />
      </Fading>
      <Fading style={[Common.shadowReport, Common.backgroundWhite, styles.card]}>
        <TextBlock width="65%" line={scale(26)} lines={2} />
        <TextBlock width="85%" line={scale(26)} lines={6} />
      </Fading>
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: percentOfWidth(5.33) },
  card: {
    alignSelf: 'center',
    width: percentOfWidth(89),
    marginTop: scale(15),
    marginBottom: scale(28),
    padding: scale(16),
    borderRadius: scale(10),
  },
});
