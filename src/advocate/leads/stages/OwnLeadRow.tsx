import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { phoneOf, phoneText } from '../../../core/advocate/leads';
import type { Lead } from '../../../core/advocate/records';
import { STATUS_OF_STAGE } from '../../../foundation/constants/leads';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import LeadRow from '../rows/LeadRow';

const { CREATED, CONTACTED, PAYMENT_DONE } = STATUS_OF_STAGE;

interface Props {
  lead: Lead;
  stage: number;
  isLast: boolean;
  onPress: (lead: Lead) => void;
  onContacted: () => void;
  onCall: () => void;
  onOrder: () => void;
}

/** One of the advocate's own leads, with the next step to do. */
export default function OwnLeadRow({ lead, stage, isLast, onPress, onContacted, onCall, onOrder }: Props) {
  const { t } = useTexts();
  const { Fonts, Common } = useTheme();
  const phone = phoneOf(lead);
  const filled = [Common.button.buttonBottom, styles.button];
  return (
    <LeadRow
      lead={lead}
      isLast={isLast}
      phone={stage === CREATED ? undefined : phone}
      showsDays={stage !== PAYMENT_DONE}
      onPress={onPress}
    >
      {stage === CREATED && (
        <View style={styles.buttons}>
          <Touchable style={[Common.button.buttonOutline, styles.button]} onPress={onContacted} testID="contacted">
            <Text style={[Fonts.text14Semi, styles.link]}>{t('affiliate.lead_contacted')}</Text>
          </Touchable>
          <Touchable style={filled} onPress={onCall} disable={!phone} testID="call-lead">
            <Image source={Images.ic_phone} tintColor={Colors.white} style={styles.icon} resizeMode="contain" alt="" />
            <Text style={[Fonts.text14Semi, Fonts.textWhite]}>{phoneText(phone)}</Text>
          </Touchable>
        </View>
      )}
      {stage === CONTACTED && (
        <View style={[styles.buttons, styles.right]}>
          <Touchable style={filled} onPress={onOrder} testID="order-for-lead">
            <Image
              source={Images.rounded_add_icon}
              tintColor={Colors.white}
              style={styles.icon}
              resizeMode="contain"
              alt=""
            />
            <Text style={[Fonts.text14Semi, Fonts.textWhite]}>{t('affiliate.make_order')}</Text>
          </Touchable>
        </View>
      )}
    </LeadRow>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between', gap: scale(12), marginTop: scale(8) },
  right: { justifyContent: 'flex-end' },
  button: { flexDirection: 'row', height: scale(44), marginTop: 0, paddingHorizontal: scale(14) },
  link: { color: Colors.janitor },
  icon: { width: scale(14), height: scale(14), marginRight: scale(8) },
});
