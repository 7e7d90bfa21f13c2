import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { useAppSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** What the user may do for an organisation. */
export default function Roles() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { is_advocate_admin, is_advocate_only, is_supporter } = useAppSelector(
    ({ userprofile }) => userprofile.userprofile,
  );
  const roles = [
    { name: t('affiliate.advocate_admin'), isOwn: is_advocate_admin },
    { name: t('affiliate.advocate'), isOwn: is_advocate_only },
    { name: t('affiliate.supporter'), isOwn: is_supporter },
  ];
  return (
    <>
      <Text style={[Fonts.text16Semi, styles.heading]}>{t('affiliate.role')}</Text>
      <View style={styles.chips}>
        {roles.map(({ name, isOwn }) => (
          <View
            key={name}
            style={[styles.chip, isOwn && styles.own]}
            accessible
            role="checkbox"
            aria-checked={Boolean(isOwn)}
            aria-disabled
            aria-label={name}
          >
            <Text style={[Fonts.text12Semi, !isOwn && styles.other]}>{name}</Text>
            {isOwn && (
              <View style={styles.badge}>
                <Image source={Images.icon_select} tintColor={Colors.white} style={styles.tick} alt="" />
              </View>
            )}
          </View>
        ))}
      </View>
    </>
  );
}

const BADGE = scale(16);

const styles = StyleSheet.create({
  heading: { marginTop: scale(20), marginBottom: scale(12) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(10) },
  chip: {
    justifyContent: 'center',
    height: scale(36),
    paddingHorizontal: scale(10),
    borderWidth: 1,
    borderRadius: scale(8),
    borderColor: Colors.lightGray,
  },
  own: { borderColor: Colors.lightBlue },
  other: { color: Colors.disable },
  badge: {
    position: 'absolute',
    top: -BADGE / 2,
    right: -BADGE / 2,
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightBlue,
  },
  tick: { width: BADGE, height: BADGE },
});
