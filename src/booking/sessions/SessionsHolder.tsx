import { StyleSheet } from 'react-native';
import { useSpokenLoading } from '../../components/loading/useSpokenLoading';
import { Fading, Media, TextBlock } from '../../components/skeletons/blocks';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** Stands in the place of sessions that are still to come from the service. */
export default function SessionsHolder() {
  const { Common } = useTheme();
  useSpokenLoading();
  return (
    <Fading style={Common.viewContent}>
      <TextBlock width="35%" line={scale(28)} style={styles.title} />
      {[0, 1, 2].map((row) => (
        <Media key={row} style={styles.card} />
      ))}
    </Fading>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: scale(28), marginBottom: scale(12) },
  card: { height: scale(92), marginBottom: scale(16), borderRadius: scale(10) },
});
