import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Loaded from '../../../components/loading/Loaded';
import { useTransitionEnd } from '../../../components/loading/useTransitionEnd';
import Page from '../../../components/page/Page';
import FAQPlaceHolder from '../../../components/skeletons/FAQPlaceHolder';
import SectionTitle from '../../../components/titles/SectionTitle';
import { getUserManual } from '../../../core/content/endpoints';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

const PLACEHOLDERS = [0, 1, 2];

/** Help for advocates, by subject. */
export default function AdvocateUserGuideScreen() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const guide = useLoaded('guide', async () => bodyOf(await getUserManual())?.data, useTransitionEnd());

  return (
    <Page title={t('affiliate.shop.quick_links.1.title')}>
      <Loaded page={guide} loading={PLACEHOLDERS.map((place) => <FAQPlaceHolder key={place} />)}>
        {(subjects) =>
          arrayFormat(subjects).map(({ id, name = '', posts }, section) => (
            <View key={id ?? section}>
              <SectionTitle title={name} style={[styles.title, section === 0 && styles.first]} />
              {arrayFormat(posts?.data).map((post, index) => (
                <Touchable
                  key={index}
                  style={[styles.row, index > 0 && styles.line]}
                  onPress={() => NavigationHelper.navigate('AdvocateUserGuideDetailsScreen', { data: post })}
                  eventName={AnalyticTracking.advocate.CLICK_VIEW_USER_GUIDE_DETAILS}
                  eventParams={{ name: post.title }}
                  testID="guide-post"
                >
                  <Text style={[Fonts.text16, styles.text]}>{`${index + 1}. ${post.title ?? ''}`}</Text>
                  <Image source={Images.IC_RIGHT_CHEVRON} style={styles.arrow} resizeMode="contain" alt="" />
                </Touchable>
              ))}
            </View>
          ))
        }
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 0 },
  first: { marginTop: scale(8) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52), paddingVertical: scale(8) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  text: { flex: 1, marginRight: scale(12) },
  arrow: { width: scale(12), height: scale(12) },
});
