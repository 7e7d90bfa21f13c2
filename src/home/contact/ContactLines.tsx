import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { operator } from '../../foundation/operator';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { openExternal } from '../../platform/openExternal';

const hotline = operator.hotline.replace(/\D/g, '');

/** The channels that somebody watches, and when. */
export default function ContactLines() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.lines}>
      <ContactLine
        icon={<Image source={Images.icon_zalo} style={styles.icon} />}
        link={t('policy.contact_via_zalo')}
        address={operator.zaloAccount}
      />
      <ContactLine
        icon={<LineIcon path={FACEBOOK} fill={Colors.cyanBlue} />}
        link={t('policy.contact_via_facebook')}
        address={operator.facebookPage}
      />
      <ContactLine
        icon={<LineIcon path={TELEPHONE} />}
        label={t('hotline')}
        link={hotline.replace(/^(\d{4})(\d{3})(\d{3})$/, '$1 $2 $3')}
        address={`tel:${hotline}`}
      />
      <ContactLine
        icon={<LineIcon path={MAIL} />}
        label={`${t('email')}: `}
        link={operator.supportEmail}
        address={`mailto:${operator.supportEmail}`}
      />
      <Text style={[Fonts.text16, Fonts.textItalic, styles.hours]}>{t('monday_friday')}</Text>
    </View>
  );
}

interface LineProps {
  icon: ReactNode;
  /** Stands before the link and opens it, too. */
  label?: string;
  link: string;
  address: string;
}

function ContactLine({ icon, label, link, address }: LineProps) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.line}>
      {icon}
      <Touchable onPress={() => openExternal(address)} accessibilityRole="link" style={styles.link}>
        <Text style={Fonts.text16}>
          {label}
          <Text style={[Fonts.text16, Fonts.textBlue]}>{link}</Text>
        </Text>
      </Touchable>
    </View>
  );
}

const FACEBOOK = 'M7 10v4h3v7h4v-7h3l1 -4h-4v-2a1 1 0 0 1 1 -1h3v-4h-3a5 5 0 0 0 -5 5v2h-3';
const TELEPHONE =
  'M5 4h4l2 5l-2.5 1.5a11 11 0 0 0 5 5l1.5 -2.5l5 2v4a2 2 0 0 1 -2 2a16 16 0 0 1 -15 -15a2 2 0 0 1 2 -2';
const MAIL = 'M3 7a2 2 0 0 1 2 -2h14a2 2 0 0 1 2 2v10a2 2 0 0 1 -2 2h-14a2 2 0 0 1 -2 -2v-10M3 7l9 6l9 -6';

/** Drawn on a grid of 24. */
function LineIcon({ path, fill }: { path: string; fill?: string }) {
  return (
    <Svg width={ICON} height={ICON} viewBox="0 0 24 24">
      <Path
        d={path}
        fill={fill ?? 'none'}
        stroke={fill ?? Colors.textBlack}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

const ICON = scale(16);

const styles = StyleSheet.create({
  lines: {
    marginTop: scale(16),
    paddingVertical: scale(16),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.whisperGrey,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: ICON, height: ICON },
  link: { justifyContent: 'center', minHeight: scale(36), marginLeft: scale(12) },
  hours: { marginTop: scale(6) },
});
