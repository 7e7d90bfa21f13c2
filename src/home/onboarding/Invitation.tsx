import { Image, ScrollView, StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import DialogBox from '../../components/layers/DialogBox';
import Floating from '../../components/layers/Floating';
import { Level } from '../../components/layers/floating';
import LayerTitle from '../../components/layers/LayerTitle';
import { useFade } from '../../components/motion';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  isOpen: boolean;
  onAccept: () => void;
  onDecline: () => void;
}

/** Asks whether the customer goes on with the questions that aren't asked of everybody. */
export default function Invitation({ isOpen, onAccept, onDecline }: Props) {
  const { tf } = useTexts();
  const { Common, Fonts } = useTheme();
  const { opacity, isPresent } = useFade(isOpen);

  if (!isPresent) return null;
  return (
    <Floating level={Level.dialog} isLeaving={!isOpen}>
      <DialogBox style={[styles.page, { opacity }]} testID="invitation">
        <ScrollView contentContainerStyle={styles.message}>
          <Image source={Images.ONBOARDING_SURVEY} style={styles.picture} resizeMode="contain" />
          <LayerTitle style={[Fonts.text22Bold, styles.centred]}>{tf('onboarding.complete_a_small_survey')}</LayerTitle>
          <Text style={[Fonts.text16, styles.centred]}>{tf('onboarding.it_wont_take_more')}</Text>
        </ScrollView>
        <Touchable style={Common.button.buttonBottom} onPress={onAccept} testID="accept">
          <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{tf('onboarding.sure')}</Text>
        </Touchable>
        <Touchable
          style={styles.decline}
          onPress={onDecline}
          eventName={AnalyticTracking.onBroading.TAKE_HOME_PAGE_ONBOARDING_FLOW}
          testID="take-homepage"
        >
          <Text style={[Fonts.text16Semi, Fonts.textlightBlue]}>{tf('onboarding.take_homepage')}</Text>
        </Touchable>
      </DialogBox>
    </Floating>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: Dimens.navBarPaddingTop,
    paddingHorizontal: scale(20),
    paddingBottom: Dimens.tabBarPaddingBottom + scale(8),
    backgroundColor: Colors.white,
  },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: scale(16) },
  picture: { width: scale(260), height: scale(200) },
  centred: { textAlign: 'center' },
  decline: { alignItems: 'center', justifyContent: 'center', height: scale(50) },
});
