/*
 * Lists the variants of one kind and opens a sheet with more on the one tapped. The kind from the
 * route decides the titles, the colour, the count in the header and which variants are listed. A
 * tap stores the variant with its number and then opens the sheet through its ref; the sheet draws
 * from that stored choice. Rows and sheet share Place, VariantFacts and the colour, so a variant
 * looks the same in both.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import List from '../../../components/lists/List';
import Page from '../../../components/page/Page';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import Sheet from '../../../components/sheet/Sheet';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import PageTitle from '../../../components/titles/PageTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { variantLine } from '../../../core/reports/findings';
import type { ReportVariant } from '../../../core/reports/records';
import { useTemplate } from '../../../core/reports/useTemplate';
import { variantsOf } from '../../../core/reports/variants';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { emphasised } from '../stroke/emphasised';
import { type StrokeKind, strokeColours } from '../stroke/strokeKinds';
import VariantFacts, { Place } from './VariantFacts';

/**
 * The first key heads the page; the second names the result in the sheet and is the sheet's title
 * when the gene has no code. The Record type makes the compiler ask for an entry when a kind is
 * added to strokeKinds.
 */
const titles: Readonly<Record<StrokeKind, [title: TextKey, result: TextKey]>> = {
  pathogenic: ['test_report.pathogenic_variant_title', 'test_report.pathogenic'],
  harmful: ['test_report.harmful_variant', 'test_report.harmful'],
  protective: ['test_report.protective_variant_title', 'test_report.protective'],
  vus: ['test_report.vus_variant', 'test_report.uncertain'],
};

/** The variants of one kind, each with what it means for this person. */
export default function ListingVariantScreen({ route }: NativeStackScreenProps<RouteParams, 'ListingVariantScreen'>) {
  const { kind, dataReport, staticContent } = route.params;
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  // The sheet is opened by a call on this handle and not by a prop, so setting the choice alone
  // does not show it.
  const sheet = useRef<SheetHandle>(null);
  // Undefined until the first tap, and the sheet has no content until then. Closing does not reset
  // it, so the last variant stays in place while the sheet goes away.
  const [chosen, setChosen] = useState<{ variant: ReportVariant; number: number }>();
  // Used for the numbers and for the emphasised words of a result. With the harmful kind, a word
  // between triple asterisks is drawn in #E4583A, in the row as well as in the sheet.
  const colour = strokeColours[kind];
  const [titleKey, resultKey] = titles[kind];
  // No colours are passed, unlike in ScientificDetailScreen, because only the key and the shown
  // value are used, and the header sets its own style.
  const line = variantLine(kind, dataReport);
  // An empty string means that there is nothing to explain, and the header then leaves the
  // paragraph out along with its margin.
  const explained = useTemplate(staticContent).text('COPY_NUMBER_SEQUENCE_VARIANT_');

  // The kind called "vus" here is "uncertain" to variantsOf, so it is translated for the list; the
  // other three names go through unchanged. variantLine takes "vus" directly. Title, explanation
  // and count sit in the list's header and so scroll away with the rows.
  return (
    <Page bar={{ subtitle: dataReport.customer?.name }} ground={Colors.azure} hasList>
      <List
        data={variantsOf(kind === 'vus' ? 'uncertain' : kind, dataReport.rsc_detail_items)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={Common.viewContent}
        ListHeaderComponent={
          <>
            <PageTitle title={t(titleKey)} style={styles.title} />
            {explained !== '' && <Text style={[Fonts.text16, styles.text]}>{explained}</Text>}
            <View style={[styles.card, styles.result]}>
              <Text style={Fonts.text16}>{t('test_report.your_result')}</Text>
              <Text style={[Fonts.text16Semi, Fonts.textRight, styles.count]}>
                {t(line.key, { value: line.shown })}
              </Text>
            </View>
          </>
        }
        renderItem={({ item, index }) => (
          <Touchable
            style={styles.card}
            onPress={() => {
              // The number is stored with the variant because the sheet has no index to work it
              // out from. The first row has index 0 and number 1, and the sheet repeats that 1.
              setChosen({ variant: item, number: index + 1 });
              // Comes with the new choice in the same press, so the sheet opens on the variant
              // just tapped and not on the one before.
              sheet.current?.open();
            }}
            testID={`variant-${index}`}
          >
            <View style={styles.head}>
              <Place number={index + 1} colour={colour} />
              <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" />
            </View>
            <VariantFacts variant={item} />
            {item.result && (
              <View style={styles.meaning}>
                <HtmlParagraph htmlContent={emphasised(item.result, colour)} />
              </View>
            )}
          </Touchable>
        )}
        testID="variants"
      />
      <Sheet
        ref={sheet}
        title={chosen?.variant.gene?.code ?? t(resultKey)}
        isTitleHidden
        maxHeight={70}
        style={Common.modalStyle}
        contentStyle={styles.sheet}
        testID="variant-sheet"
      >
        {chosen && (
          <>
            <Place number={chosen.number} colour={colour} />
            <VariantFacts variant={chosen.variant} result={t(resultKey)} />
            {chosen.variant.result && (
              <View style={styles.meaning}>
                <Text role="heading" aria-level={2} style={Fonts.text16Semi}>
                  {t('test_report.result')}
                </Text>
                <HtmlParagraph
                  htmlContent={emphasised(chosen.variant.result, colour)}
                  containerStyle={styles.paragraph}
                />
              </View>
            )}
            {chosen.variant.gene?.description && (
              <>
                <Text role="heading" aria-level={2} style={[Fonts.text16Semi, styles.about]}>
                  {t('my_wallet.about')}
                </Text>
                <HtmlParagraph htmlContent={chosen.variant.gene.description} containerStyle={styles.paragraph} />
              </>
            )}
          </>
        )}
      </Sheet>
    </Page>
  );
}

/**
 * The card style serves both the rows and the result line, which adds only its direction. The
 * count takes the remaining width and is aligned right, so a long one wraps instead of pushing the
 * label out.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 0 },
  text: { marginTop: scale(5), lineHeight: scale(24) },
  card: {
    marginTop: scale(12),
    padding: scale(12),
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: scale(8),
    backgroundColor: Colors.white,
  },
  result: { flexDirection: 'row', alignItems: 'center' },
  count: { flex: 1, marginLeft: scale(12) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chevron: { width: scale(14), height: scale(14) },
  meaning: { marginTop: scale(10), paddingTop: scale(10), borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  sheet: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(32) },
  paragraph: { marginTop: scale(5) },
  about: { marginTop: scale(10) },
});
