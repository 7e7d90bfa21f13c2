import { StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfHeight, percentOfWidth } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { Fading, Line, Media } from './blocks';

const TITLE = [24, 24, 22];
const TEXT = [24, 21, 22, 24, 23, 24];

/** A page with an article. */
export default function ArticleDetailHolder() {
  const { Common } = useTheme();
  return (
    <Fading style={[Common.viewContent, styles.page]}>
      {TITLE.map((width, index) => (
        <Line key={index} width={percentOfWidth(width)} height={percentOfHeight(2.5)} />
      ))}
      <Line width={percentOfWidth(25)} height={percentOfHeight(2)} style={{ marginTop: percentOfWidth(5) }} />
      <Media style={styles.picture} />
      {TEXT.map((width, index) => (
        <Line key={index} width={percentOfWidth(width)} />
      ))}
    </Fading>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    backgroundColor: Colors.white,
    paddingTop: Dimens.navBarPaddingTop + 18,
    paddingBottom: Dimens.tabBarHeight,
  },
  picture: {
    width: percentOfWidth(90),
    height: percentOfWidth(53.3),
    marginTop: percentOfWidth(7),
    marginBottom: percentOfWidth(10),
  },
});
