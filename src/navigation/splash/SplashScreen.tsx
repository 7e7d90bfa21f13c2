import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import VersionApp from '../../components/elements/VersionApp';
import { actionUpdateAppState } from '../../core/session/insistSlice';
import { useAppDispatch } from '../../core/store/hooks';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { pictureAge } from '../../platform/pictureAge';

const SPLASH_MS = 1000;

// By file and not from the catalogue, which would load every picture's entry before the first screen
const background = require('../../assets/images/logins/flash_im_bg.png');
const loading = require('../../assets/images/common/loading.gif');

interface Props {
  /** Stored state and language are there: texts can be read. */
  isRestored: boolean;
}

/** Covers the first second; it checks nothing. */
export default function SplashScreen({ isRestored }: Props) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();

  useEffect(() => {
    const timer = setTimeout(() => dispatch(actionUpdateAppState(1)), SPLASH_MS - pictureAge());
    return () => clearTimeout(timer);
  }, [dispatch]);

  return (
    <View style={styles.page} testID="splash">
      <Image source={background} style={styles.picture} resizeMode="cover" />
      {isRestored && (
        <>
          <View style={styles.progress}>
            <Image source={loading} style={styles.loading} />
            <Text style={styles.text}>{t('checkingVersion')}</Text>
          </View>
          <VersionApp style={styles.version} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  // A packaged picture brings its own size, which would win over left and right
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  progress: { position: 'absolute', left: 0, right: 0, bottom: scale(120), alignItems: 'center' },
  version: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  loading: { width: scale(80), height: scale(80) },
  text: { fontFamily: Fonts.BOLD_FONT, fontSize: scale(12), color: readable(Colors.gray66), textAlign: 'center' },
});
