import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import PageScroll from '../../../components/lists/PageScroll';
import NavBar from '../../../components/navBar/NavBar';
import Picture from '../../../components/pictures/Picture';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { RouteParams } from '../../../core/navigation/routes';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { useProfileHead } from './ProfileHeaderInfo';

/** All of what a profile begins with. */
export default function IntroductionDetailsScreen({
  route,
}: NativeStackScreenProps<RouteParams, 'IntroductionDetailsScreen'>) {
  const { dataReport, overViewContent } = route.params;
  const { Common, Fonts } = useTheme();
  const { isChild, greeting, name, picture, fitted } = useProfileHead(dataReport, overViewContent);
  return (
    <View style={styles.page}>
      <NavBar title={dataReport.service?.name} />
      <PageScroll contentContainerStyle={[Common.viewContent, styles.content]}>
        {greeting && <Text style={Fonts.text16}>{greeting}</Text>}
        <Text role="heading" aria-level={1} style={[Fonts.text30Bold, styles.name]}>
          {name}
        </Text>
        <Picture source={picture} style={isChild ? styles.family : styles.person} contentFit="contain" />
        <HtmlParagraph htmlContent={fitted('SUMMARY_DETAIL_')} />
      </PageScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingTop: scale(16) },
  name: { maxWidth: percentOfWidth(70) },
  family: { alignSelf: 'center', width: scale(326), height: scale(201), marginTop: scale(10) },
  person: { alignSelf: 'center', width: scale(267), height: scale(314), marginTop: scale(10) },
});
