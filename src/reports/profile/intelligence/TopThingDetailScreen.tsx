/*
 * Shows one entry of a group from the list of helpful things, with its heading, its text and the
 * group's picture. Everything comes in the route's params, and nothing is loaded here. Both texts
 * are fitted to the gender handed over.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Page from '../../../components/page/Page';
import Picture from '../../../components/pictures/Picture';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { RouteParams } from '../../../core/navigation/routes';
import { fitPronouns } from '../../../core/reports/templates';
import { useTemplate } from '../../../core/reports/useTemplate';
import { assetAddress } from '../../../foundation/assetAddress';
import { Dimens } from '../../../foundation/theme/Dimens';
import { scale, verticleSale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** One thing that may help a person. */
export default function TopThingDetailScreen({ route }: NativeStackScreenProps<RouteParams, 'TopThingDetailScreen'>) {
  // TopThingsComponent hands over the group's name as the title and the group's image, so the
  // entries of one group share both. The gender may be missing.
  const { title, image, gender } = route.params;
  // The type names only the flag that is read directly; the texts are looked up in the same item
  // through text. The flag is used for the content, not for the heading.
  const item: { KEEP_PERSONAL_PRONOUN?: boolean } = route.params.item;
  const { Fonts } = useTheme();
  const { text } = useTemplate(item);
  return (
    <Page title={title}>
      <View style={styles.text}>
        <Text role="heading" aria-level={1} style={[Fonts.text22Bold, styles.title]}>
          {fitPronouns(text('TITLE_'), gender)}
        </Text>
        <HtmlParagraph htmlContent={fitPronouns(text('CONTENT_'), gender, item.KEEP_PERSONAL_PRONOUN)} />
      </View>
      {image && (
        <Picture source={assetAddress('profile-report-overview', image)} style={styles.picture} contentFit="contain" />
      )}
    </Page>
  );
}

/**
 * Used both for the picture's height and for the room kept free below the text, so the two stay in
 * step. With a screen of 800, a bar of 50 and a picture of 150 the text takes at least 600; a
 * longer one pushes the picture down. It must stand above the styles, which are made as soon as
 * the module loads.
 */
const PICTURE = verticleSale(150);

const styles = StyleSheet.create({
  // A short text leaves the picture at the foot of the screen
  text: { minHeight: Dimens.screenHeight - Dimens.navBarHeight - PICTURE, paddingTop: scale(12) },
  title: { marginBottom: scale(12) },
  picture: { width: '100%', height: PICTURE },
});
