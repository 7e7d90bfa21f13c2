/*
 * Draws the page of one relative from two records in the route: the relative as the row before
 * knew it, and the lead. The route's record fills the heading at once, while two loads by homie_id
 * bring the full record and the orders. The full record takes over in the heading once it is there
 * and feeds PersonFacts inside Loaded; the heading and HolderRows stand outside Loaded and don't
 * wait for it. Status and holder come from the lead, not from the relative.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Loaded from '../../../components/loading/Loaded';
import { useWindowTitle } from '../../../components/navBar/useWindowTitle';
import Page from '../../../components/page/Page';
import { leadHomiesDetail } from '../../../core/advocate/endpoints';
import { leadName, leadStageText } from '../../../core/advocate/leads';
import { useOrdersOfRelative } from '../../../core/advocate/loads';
import type { RouteParams } from '../../../core/navigation/routes';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { formatPhoneNumber } from '../../../foundation/formats/phone';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import OrderItemsCard from '../../orders/orderItems/OrderItemsCard';
import OrderState from '../../orders/orderItems/OrderState';
import FoldingSection from '../sections/FoldingSection';
import HolderRows from '../sections/HolderRows';
import PersonFacts from '../sections/PersonFacts';

type Props = NativeStackScreenProps<RouteParams, 'HomieDetailScreen'>;

/** A relative of a lead, and what was ordered first. */
export default function HomieDetailScreen({ route }: Props) {
  const { detail, leadDetail: lead } = route.params;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const id = detail.homie_id ?? '';
  // The id is part of the key, so that the records of two relatives are kept apart.
  const loaded = useLoaded(['relative', id], async () => bodyOf(await leadHomiesDetail(id)));
  const orders = useOrdersOfRelative(detail.homie_id);
  // Until the load has content, and also when it brings none, the heading keeps to the route's
  // record.
  const relative = loaded.content ?? detail;
  // Only the first entry is drawn. Without content or with an empty list this is undefined, and
  // the whole order section is left out; an order without a cart shows its state alone.
  const order = orders.content?.[0];
  // `||` and not `??`, so an empty name falls through as well: first the name, then the written
  // phone number, then the words for a missing name. The window title gets the same result.
  const name = relative.contact_name || formatPhoneNumber(relative.contact_phone) || t('name_is_not_available');
  // A key for t(), not yet a text. Without one, nothing follows the label of the status.
  const stage = leadStageText(lead.status_of_stage);
  useWindowTitle(name);

  return (
    <Page toEdge ground={Colors.azure} bar={{ barTintColor: Colors.white }}>
      <View style={styles.head}>
        <Text role="heading" aria-level={1} style={[Fonts.text30Bold, styles.name]}>
          {name}
        </Text>
        <View style={styles.band}>
          <Image source={Images.IC_TAB_USER_ADVOCATE} style={styles.person} resizeMode="contain" alt="" />
          <Text nOfLines={1} style={[Fonts.text14, styles.lead]}>
            {`${t('shop_for_advocate.lead_homie')} `}
            <Text style={Fonts.text14Semi}>{leadName(lead) || t('name_is_not_available')}</Text>
          </Text>
        </View>
        <Text style={[Fonts.text16, Fonts.textDimGray, styles.status]}>
          {`${t('status')}: `}
          <Text style={Fonts.text16Semi}>{stage && t(stage)}</Text>
        </Text>
      </View>
      <FoldingSection title={t('affiliate.advocate_info')} testID="lead-holder">
        <HolderRows lead={lead} />
      </FoldingSection>
      <Loaded page={loaded}>{(known) => <PersonFacts isRelative person={known} />}</Loaded>
      {order && (
        <FoldingSection title={t('shop_for_advocate.paid_item')} testID="relative-order">
          <View style={styles.order}>
            <OrderState order={order} />
            {order.cart && (
              <View style={styles.card}>
                <OrderItemsCard order={order} isPlain />
              </View>
            )}
          </View>
        </FoldingSection>
      )}
    </Page>
  );
}

/**
 * Set on the name, the band and the status one by one: the head itself has no side padding, so the
 * band's ground reaches both edges of the page.
 */
const SIDE = percentOfWidth(5);

const styles = StyleSheet.create({
  head: { paddingBottom: scale(16), backgroundColor: Colors.white },
  name: { marginHorizontal: SIDE, lineHeight: scale(40) },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(40),
    marginTop: scale(10),
    paddingHorizontal: SIDE,
    backgroundColor: themeColors.brilliantWhite,
  },
  person: { width: scale(16), height: scale(16), marginRight: scale(10) },
  lead: { maxWidth: percentOfWidth(75) },
  status: { marginTop: scale(12), marginHorizontal: SIDE },
  order: { paddingHorizontal: SIDE },
  card: { marginTop: scale(10), marginBottom: scale(16) },
});
