/*
 * Draws the ways to pay as a group of radio buttons and reports a press to the owner, who holds
 * the choice and hands it back as `chosen`. The one piece of state here is whether the installment
 * terms are being read. A press on installments opens those terms instead of reporting, and
 * agreeing to them reports the choice; closing them leaves the former choice as it was. Disabled
 * methods stay in the list, pale and with a note, but can't be pressed.
 */
import { useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { MethodType, PaymentMethod } from '../../core/payments/paymentMethods';
import { PaymentType } from '../../foundation/constants/commerce';
import type { EventParams } from '../../foundation/logEvent';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import RadioButton from '../choices/RadioButton';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import InstallmentTerms from './InstallmentTerms';

/**
 * The `Record` makes the compiler demand a picture for every `MethodType`, so a new type can't be
 * forgotten here. Functions put off reading `Images` until a picture is drawn.
 */
const pictures: Record<MethodType, () => ImageSourcePropType> = {
  [PaymentType.MOMO]: () => Images.logo_momo,
  [PaymentType.ONEPAY_INTERNATIONAL]: () => Images.logo_mastercard,
  [PaymentType.ONEPAY_DOMESTIC]: () => Images.logo_atm,
  [PaymentType.VNPAY]: () => Images.logo_vnpay,
  [PaymentType.ZALOPAY]: () => Images.logo_zalopay,
  [PaymentType.MONEY_TRANFER]: () => Images.logo_transfer,
  [PaymentType.ONEPAY_INSTALLMENT]: () => Images.installment_payment,
};

export const methodPicture = (type: MethodType): ImageSourcePropType => pictures[type]();

interface Props {
  methods: readonly PaymentMethod[];
  /**
   * Compared with each method's `type`. Undefined, or a type that isn't in the list, leaves all
   * rows unmarked.
   */
  chosen?: string;
  onChoose: (type: MethodType) => void;
  /** What each press on a method logs. */
  eventName?: string;
  /**
   * Called while the rows are drawn, not when one is pressed, and for disabled methods too: it
   * should only compute. `title` is the translated `name`.
   */
  eventParams?: (method: PaymentMethod & { title: string }) => EventParams;
}

/** The ways to pay, see `paymentMethods`. Installments are chosen by agreeing to their terms. */
export default function PaymentMethodList({ methods, chosen, onChoose, eventName, eventParams }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [isReading, setReading] = useState(false);

  // Pressing installments again when they are already chosen opens the terms again, as `chosen`
  // isn't looked at.
  const press = (type: MethodType) => (type === PaymentType.ONEPAY_INSTALLMENT ? setReading(true) : onChoose(type));

  return (
    <View role="radiogroup" aria-label={t('payment_method')}>
      {methods.map((method, index) => {
        const { type, name, isEnabled } = method;
        // A method that is disabled after it was chosen loses its mark here, though the owner may
        // still hold its type in `chosen`.
        const isChosen = isEnabled && type === chosen;
        const pale = !isEnabled && styles.pale;
        return (
          <Touchable
            key={type}
            style={styles.row}
            onPress={() => press(type)}
            disabled={!isEnabled}
            role="radio"
            aria-checked={isChosen}
            eventName={eventName}
            eventParams={eventParams?.({ ...method, title: t(name) })}
            testID={`method-${type}`}
          >
            <Image source={pictures[type]()} style={[styles.logo, pale]} alt="" />
            <View style={[styles.content, index > 0 && styles.line]}>
              <View style={styles.words}>
                <Text style={[isChosen ? Fonts.text16Semi : Fonts.text16, pale]}>{t(name)}</Text>
                {!isEnabled && (
                  <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{t('cart_and_shop.apply_installment')}</Text>
                )}
              </View>
              <RadioButton isSelect={isChosen} style={styles.mark} />
            </View>
          </Touchable>
        );
      })}
      {isReading && (
        <InstallmentTerms
          onClose={() => setReading(false)}
          onAgree={() => {
            // Choosing doesn't close the terms by itself: without this the page would stay over
            // the list after `onChoose`.
            setReading(false);
            onChoose(PaymentType.ONEPAY_INSTALLMENT);
          }}
        />
      )}
    </View>
  );
}

/**
 * `content` has its top border in every row and `line` merely colours it from the second row on.
 * Adding the border there instead would make the first row's space differ by one unit.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: scale(40), height: scale(40), borderRadius: scale(6), marginRight: scale(14) },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(60),
    paddingVertical: scale(8),
    borderTopWidth: 1,
    borderTopColor: Colors.transparent,
  },
  line: { borderTopColor: Colors.whisperGrey },
  words: { flex: 1, marginRight: scale(12) },
  pale: { opacity: 0.4 },
  mark: { marginRight: 0 },
});
