import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  title: string;
  /** Absent: there is nothing more to see. */
  onViewAll?: () => void;
  eventName?: string;
  arrow?: ImageSourcePropType;
}

/** The title of a card, with the way to all that it shows a part of. */
export default function CardTitle({ title, onViewAll, eventName, arrow = Images.IC_ARROW }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.row}>
      <Text nOfLines={2} style={[Fonts.text20Semi, styles.title]} role="heading" aria-level={2}>
        {title}
      </Text>
      {onViewAll && (
        <Touchable
          style={styles.link}
          hitSlop={12}
          onPress={onViewAll}
          eventName={eventName}
          accessibilityLabel={`${t('view_all')}: ${title}`}
        >
          <Text style={[Fonts.text14Semi, Fonts.textCeruleanBlue]}>{t('view_all')}</Text>
          <Image source={arrow} style={styles.arrow} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: percentOfWidth(5.33),
    marginBottom: scale(5),
  },
  title: { flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center', marginLeft: scale(12) },
  arrow: { marginLeft: scale(5), tintColor: Colors.lightBlue },
});
