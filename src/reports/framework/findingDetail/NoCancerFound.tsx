/*
 * Builds the page for a cancer without a finding, from the template and from the average risks in
 * the list item; no detail is needed. Most texts pass through fitted, which looks them up and then
 * adapts them to the person's ethnicity. They are prepared before drawing, so that an empty one
 * can leave out its element, or the sign beside the title. The order is result, limits, genes
 * analysed, risk, factors and references.
 */
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import PopoverTooltip from '../../../components/popover/PopoverTooltip';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { HealthTestItem, OverviewTemplate } from '../../../core/reports/records';
import { fitEthnicity } from '../../../core/reports/templates';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { renderTextRiskofCancer } from '../../risk/lifetimeRisk/renderTextRiskofCancer';
import { GeneNames, Part, paragraphs } from './parts';
import References from './References';

interface Props {
  item: HealthTestItem;
  /**
   * Decides more than a name: it goes into the sentence about risk, and PPC adds the marks of
   * three sources to the title of that part.
   */
  code: string;
  title: string;
  template?: OverviewTemplate;
  gender?: number;
  ethnicity?: number;
}

/** Nothing was found for a cancer: what that says, and what it doesn't. */
export default function NoCancerFound({ item, code, title, template, gender, ethnicity }: Props) {
  const { t, language } = useTexts();
  const { Fonts } = useTheme();
  const { text, list } = useTemplate(template);
  // With an entry it reads the text from that entry of a list, without one from the template
  // itself.
  const fitted = (name: string, entry?: object) => fitEthnicity(text(name, entry), ethnicity);
  const [summary, limits] = [fitted('SUMMARY_'), fitted('DOESNT_MEAN_TEXT_')];
  // Decides whether the info sign is drawn at all: an empty text leaves no button that opens an
  // empty tooltip. The tooltip's one item does nothing when pressed, since it is there to be read.
  const info = text('RISK_INFO_');
  const overall = fitted('RISK_OF_CANCER_OVERALL_');
  // Both averages go in together with the sex, so the choice between them is made inside the
  // function. The title is put in lower case, 'Breast cancer' becoming 'breast cancer'. The
  // fallback for the reference matters: String(undefined) would put the word 'undefined' into the
  // text. An empty result draws no paragraph.
  const risk = renderTextRiskofCancer({
    male: item.category?.cancer_average_person_risk_male,
    female: item.category?.cancer_average_person_risk_female,
    gender,
    cancer: code,
    name: title.toLowerCase(),
    language,
    ethnicity,
    reference: String(template?.REFERENCE_NUMBER ?? ''),
  });

  return (
    <>
      <Text role="heading" aria-level={2} style={[Fonts.text20Bold, { color: readable(Colors.noMutation) }]}>
        {t('test_report.other_no_harmful').toUpperCase()}
      </Text>
      {summary !== '' && <Text style={[Fonts.text16, Fonts.textItalic, styles.text]}>{summary}</Text>}
      {limits !== '' && <Text style={[Fonts.text16, styles.text]}>{limits}</Text>}
      <Part title={t('test_report.genes_analyzed').toUpperCase()} text={fitted('GENES_ANALYZED_')}>
        {Boolean(template?.LIST_GEN_ANALYZED) && <GeneNames names={String(template?.LIST_GEN_ANALYZED)} />}
      </Part>
      <Part
        // The sources of all that stands here
        title={t('test_report.risk_of_cancer') + (code === 'PPC' ? ' ⁶˒⁷˒⁸' : '')}
        sign={
          info !== '' && (
            <PopoverTooltip
              setBelow
              accessibilityLabel={t('test_report.details')}
              buttonComponent={
                <View style={styles.sign}>
                  <Image source={Images.IC_INFO} style={styles.icon} />
                </View>
              }
              items={[{ label: info, onPress: () => undefined }]}
              tooltipContainerStyle={{ width: percentOfWidth(50) }}
            />
          )
        }
      >
        {overall !== '' && <Text style={[Fonts.text16, styles.overall]}>{overall}</Text>}
        {risk !== '' && <HtmlParagraph htmlContent={risk} />}
      </Part>
      <Part title={fitted('FACTORS_INCREASE_TITLE_')} text={fitted('FACTORS_INCREASE_CONTENT_')}>
        {paragraphs(
          list('LIST_FACTOR_INCREASE').map((factor) => ({
            title: fitted('TITLE_', factor),
            text: text('CONTENT_', factor),
          })),
        )}
      </Part>
      <References template={template} isFound={false} />
    </>
  );
}

/**
 * The icon of 20 sits in the middle of a box of 44, which leaves 12 on each side as extra room for
 * the finger.
 */
const styles = StyleSheet.create({
  text: { marginTop: scale(12), lineHeight: scale(24) },
  overall: { marginBottom: scale(12), lineHeight: scale(24) },
  sign: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
});
