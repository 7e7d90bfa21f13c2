/*
 * Draws one of two banners in the same frame. A picture from the service is shown alone, with the
 * offer's words as its alternative text; without one, the drawing and colour from `offers` are
 * used and the words are written over them.
 */
import { ImageBackground, StyleSheet } from 'react-native';
import type { TextKey } from '../../foundation/texts/keys';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { readable } from '../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Picture from '../pictures/Picture';

/**
 * `as const` together with `satisfies` checks each entry and still keeps the exact keys, from
 * which the `offer` property takes its type. A further offer needs only an entry here.
 */
const offers = {
  code: {
    words: 'gift_voucher.redeem_a_code',
    // A function, so that `Images` is read when the banner is drawn and not when this module
    // loads.
    drawing: () => Images.redeem_code_banner,
    colour: Colors.darkCerulean,
  },
  referral: {
    words: 'new_referral.share_and_receive',
    drawing: () => Images.BANNER_SHARE_RECEIVE,
    colour: readable(Colors.brightOrange, '#ffe7cc'),
  },
} as const satisfies Record<string, { words: TextKey; drawing: () => unknown; colour: string }>;

interface Props {
  offer: keyof typeof offers;
  /** The service's own, with words in it. */
  picture?: string | null;
  /**
   * Goes only to the service's picture. Nothing in here changes over to our drawing after a
   * failure: the caller does that by leaving `picture` out.
   */
  onError?: () => void;
}

/** A way to cheaper orders: the service's banner, else ours with words in the reader's language. */
export default function OfferBanner({ offer, picture, onError }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { words, drawing, colour } = offers[offer];
  if (picture) {
    // A line break in the words suits the banner but not a spoken text, so it becomes a space;
    // `replace` with a string changes the first one only.
    return (
      <Picture
        source={picture}
        contentFit="fill"
        alt={t(words).replace('\n', ' ')}
        onError={onError}
        style={styles.banner}
      />
    );
  }
  return (
    <ImageBackground
      source={drawing()}
      resizeMode="stretch"
      style={styles.banner}
      imageStyle={GlobalStyles.imageRemote}
    >
      <Text style={[Fonts.text18Bold, styles.words, { color: colour }]}>{t(words)}</Text>
    </ImageBackground>
  );
}

/**
 * Both kinds share `banner`, so changing from one to the other moves nothing below.
 */
const styles = StyleSheet.create({
  banner: { height: percentOfWidth(26.7), justifyContent: 'center', borderRadius: 10, overflow: 'hidden' },
  words: { paddingLeft: percentOfWidth(5), lineHeight: scale(23) },
});
