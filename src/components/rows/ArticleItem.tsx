/*
 * Shows an article as a row that can be pressed: title and date on the left, a square picture on
 * the right. The title is turned into plain text first, and a press hands the whole article back
 * to the list.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Article } from '../../core/content/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useFormats } from '../../foundation/formats/useFormats';
import { plainText } from '../../foundation/html/parseHtml';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import Picture from '../pictures/Picture';

interface Props {
  item: Article;
  /**
   * The row is memoized, so a list should pass the same function each time; a new one draws every
   * row again.
   */
  onClickItem: (item: Article) => void;
}

/** Titles come with entities for their special characters; the dash between two words is left out. */
const titleOf = ({ title }: Article) => plainText(title?.replaceAll('&#8211;', '')).replace(/\s+/g, ' ');

function ArticleItem({ item, onClickItem }: Props) {
  const { formatDateDisplay } = useFormats();
  const { Fonts, Layout } = useTheme();

  // The text takes the width that the picture leaves. The shade lies over the picture because it
  // comes after it.
  return (
    <Touchable
      style={[Layout.row, styles.row]}
      onPress={() => onClickItem(item)}
      eventName={AnalyticTracking.home.CLICK_ARTICLE_DETAIL}
    >
      <View style={styles.text}>
        <Text nOfLines={2} style={Fonts.text16Semi}>
          {titleOf(item)}
        </Text>
        <Text style={[Fonts.text12, Fonts.textDardGray]}>{formatDateDisplay(item.created_at, false)}</Text>
      </View>
      <View style={styles.picture}>
        <Picture source={item.featured_image?.data?.url} style={StyleSheet.absoluteFill} contentFit="cover" />
        <View style={[StyleSheet.absoluteFill, styles.shade]} />
      </View>
    </Touchable>
  );
}

/** An article in a list: title, date and picture. */
export default memo(ArticleItem);

/**
 * The picture fills its square absolutely, so overflow has to be hidden for the round corners to
 * show.
 */
const styles = StyleSheet.create({
  row: { padding: scale(20) },
  text: { flex: 1, marginRight: scale(10) },
  picture: { width: scale(75), height: scale(75), borderRadius: scale(5), overflow: 'hidden' },
  shade: { backgroundColor: 'rgba(51, 51, 51, 0.07)' },
});
