/*
 * Draws one notification with its picture, title, content and time, and a dot while it is unread.
 * A press on the row hands the record and its index to the caller, while a press on an address in
 * the content follows that address instead. The record's action code decides where addresses lead:
 * to the payment screen or out through openExternal. The same links are offered as accessibility
 * actions, so both ways must lead to the same place.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { NotificationRecord } from '../../core/account/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { notiActionType } from '../../foundation/constants/actions';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { phone } from '../../foundation/theme/phone';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { openExternal } from '../../platform/openExternal';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import { findLinks } from './findLinks';
import LinkedText from './LinkedText';

interface Props {
  item: NotificationRecord;
  /**
   * Not shown; it is handed back beside the record on a press.
   */
  index: number;
  onClickItem: (item: NotificationRecord, index: number) => void;
  /** A list hands it on from `useNow`, so that its rows don't go on telling the time of yesterday. */
  now?: Date;
}

/**
 * Compared strictly: a record without a state shows no dot.
 */
const UNREAD = 0;
/** The feed carries the code as a number. */
const TRANSACTION_DETAIL = Number(notiActionType.OPEN_TRANSACTION_DETAIL);

function NotificationItem({ item, index, onClickItem, now }: Props) {
  const { getTimeDisplayNotifications } = useFormats();
  const { t } = useTexts();
  const { state, title, content, created_at, detail } = item;
  // Leaves the pressed address aside and takes the payment's id from the record.
  const openTransaction = () =>
    NavigationHelper.navigate('SubmitTessaronanInforScreen', { payment_request_id: detail?.payment_request_id });
  // Strict as well: the number 19 matches, the text "19" does not. Undefined lets LinkedText open
  // the address by itself.
  const onPressLink = detail?.action_type === TRANSACTION_DETAIL ? openTransaction : undefined;
  // LinkedText runs the same search over the same string, so the actions below match the visible
  // addresses in number and order. Missing content becomes an empty string, since the search needs
  // one.
  const links = findLinks(content ?? '');

  return (
    <Touchable
      style={styles.row}
      onPress={() => onClickItem(item, index)}
      eventName={AnalyticTracking.CLICK_NOTI_ITEM}
      testID="notification"
      // Screen readers of phones take the row as one, and reach nothing inside it
      accessibilityActions={links.map(({ text }, place) => ({
        name: String(place),
        label: t('open_link', { link: text }),
      }))}
      onAccessibilityAction={({ nativeEvent }) => {
        // An action's name is the link's place written as text, so "0" leads to links[0]. A name
        // that fits no place finds undefined, and nothing happens.
        const link = links[Number(nativeEvent.actionName)];
        // Makes the same choice as a press on the visible address: the payment screen if there is
        // a handler, otherwise openExternal.
        if (link) (onPressLink ?? openExternal)(link.url);
      }}
    >
      <View style={styles.icon}>
        <Image source={Images.IC_NOTIFY_GENERAL} style={styles.picture} />
        {state === UNREAD && <View style={styles.dot} role="img" aria-label={t('unread')} testID="unread-dot" />}
      </View>
      <View style={styles.text}>
        <Text style={[GlobalStyles.semiFontStyle, styles.title]}>{title}</Text>
        <LinkedText style={styles.content} linkStyle={styles.link} onPressLink={onPressLink}>
          {content ?? ''}
        </LinkedText>
        <Text style={styles.time}>{getTimeDisplayNotifications(created_at, false, now)}</Text>
      </View>
    </Touchable>
  );
}

/** An entry of the feed. */
export default memo(NotificationItem);

/** Whole, or a browser may draw an oval. */
const DOT = Math.round(scale(7));

/**
 * The dot lies in the icon's box without taking room, over the picture's upper right. Half its
 * side as radius makes it a circle.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingHorizontal: 21,
    paddingVertical: 20,
  },
  icon: { width: scale(32), height: scale(32), marginTop: 3, marginRight: 10 },
  picture: { width: scale(32), height: scale(32) },
  dot: {
    position: 'absolute',
    top: scale(0.5),
    right: scale(2),
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: Colors.pathogenicColor,
  },
  text: { flex: 1 },
  title: { lineHeight: scale(20) },
  content: {
    marginTop: 5,
    fontSize: scale(14),
    lineHeight: scale(phone.os === 'ios' ? 16 : 21),
    color: Colors.gray20,
  },
  link: { color: Colors.cyanBlue },
  time: { marginTop: 5, fontSize: scale(12), color: readable(Colors.gray66) },
});
