import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import FoldingBox from '../../components/choices/FoldingBox';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { ShopService } from '../../core/shop/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { logEvent } from '../../foundation/logEvent';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import HealthDisclaimer from '../buyBlocks/HealthDisclaimer';
import { productTags } from './productTags';

const CLOSED = scale(400);

/** What a test tells. A long text opens further. */
export default function ProductText({ item }: { item: Partial<ShopService> }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [isOpen, setOpen] = useState(false);
  const [height, setHeight] = useState(0);
  const { introduction } = item;
  const isLong = height > CLOSED;

  const logDisclaimer = () =>
    logEvent(AnalyticTracking.shopV2.SHOW_TESSARON_DISCLAIMER, { from: 'ProductDetailScreen' });

  return (
    <View style={styles.block}>
      <FoldingBox isOpen={isOpen} closedHeight={introduction ? CLOSED : scale(10)} onMeasured={setHeight}>
        <HtmlParagraph htmlContent={introduction} FontStyle={styles.text} tagsStyles={productTags} />
      </FoldingBox>
      {isLong && (
        <>
          {!isOpen && (
            <LinearGradient
              colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.75)', Colors.white]}
              style={styles.fade}
              pointerEvents="none"
            />
          )}
          <Touchable style={styles.more} onPress={() => setOpen(!isOpen)} aria-expanded={isOpen} testID="introduction">
            <Text style={[Fonts.text16Semi, styles.link]}>{t(isOpen ? 'collapse' : 'see_more')}</Text>
            <Image
              source={Images.IC_DOWN_CHEVRON}
              resizeMode="contain"
              tintColor={Colors.lightBlue}
              style={[styles.chevron, isOpen && styles.up]}
            />
          </Touchable>
        </>
      )}
      <HealthDisclaimer item={item} onOpen={logDisclaimer} />
    </View>
  );
}

const FADE = scale(50);

const styles = StyleSheet.create({
  block: {
    paddingHorizontal: percentOfWidth(5),
    paddingTop: scale(10),
    paddingBottom: scale(24),
    backgroundColor: Colors.white,
  },
  text: { fontSize: scale(16), lineHeight: scale(24) },
  fade: { height: FADE, marginTop: -FADE },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: scale(8), minHeight: scale(44) },
  link: { color: Colors.janitor },
  chevron: { width: scale(12), height: scale(12) },
  up: { transform: [{ rotate: '180deg' }] },
});
