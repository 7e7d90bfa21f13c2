/*
 * Confirms in a popup that somebody is a member now, or that the request to join has been sent.
 * One flag picks both the title and the text beneath, so the two can't contradict each other, and
 * the only way on that is offered here closes the popup.
 */
import { Image, StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import LayerTitle from '../../components/layers/LayerTitle';
import { dismissPopup } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/**
 * Left out, `successful` counts as false: a caller that says nothing gets the wording of a
 * request, which promises less than a membership.
 */
interface Props {
  /** A member now; otherwise the request is on its way. */
  successful?: boolean;
  /**
   * Without a name, or with an empty one, the line is left out. `Boolean` matters there: a bare
   * empty string would itself become a child of the view, and React Native wants text inside a
   * text element.
   */
  daoName?: string;
}

/** The content of a popup after somebody has joined a project, or asked to. */
export default function JoinDAOPopupSuccess({ successful = false, daoName }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.card} testID="joined">
      <Image source={Images.IC_DONE} style={styles.sign} resizeMode="contain" alt="" />
      <LayerTitle style={[Fonts.text24Semi, Fonts.textCenter]}>
        {t(successful ? 'velunor_dao.joining_successful' : 'velunor_dao.joining_request_sent')}
      </LayerTitle>
      <Text style={[Fonts.text16, Fonts.textDavyGrey, Fonts.textCenter, styles.text]}>
        {t(successful ? 'velunor_dao.youre_now_member_of_dao' : 'velunor_dao.after_verification_completed')}
      </Text>
      {Boolean(daoName) && <Text style={[Fonts.text16Semi, Fonts.textCenter]}>{daoName}</Text>}
      <Button title={t('ok')} onPress={dismissPopup} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: scale(20), paddingTop: scale(28) },
  sign: { alignSelf: 'center', width: scale(72), height: scale(72), marginBottom: scale(20) },
  text: { marginTop: scale(12), marginBottom: scale(4), lineHeight: scale(24) },
  button: { marginTop: scale(24) },
});
