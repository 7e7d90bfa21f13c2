import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Dialog from '../../../components/dialog/Dialog';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import List from '../../../components/lists/List';
import Page from '../../../components/page/Page';
import PageTitle from '../../../components/titles/PageTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface AnalyzedGene {
  ID?: string;
}

/** The genes that a cancer report has read, each with what it does. */
export default function GenesAnalyzedScreen({ route }: NativeStackScreenProps<RouteParams, 'GenesAnalyzedScreen'>) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { text, list } = useTemplate(route.params.overViewContent);
  const [gene, setGene] = useState<AnalyzedGene>();
  const [isOpen, setOpen] = useState(false);
  const genes = list<AnalyzedGene>('LIST_GENE_ANALYZED');

  return (
    <Page hasList>
      <List
        data={genes}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={Common.viewContent}
        ListHeaderComponent={
          <>
            <PageTitle title={t('test_report.genes_analyzed_2')} style={styles.title} />
            <Text style={[Fonts.text16, styles.text]}>
              <Text style={Fonts.text16Bold}>{genes.length}</Text> {text('GENES_ANALYZED_')}
            </Text>
            <View style={[styles.row, styles.head]}>
              <Text style={[Fonts.text14Semi, styles.gene]}>{t('test_report.gene')}</Text>
              <Text style={[Fonts.text14Semi, styles.description]}>{t('test_report.description')}</Text>
            </View>
          </>
        }
        renderItem={({ item, index }) => (
          <Touchable
            onPress={() => {
              setGene(item);
              setOpen(true);
            }}
            style={styles.row}
            testID={`gene-${item.ID}`}
          >
            <View style={[styles.cells, index > 0 && styles.line]}>
              <Text style={[Fonts.text14Semi, styles.gene]}>{item.ID}</Text>
              <Text nOfLines={1} style={[Fonts.text14, styles.description]}>
                {text('DESCRIPTION_', item)}
              </Text>
              <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" />
            </View>
          </Touchable>
        )}
        testID="genes"
      />
      <Dialog title={gene?.ID ?? ''} isForm isOpen={isOpen} onClose={() => setOpen(false)} testID="gene">
        <Text style={[Fonts.text16, styles.text]}>{text('DESCRIPTION_', gene ?? {})}</Text>
      </Dialog>
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 0 },
  text: { lineHeight: scale(24) },
  row: { flexDirection: 'row', alignItems: 'center', height: scale(40), paddingLeft: scale(12) },
  head: {
    marginTop: scale(20),
    // The room of a row's chevron
    paddingRight: scale(28),
    borderTopLeftRadius: scale(8),
    borderTopRightRadius: scale(8),
    backgroundColor: Colors.pattensBlue,
  },
  cells: { flex: 1, flexDirection: 'row', alignItems: 'center', height: '100%' },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  gene: { flex: 1 },
  description: { flex: 3 },
  chevron: { width: scale(12), height: scale(12), marginHorizontal: scale(8) },
});
