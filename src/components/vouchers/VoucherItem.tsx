import dayjs from 'dayjs';
import { useState } from 'react';
import { ImageBackground, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Voucher } from '../../core/payments/records';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useFormats } from '../../foundation/formats/useFormats';
import { plainText } from '../../foundation/html/parseHtml';
import { getFormattedPriceByCurrency, shownCurrency } from '../../foundation/prices';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { readDay } from '../birthDate/days';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import { laidOut } from '../laidOut';
import Picture from '../pictures/Picture';

interface Props {
  /** A kind of voucher, with the number of them. */
  item: Voucher & { count?: number };
  /** Of the link at the lower right. */
  text: string;
  onClickItem: () => void;
  onTextPress: () => void;
  style?: StyleProp<ViewStyle>;
  bgStyles?: StyleProp<ViewStyle>;
  /** Of the title. */
  txtStyle?: StyleProp<TextStyle>;
}

function lastDayOf({ expired_at }: Voucher): Date | undefined {
  const found = readDay(expired_at);
  return found && new Date(found.year, found.month - 1, found.day);
}

/** A voucher as a ticket. The link reaches whoever can't press the ticket itself. */
export default function VoucherItem({ item, text, onClickItem, onTextPress, style, bgStyles, txtStyle }: Props) {
  const { t } = useTexts();
  const { formatDateDisplay } = useFormats();
  const { Fonts } = useTheme();
  const currencyCode = useMultiCurrency();
  const { campaign, count, used_at, value_by_currencies: prices } = item;
  const isValid = item.is_valid !== false;
  /** How high the sentences are: the ticket grows with them, and keeps its notches between its parts. */
  const [words, setWords] = useState(0);
  const grey = !isValid && styles.grey;

  const value = getFormattedPriceByCurrency({ prices, currencyCode: shownCurrency({ prices, currencyCode }) });
  const title = campaign?.voucher_title || value;
  const lastDay = lastDayOf(item);
  // One that is no longer valid may have gone in another way before its day
  const isOver = !isValid && lastDay !== undefined && dayjs().isAfter(lastDay, 'day');
  const [label, date] =
    used_at && !isValid
      ? [t('gift_voucher.used'), used_at]
      : [t(isOver ? 'gift_voucher.expired' : 'gift_voucher.exp'), lastDay];

  return (
    <Touchable
      accessible={false}
      focusable={false}
      style={[styles.card, { height: Math.max(HEIGHT, (words + MARGIN) / UPPER) }, style, bgStyles]}
      onPress={onClickItem}
      eventName={AnalyticTracking.OPEN_VOUCHER_DETAIL}
      testID={`voucher-${item.id}`}
    >
      <ImageBackground
        source={Images.BG_VOUCHER}
        resizeMode="stretch"
        style={styles.ticket}
        imageStyle={[GlobalStyles.imageRemote, !isValid && styles.faded]}
      >
        <View style={styles.top}>
          <View style={styles.logo}>
            <Picture
              source={campaign?.preview_image || Images.new_voucher}
              placeholder={Images.new_voucher}
              style={[styles.picture, !isValid && styles.faded]}
            />
            {Boolean(campaign?.preview_image_title) && (
              <Text nOfLines={1} style={[Fonts.text12, Fonts.textCenter, styles.kind, grey]}>
                {campaign?.preview_image_title}
              </Text>
            )}
          </View>
          <View style={styles.words} onLayout={laidOut(({ height }) => setWords(height))}>
            <View style={styles.titleRow}>
              <Text nOfLines={2} style={[Fonts.text16Semi, styles.title, grey, txtStyle]}>
                {/* No last word alone on a line */}
                {title?.replace(/ (\S+)$/, '\u00a0$1')}
              </Text>
              {count !== undefined && !campaign?.is_infinite_voucher && !used_at && (
                <Text style={[Fonts.text12Semi, styles.count, !isValid && styles.greyCount]}>{`x${count}`}</Text>
              )}
            </View>
            <Text style={[Fonts.text12, styles.highlight, grey]}>
              {campaign?.voucher_highlight || plainText(campaign?.highlight)}
            </Text>
          </View>
        </View>
        <View style={styles.bottom}>
          <Text nOfLines={1} style={[Fonts.text12, Fonts.textDardGray, styles.date]}>
            {date ? `${label}: ${formatDateDisplay(date, false)}` : ''}
          </Text>
          <Touchable
            hitSlop={12}
            onPress={onTextPress}
            accessibilityLabel={[text, title].filter(Boolean).join(': ')}
            testID={`voucher-link-${item.id}`}
          >
            <Text style={[Fonts.text14Semi, styles.link]}>{text}</Text>
          </Touchable>
        </View>
      </ImageBackground>
    </Touchable>
  );
}

const LOGO = scale(44);
const LINE = scale(18);
const HEIGHT = scale(130);
/** Above and below the sentences. */
const MARGIN = scale(17);
/** The share of the ticket above its notches. */
const UPPER = 0.656;

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch' },
  ticket: { flex: 1, paddingHorizontal: 22 },
  faded: { opacity: 0.7 },
  top: { height: `${UPPER * 100}%`, flexDirection: 'row', alignItems: 'center', paddingTop: 5 },
  logo: { width: scale(68), alignItems: 'center', marginLeft: -scale(8), marginRight: 8 },
  kind: { lineHeight: scale(14) },
  picture: { width: LOGO, height: LOGO, borderRadius: LOGO / 2 },
  words: { flex: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  highlight: { lineHeight: LINE },
  link: { color: themeColors.janitor },
  grey: { color: readable(Colors.nobelGrey) },
  count: {
    marginLeft: 8,
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    color: readable(Colors.greenApple, '#e1f2dd'),
    backgroundColor: '#e1f2dd',
  },
  greyCount: { color: readable(Colors.nobelGrey, Colors.lightGray), backgroundColor: Colors.lightGray },
  bottom: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 7,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.lightGray,
  },
  date: { flex: 1, marginRight: 12 },
});
