import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import FoldingBox from '../../components/choices/FoldingBox';
import SvgIcon from '../../components/elements/SvgIcon';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Timeline from '../../components/lists/Timeline';
import Picture from '../../components/pictures/Picture';
import SectionTitle from '../../components/titles/SectionTitle';
import { assetAddress } from '../../foundation/assetAddress';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import type { TextKey } from '../../foundation/texts/keys';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

const drawn = (path: string) =>
  `<svg viewBox="0 0 24 24" fill="none" stroke="${Colors.lightBlue}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></svg>`;

interface Step {
  title: TextKey;
  text: TextKey;
  icon: string;
}

const steps: readonly Step[] = [
  {
    title: 'cart_and_shop.step_1_process',
    text: 'cart_and_shop.step_1_content',
    icon: drawn(
      'M5 12h-2l9 -9l9 9h-2M5 12v7a2 2 0 0 0 2 2h10a2 2 0 0 0 2 -2v-7M9 21v-6a2 2 0 0 1 2 -2h2a2 2 0 0 1 2 2v6',
    ),
  },
  {
    title: 'cart_and_shop.step_2_process',
    text: 'cart_and_shop.step_2_content',
    icon: drawn('M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M12 7v5l3 3'),
  },
  {
    title: 'cart_and_shop.step_3_process',
    text: 'cart_and_shop.step_3_content',
    icon: drawn(
      'M14 3v4a1 1 0 0 0 1 1h4M17 21h-10a2 2 0 0 1 -2 -2v-14a2 2 0 0 1 2 -2h7l5 5v11a2 2 0 0 1 -2 2zM9 9h1M9 13h6M9 17h6',
    ),
  },
];

/** From the kit to the report, in three steps that open. */
export default function SimpleProcess() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [open, setOpen] = useState<readonly number[]>([]);

  const rows = steps.map(({ title, text, icon }, index) => {
    const isOpen = open.includes(index);
    const toggle = () => setOpen(isOpen ? open.filter((each) => each !== index) : [...open, index]);
    return {
      lineColor: Colors.lightGray,
      circle: (
        <Touchable accessible={false} focusable={false} style={styles.circle} onPress={toggle}>
          <SvgXml xml={icon} width={scale(16)} height={scale(16)} />
        </Touchable>
      ),
      content: (
        <View style={styles.step}>
          <Touchable
            style={styles.head}
            onPress={toggle}
            aria-expanded={isOpen}
            eventName={AnalyticTracking.shopV2.CLICK_EXPAND_SIMPLE_PROCESS}
            eventParams={{ expand: !isOpen, step: index + 1 }}
            testID={`step-${index + 1}`}
          >
            <Text style={[Fonts.text16Semi, styles.words]}>{t(title)}</Text>
            <Image source={Images.IC_DOWN_CHEVRON} resizeMode="contain" style={[styles.chevron, isOpen && styles.up]} />
          </Touchable>
          <FoldingBox isOpen={isOpen}>
            <Text style={[Fonts.text16, styles.text]}>{t(text)}</Text>
          </FoldingBox>
        </View>
      ),
    };
  });

  return (
    <View style={styles.block}>
      <SectionTitle title={t('cart_and_shop.simple_process')} place="card" />
      <Picture source={assetAddress('common', 'use_guilde_tessaron')} contentFit="cover" style={styles.picture} />
      <Timeline rows={rows} lineWidth={2} />
      <View style={styles.note}>
        <SvgIcon name="icon_light_bulb" width={scale(24)} />
        <Text style={[Fonts.text14, styles.words, styles.noteText]}>{t('cart_and_shop.simple_process_note')}</Text>
      </View>
    </View>
  );
}

const CIRCLE = scale(32);

const styles = StyleSheet.create({
  block: {
    paddingHorizontal: percentOfWidth(5),
    paddingTop: scale(24),
    paddingBottom: scale(28),
    backgroundColor: Colors.white,
  },
  picture: {
    width: '100%',
    aspectRatio: 100 / 57.33,
    marginBottom: scale(20),
    borderRadius: scale(5),
    backgroundColor: Colors.brilliantWhite,
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: Colors.brightGray,
  },
  step: { paddingBottom: scale(12) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: CIRCLE },
  words: { flex: 1 },
  text: { paddingVertical: scale(8), lineHeight: scale(24) },
  chevron: { width: scale(12), height: scale(12) },
  up: { transform: [{ rotate: '180deg' }] },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    marginTop: scale(8),
    padding: scale(12),
    borderRadius: scale(8),
    backgroundColor: Colors.zumthor,
  },
  noteText: { lineHeight: scale(21) },
});
