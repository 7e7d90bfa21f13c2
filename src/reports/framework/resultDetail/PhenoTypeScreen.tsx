import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import PageScroll from '../../../components/lists/PageScroll';
import Loaded from '../../../components/loading/Loaded';
import Page from '../../../components/page/Page';
import Picture from '../../../components/pictures/Picture';
import SectionTitle from '../../../components/titles/SectionTitle';
import { useAnchors } from '../../../components/titles/useAnchors';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import type { ResultText, TestItem } from '../../../core/reports/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfHeight, percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ModalTraitDefinition from '../../profile/traits/ModalTraitDefinition';
import ReportBlocks from '../reportPage/ReportBlocks';
import LineChartItem from '../scores/LineChartItem';
import PhenoTypeItem from './PhenoTypeItem';
import { gaugePicture, pyramidPicture } from './resultRules';
import { useTestItem } from './useTestItem';

/** One scored result of a report in full. */
export default function PhenoTypeScreen({ route }: NativeStackScreenProps<RouteParams, 'PhenoTypeScreen'>) {
  const { params } = route;
  const { result, ...explained } = useTestItem(params);
  const name = result.content?.category?.name ?? params.item.category?.name ?? '';
  return (
    <Page title={name} ground={Colors.azure} hasList>
      <Loaded page={result} loading={<ReportBlocks blocks={['curve', 'text', 'card']} />}>
        {(item) => <Result {...params} {...explained} item={item} name={name} />}
      </Loaded>
    </Page>
  );
}

interface ResultProps
  extends Omit<RouteParams['PhenoTypeScreen'], 'item'>,
    Omit<ReturnType<typeof useTestItem>, 'result'> {
  item: TestItem;
  name: string;
}

function Result({ item, name, definition, isUndefined, define, ...params }: ResultProps) {
  const { t, language } = useTexts();
  const { Common, Fonts } = useTheme();
  const [isExplained, explain] = useState(false);
  const { page, section, goTo } = useAnchors<string>();
  const { category, genetic_scoring: scoring, genetic_standing: standing } = item;
  const results = arrayFormat(item.result_recommendations);

  const showWanted = useEffectEvent(() => {
    if (params.moveToScoreMapper) goTo(params.moveToScoreMapper);
  });
  useEffect(() => {
    const timer = setTimeout(() => showWanted(), 500);
    return () => clearTimeout(timer);
  }, []);

  return (
    <PageScroll ref={page} testID="result">
      <View style={styles.chart}>
        <LineChartItem
          item={item}
          gender={params.gender}
          widthChart={percentOfWidth(100)}
          heightChart={percentOfHeight(22)}
          inset={12}
        />
      </View>
      <View style={[Common.viewContent, styles.head]}>
        {Boolean(category?.short_introduction) && (
          <Text style={[Fonts.text16, Fonts.textItalic, Fonts.textDavyGrey, styles.text]}>
            {category?.short_introduction}
          </Text>
        )}
        <View style={styles.links}>
          {!isUndefined && (
            <>
              <Link
                text={t('test_report.what_is', { name })}
                onPress={() => {
                  define?.();
                  explain(true);
                }}
                eventName={AnalyticTracking.report.CLICK_DEFINITION_REPORT}
              />
              <View style={styles.line} />
            </>
          )}
          <Link
            text={t('test_report.show_list_of_genes')}
            onPress={() =>
              NavigationHelper.navigate('ReportAnalyticScreen', {
                id: params.id,
                section_id: params.section_id,
                item,
              })
            }
            eventName={AnalyticTracking.CLICK_SHOW_LIST_OF_GENE_ANALYZED}
          />
        </View>
        <Standing picture={gaugePicture(scoring, language)} text={scoring} />
        <Standing picture={pyramidPicture(standing)} text={standing} />
      </View>
      <View style={[Common.viewContent, styles.results]}>
        {Boolean(item.overall_result || item.result_recommendations_count_text || results.length) && (
          <SectionTitle title={t('test_report.results')} />
        )}
        {Boolean(item.overall_result) && (
          <Text style={[Fonts.text16, Fonts.textDavyGrey, styles.text, styles.aboveResults]}>
            {item.overall_result}
          </Text>
        )}
        {Boolean(item.result_recommendations_count_text) && (
          <Text style={[Fonts.text16Semi, styles.aboveResults]}>{item.result_recommendations_count_text}</Text>
        )}
        {results.map((result, index) => (
          <View key={result.id ?? index} ref={section(String(result.score_mapper_id))}>
            <PhenoTypeItem item={result} />
          </View>
        ))}
      </View>
      <ModalTraitDefinition
        showModal={isExplained}
        closeModalDefinition={() => explain(false)}
        definition={definition}
        define={define}
        categoryName={name}
      />
    </PageScroll>
  );
}

function Link({ text, ...press }: { text: string; onPress: () => void; eventName: string }) {
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.link} {...press}>
      <Text style={[Fonts.text16Semi, styles.linkText]}>{text}</Text>
      <Image source={Images.IC_RIGHT_CHEVRON} />
    </Touchable>
  );
}

/** A figure beside what it says. */
function Standing({ picture, text }: { picture: string | undefined; text: ResultText | undefined }) {
  const { Fonts } = useTheme();
  if (!text?.TITLE && !text?.DESCRIPTION) return null;
  return (
    <View style={styles.standing}>
      {picture && <Picture source={picture} style={styles.figure} contentFit="contain" />}
      <View style={styles.words}>
        {Boolean(text.TITLE) && <Text style={[Fonts.text16Semi, styles.title]}>{text.TITLE}</Text>}
        {Boolean(text.DESCRIPTION) && (
          <Text style={[Fonts.text16, Fonts.textDavyGrey, styles.text]}>{text.DESCRIPTION}</Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { overflow: 'hidden', height: percentOfHeight(22) + 50, backgroundColor: Colors.white },
  head: { paddingBottom: scale(24), backgroundColor: Colors.white },
  text: { lineHeight: scale(24) },
  links: { marginVertical: scale(8) },
  link: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52) },
  linkText: { flex: 1, color: Colors.janitor },
  line: { height: 1, backgroundColor: Colors.whisperGrey },
  standing: { flexDirection: 'row', marginTop: scale(16) },
  figure: { width: 50, height: 42, marginRight: 16 },
  words: { flex: 1 },
  title: { marginBottom: scale(4) },
  results: { paddingTop: scale(4) },
  aboveResults: { marginBottom: scale(12) },
});
