/*
 * Draws a card with a picture above five lines, the fourth of them thin like a progress bar. It is
 * memoised and takes no props, so a parent's render doesn't repeat it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import Card from '../elements/Card';
import { Fading, Line, Media } from './blocks';

/** A project card. */
function DaoPlaceHolder() {
  return (
    <Card style={styles.card}>
      <Fading>
        <Media style={styles.picture} />
        <View style={styles.content}>
          <Line width={70} height={16} />
          <Line />
          <Line width={50} />
          <Line height={scale(6)} style={styles.bar} />
          <Line width={40} />
        </View>
      </Fading>
    </Card>
  );
}

export default memo(DaoPlaceHolder);

/**
 * Without padding the picture reaches the card's edges, and overflow cuts it to the card's
 * corners.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: percentOfWidth(5), padding: 0, overflow: 'hidden' },
  picture: { height: percentOfWidth(45), borderRadius: 0 },
  content: { padding: scale(16) },
  bar: { marginVertical: scale(10) },
});
