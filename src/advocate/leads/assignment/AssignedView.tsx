import { Image, StyleSheet, View } from 'react-native';
import Button from '../../../components/elements/Button';
import Text from '../../../components/elements/Text';
import DialogBox from '../../../components/layers/DialogBox';
import Floating from '../../../components/layers/Floating';
import { Level } from '../../../components/layers/floating';
import LayerTitle from '../../../components/layers/LayerTitle';
import type { Lead, ManagedAdvocate } from '../../../core/advocate/records';
import { formatPhoneNumber } from '../../../foundation/formats/phone';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

const FEW = 3;

interface Props {
  leads: readonly Lead[];
  advocate: ManagedAdvocate;
  onLeave: (goesOn: boolean) => void;
}

/** Who has been handed to whom. Only its buttons lead on. */
export default function AssignedView({ leads, advocate, onLeave }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const others = leads.length - FEW;
  const nameOf = ({ contact_name, contact_phone, userprofile }: Lead) =>
    contact_name ||
    formatPhoneNumber(contact_phone) ||
    userprofile?.name ||
    formatPhoneNumber(userprofile?.phone) ||
    t('name_is_not_available');

  return (
    <Floating level={Level.dialog} onBack={() => undefined}>
      <DialogBox style={[StyleSheet.absoluteFill, styles.page]} testID="assigned">
        <View style={styles.content}>
          <Image source={Images.IC_CREATE_SUCCESSFUL} style={styles.sign} resizeMode="contain" alt="" />
          <LayerTitle style={[Fonts.text24Semi, Fonts.textCenter, styles.title]}>
            {t('affiliate.lead_has_been_assigned')}
          </LayerTitle>
          {leads.slice(0, FEW).map((lead) => (
            <Text key={lead.id} nOfLines={1} style={[Fonts.text16Semi, styles.lead]}>
              {nameOf(lead)}
            </Text>
          ))}
          {others > 0 && (
            <Text style={[Fonts.text16, Fonts.textDimGray, styles.lead]}>
              {`+ ${t(others === 1 ? 'affiliate.other_lead' : 'affiliate.others_lead', { value: others })}`}
            </Text>
          )}
          <Text style={[Fonts.text16, Fonts.textDavyGrey, Fonts.textCenter, styles.text]}>
            {t(leads.length === 1 ? 'affiliate.assigned_to_new_advocates' : 'affiliate.assigned_to_new_advocate')}
          </Text>
          <Text style={[Fonts.text20Semi, Fonts.textCenter]}>{advocate.name}</Text>
        </View>
        <Button title={t('affiliate.continue_assigning')} onPress={() => onLeave(true)} testID="assign-more" />
        <Button kind="link" title={t('done')} onPress={() => onLeave(false)} testID="assign-done" />
      </DialogBox>
    </Floating>
  );
}

const styles = StyleSheet.create({
  page: {
    paddingTop: Dimens.navBarHeight,
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: Dimens.tabBarPaddingBottom + scale(12),
    backgroundColor: Colors.white,
  },
  content: { flex: 1, alignItems: 'center', paddingTop: scale(72) },
  sign: { width: scale(72), height: scale(72), marginBottom: scale(24) },
  title: { marginBottom: scale(24) },
  lead: { lineHeight: scale(28) },
  text: { marginVertical: scale(10) },
});
