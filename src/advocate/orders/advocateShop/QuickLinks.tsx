import { StyleSheet, View } from 'react-native';
import Card from '../../../components/elements/Card';
import SvgIcon from '../../../components/elements/SvgIcon';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import SectionTitle from '../../../components/titles/SectionTitle';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { TILE_SIDE } from '../../../shop/categories/TileRow';

const events = AnalyticTracking.advocate;

const links = [
  {
    title: 'affiliate.shop.quick_links.1.title',
    icon: 'icon_book_open_2',
    route: 'AdvocateUserGuideScreen',
    eventName: events.CLICK_VIEW_USER_GUIDE,
  },
  {
    title: 'affiliate.shop.quick_links.2.title',
    icon: 'icon_quick_search',
    route: 'QuickLookUpScreen',
    eventName: events.CLICK_VIEW_QUICK_LOOKUP,
  },
  {
    title: 'affiliate.shop.quick_links.3.title',
    icon: 'icon_question_circle',
    route: 'HelpScreen',
    eventName: events.CLICK_VIEW_FAQS,
  },
] as const;

/** Where advocates find out more. */
export default function QuickLinks() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Card style={styles.card}>
      <SectionTitle place="card" title={t('affiliate.shop.quick_links_title')} />
      <View style={styles.row}>
        {links.map(({ title, icon, route, eventName }) => (
          <Touchable
            key={route}
            style={styles.link}
            onPress={() => NavigationHelper.navigate(route)}
            eventName={eventName}
            testID={`link-${route}`}
          >
            <View style={styles.circle}>
              <SvgIcon name={icon} width={25} />
            </View>
            <Text style={[Fonts.text12, Fonts.textCenter]}>{t(title)}</Text>
          </Touchable>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: scale(20), marginHorizontal: TILE_SIDE, marginBottom: 0 },
  row: { flexDirection: 'row' },
  link: { flex: 1, alignItems: 'center', gap: scale(6) },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColors.solitudeE3,
  },
});
