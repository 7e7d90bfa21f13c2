import Text from '../../../components/elements/Text';
import { isPendingOrder, orderDate, orderStateLook } from '../../../core/advocate/orders';
import type { AdvocateOrder } from '../../../core/advocate/records';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import { useFormats } from '../../../foundation/formats/useFormats';
import { useTexts } from '../../../foundation/texts/useTexts';
import { readable } from '../../../foundation/theme/readable';
import { useTheme } from '../../../foundation/theme/useTheme';

/** "Status: Paid", in the colour of the state. */
export function OrderStatus({ order }: { order: AdvocateOrder }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { text, color } = orderStateLook(order.state);
  return (
    <Text style={[Fonts.text14, Fonts.textDimGray, { lineHeight: 22 }]}>
      {`${t('status')}: `}
      <Text style={[Fonts.text14Semi, { color: readable(color) }]}>{text ? t(text) : MISSING_TEXT}</Text>
    </Text>
  );
}

/** When the order was made, paid or given up, and how it stands. */
export default function OrderState({ order }: { order: AdvocateOrder }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { formatDateDisplay } = useFormats();
  const { text } = orderStateLook(order.state);
  const event = isPendingOrder(order) ? 'affiliate.created_on' : order.done_at ? 'affiliate.paid_at' : text;
  const date = formatDateDisplay(orderDate(order));
  return (
    <>
      {Boolean(date) && (
        <Text style={[Fonts.text14, Fonts.textDimGray, { lineHeight: 22 }]}>
          {event ? `${t(event)} ${date}` : date}
        </Text>
      )}
      <OrderStatus order={order} />
    </>
  );
}
