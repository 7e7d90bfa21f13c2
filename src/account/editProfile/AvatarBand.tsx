import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { readable } from '../../foundation/theme/readable';
import FadingCircle from './FadingCircle';
import { useAvatar } from './useAvatar';

/** The user's picture, which changes apart from the form below it. */
export default function AvatarBand() {
  const { t } = useTexts();
  const avatar = useAppSelector(({ userprofile }) => userprofile.userprofile.avatar?.thumbnail);
  const { isUploading, change } = useAvatar();

  return (
    <View style={styles.band}>
      <View style={[styles.square, isUploading && styles.waiting]} testID="avatar">
        {isUploading ? <FadingCircle /> : <Picture source={avatar || Images.IC_USER} style={styles.picture} />}
      </View>
      <Touchable
        style={styles.change}
        onPress={change}
        eventName={AnalyticTracking.CLICK_EDIT_PHOTO}
        accessibilityLabel={t('change_photo')}
        testID="change-avatar"
      >
        <Text style={[GlobalStyles.text14, { color: WORDS }]}>{t('change')}</Text>
        <Image source={Images.IC_CAMERA} tintColor={WORDS} style={styles.camera} resizeMode="contain" />
      </Touchable>
    </View>
  );
}

const SIDE = 50;
const WORDS = readable(Colors.white, Colors.gray66);

const styles = StyleSheet.create({
  band: { alignItems: 'center', height: SIDE, backgroundColor: Colors.gray66 },
  square: { alignItems: 'center', justifyContent: 'center', width: SIDE, height: SIDE },
  waiting: { backgroundColor: Colors.gray20 },
  picture: { width: SIDE, height: SIDE },
  change: {
    position: 'absolute',
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: SIDE,
    paddingHorizontal: 20,
  },
  camera: { width: 20, height: 20 },
});
