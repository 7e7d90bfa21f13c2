/*
 * Shows the long introduction of a profile on a page of its own, with the greeting, name and
 * picture above it. The words and the picture come from useProfileHead, as they do in the head
 * that links here, so both screens say the same for the same params.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import Page from '../../../components/page/Page';
import Picture from '../../../components/pictures/Picture';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { RouteParams } from '../../../core/navigation/routes';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { useProfileHead } from './ProfileHeaderInfo';

/** All of what a profile begins with. */
export default function IntroductionDetailsScreen({
  route,
}: NativeStackScreenProps<RouteParams, 'IntroductionDetailsScreen'>) {
  const { dataReport, overViewContent } = route.params;
  const { Fonts } = useTheme();
  // The long text is read under SUMMARY_DETAIL_, where the head and the card show SUMMARY_. It
  // goes through the same fitting of pronouns.
  const { isChild, greeting, name, picture, fitted } = useProfileHead(dataReport, overViewContent);
  return (
    <Page title={dataReport.service?.name} contentStyle={styles.content}>
      {greeting && <Text style={Fonts.text16}>{greeting}</Text>}
      <Text role="heading" aria-level={1} style={[Fonts.text30Bold, styles.name]}>
        {name}
      </Text>
      <Picture source={picture} style={isChild ? styles.family : styles.person} contentFit="contain" />
      <HtmlParagraph htmlContent={fitted('SUMMARY_DETAIL_')} />
    </Page>
  );
}

/**
 * The picture has the sizes it has in ProfileHeaderInfo, but a margin above it instead of a
 * negative one, as there is no band here to overlap.
 */
const styles = StyleSheet.create({
  content: { paddingTop: scale(16) },
  name: { maxWidth: percentOfWidth(70) },
  family: { alignSelf: 'center', width: scale(326), height: scale(201), marginTop: scale(10) },
  person: { alignSelf: 'center', width: scale(267), height: scale(314), marginTop: scale(10) },
});
