/*
 * Shows the scanner and lays over it whatever its state calls for: the mask, a text when there is
 * no camera, or a card with the accepted code. Access is reported by CodeScanner and kept here,
 * while reading and acceptance are decided by the caller. Codes pass through to `onCode`
 * untouched.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import { useSpokenFirst } from '../../components/layers/useSpokenFirst';
import EmptyState from '../../components/loading/EmptyState';
import Picture from '../../components/pictures/Picture';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { CodeScanner } from '../../platform/codeScanner';
import type { CameraAccess } from '../../platform/codeScanner/types';
import BarcodeMask from './BarcodeMask';

interface Props {
  /**
   * False pauses the reading while the picture stays; AddProfileScreen does so during a check and
   * until its answer has been dealt with.
   */
  isReading: boolean;
  /** The code that has just been taken. */
  accepted?: string;
  /**
   * May be called with whatever code the scanner meets; sorting out the wrong ones is left to the
   * caller.
   */
  onCode: (code: string) => void;
}

/** Reads the code on a kit. */
export default function KitCamera({ isReading, accepted, onCode }: Props) {
  const { t } = useTexts();
  // Undefined until the scanner has reported, so neither the mask nor the text about a missing
  // camera shows too early.
  const [access, setAccess] = useState<CameraAccess>();
  return (
    <View style={styles.camera}>
      <CodeScanner isReading={isReading} onCode={onCode} onAccess={setAccess} />
      {(access === 'allowed' || access === 'forbidden') && <BarcodeMask hasPermission={access === 'allowed'} />}
      {access === 'missing' && <EmptyState text={t('profilePage.no_camera')} style={styles.missing} />}
      {accepted !== undefined && <Accepted code={accepted} />}
    </View>
  );
}

/**
 * Comes last in KitCamera, so it lies over the mask as well as the picture.
 */
function Accepted({ code }: { code: string }) {
  const { Fonts } = useTheme();
  return (
    <View style={[StyleSheet.absoluteFill, styles.middle]}>
      <View style={styles.card} testID="kit-accepted">
        <Picture source={Images.DONE_GIF} style={styles.tick} contentFit="contain" />
        <Text ref={useSpokenFirst()} style={Fonts.text18Semi}>
          {code}
        </Text>
      </View>
    </View>
  );
}

/**
 * The tick is a square; `contain` fits the picture into it without stretching.
 */
const TICK = scale(88);

const styles = StyleSheet.create({
  camera: { flex: 1, backgroundColor: Colors.whiteSmoke },
  missing: { flex: 1, justifyContent: 'center' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  card: { alignItems: 'center', padding: scale(24), borderRadius: scale(10), backgroundColor: Colors.white },
  tick: { width: TICK, height: TICK, marginBottom: scale(8) },
});
