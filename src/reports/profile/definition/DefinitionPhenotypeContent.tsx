import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import LayerTitle from '../../../components/layers/LayerTitle';
import TryAgain from '../../../components/loading/TryAgain';
import ImageView from '../../../components/pictures/ImageView';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import LinkedText from '../../../components/rows/LinkedText';
import { Fading, Line } from '../../../components/skeletons/blocks';
import { buildKeys } from '../../../foundation/config';
import { useTexts } from '../../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { IntakeTable, TextTable } from './DefinitionTables';
import { type Block, type DefinitionContent, inLanguage } from './definitionContent';

interface Props {
  categoryName: string;
  /** Absent while it loads. */
  definition?: DefinitionContent;
  /** There when it couldn't be had. */
  define?: () => void;
  /** Stands on a report, not on the home page. */
  fromReport?: boolean;
}

const PICTURE_WIDTH = percentOfWidth(92) - 40;

function BlockView({ block }: { block: Block }) {
  const { language } = useTexts();
  const { Fonts } = useTheme();
  // Below the title, which isn't large either
  const heading = { ...Fonts.text16Semi, paddingTop: scale(8) };
  return (
    <View style={styles.block}>
      <HtmlParagraph
        htmlContent={inLanguage(block, 'CONTENT', language)}
        newFont
        tagsStyles={{ h2: heading, h3: heading }}
      />
      {block.TABLE_VITAMIN && <TextTable table={block.TABLE_VITAMIN} />}
      {Boolean(block.IMAGE) && (
        <ImageView
          source={{ uri: `${buildKeys.ASSET_URL}phenotype-definition/${block.IMAGE}.png` }}
          width={PICTURE_WIDTH}
        />
      )}
    </View>
  );
}

/** Keeps the place of a text, so that what stands below it stays put under the finger. */
const Paragraph = () => (
  <Fading style={styles.paragraph}>
    <Line />
    <Line />
    <Line width={60} />
  </Fading>
);

function References({ text }: { text: string }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [areShown, setShown] = useState(false);
  return (
    <>
      <Touchable style={styles.toggle} onPress={() => setShown(!areShown)}>
        <Text style={[Fonts.text14Semi, Fonts.textBlue]}>
          {t(areShown ? 'test_report.hideReferences' : 'test_report.showReferences')}
        </Text>
      </Touchable>
      {areShown && (
        <LinkedText style={[Fonts.text12, Fonts.textDavyGrey]} linkStyle={Fonts.textBlue}>
          {text}
        </LinkedText>
      )}
    </>
  );
}

/** Explains a trait. */
export default function DefinitionPhenotypeContent({ categoryName, definition, define, fromReport }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <>
      <LayerTitle style={Fonts.text18Bold}>
        {t(fromReport ? 'test_report.what_is' : 'what_is', { name: categoryName })}
      </LayerTitle>
      {!definition && <Paragraph />}
      {define && <TryAgain onPress={define} isPart />}
      {definition?.LIST_CONTENT?.map((block, index) => (
        <BlockView key={index} block={block} />
      ))}
      {definition?.TABLE_VITAMIN && <IntakeTable table={definition.TABLE_VITAMIN} />}
      {definition?.REFERENCE_LINKS && <References text={definition.REFERENCE_LINKS} />}
    </>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: scale(10) },
  paragraph: { marginTop: scale(10) },
  toggle: { alignSelf: 'flex-start', paddingVertical: scale(12) },
});
