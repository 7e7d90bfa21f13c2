/*
 * Lists the examples found in a profile's template and opens one of them in a dialog. Each row
 * reads its words with the text function of useTemplate, handing it the example to read from.
 * Pressing a row stores the example and opens the one dialog that all rows share. Without examples
 * nothing is drawn, not even the title.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Dialog from '../../../components/dialog/Dialog';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { OverviewTemplate } from '../../../core/reports/records';
import { useTemplate } from '../../../core/reports/useTemplate';
import { assetAddress } from '../../../foundation/assetAddress';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/**
 * Holds just the fields that are read directly. The words under NAME_, TITLE_ and CONTENT_ are
 * looked up through text and so don't appear here.
 */
interface Example {
  IMAGE?: string;
  NAME?: string;
}

/**
 * Without an IMAGE no address is built, and the picture gets the missing value itself. That is
 * also the case for the empty example the dialog starts with.
 */
const pictureOf = ({ IMAGE }: Example) => IMAGE && assetAddress('famous-examples', IMAGE);

/** Well-known people who are told to have had the same talents. */
export default function FamousExamplesComponent({ overViewContent }: { overViewContent: OverviewTemplate }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { text, list } = useTemplate(overViewContent);
  // Begins as an empty example and not as undefined, since the dialog's title, cover and texts are
  // worked out in every render, also before anything was chosen.
  const [chosen, setChosen] = useState<Example>({});
  // Kept apart from the chosen example: closing changes only this, so the dialog keeps its content
  // while it goes away.
  const [isOpen, setOpen] = useState(false);
  const examples = list<Example>('FAMOUS_EXAMPLES');
  // An empty text falls back to NAME too, which ?? alone wouldn't do. With neither of them the
  // result is an empty string, so the dialog's title is a string before the first choice.
  const nameOf = (example: Example) => text('NAME_', example) || (example.NAME ?? '');
  if (!examples.length) return null;
  return (
    <View>
      <SectionTitle place="report" title={t('report_profile.famous_examples')} />
      {examples.map((example, index) => {
        // Decides both whether the row can be pressed and whether it shows the link words, so the
        // two can't disagree. The spaces within those words are made non-breaking, while the plain
        // space before them lets the line break there: the link moves to the next line as a whole.
        const hasMore = text('CONTENT_', example) !== '';
        return (
          <Touchable
            key={index}
            style={styles.row}
            disabled={!hasMore}
            onPress={
              hasMore
                ? () => {
                    // Both changes are made in one press and drawn together, so the dialog doesn't
                    // open with the example chosen before.
                    setChosen(example);
                    setOpen(true);
                  }
                : undefined
            }
          >
            <Picture source={pictureOf(example)} style={styles.picture} contentFit="cover" />
            <View style={styles.words}>
              <Text style={Fonts.text16Bold}>{nameOf(example)}</Text>
              <Text style={[Fonts.text14, Fonts.textDimGray]}>
                {text('TITLE_', example)}
                {hasMore && (
                  <Text style={[Fonts.text14Semi, styles.more]}>
                    {` ${t('test_report.see_more').replaceAll(' ', '\u00a0')}`}
                  </Text>
                )}
              </Text>
            </View>
          </Touchable>
        );
      })}
      <Dialog
        title={nameOf(chosen)}
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        cover={<Picture source={pictureOf(chosen)} style={styles.portrait} contentFit="contain" />}
        testID="famous-example"
      >
        <Text style={[Fonts.text16Semi, Fonts.textCenter]}>{text('TITLE_', chosen)}</Text>
        <Text style={[Fonts.text16, styles.text]}>{text('CONTENT_', chosen)}</Text>
      </Dialog>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: scale(16) },
  picture: { width: scale(75), height: scale(100), borderRadius: scale(8), backgroundColor: Colors.zumthor },
  words: { flex: 1, marginLeft: scale(16) },
  more: { color: Colors.janitor },
  portrait: {
    alignSelf: 'center',
    width: scale(100),
    height: scale(130),
    marginTop: scale(24),
    marginBottom: scale(12),
  },
  text: { marginTop: scale(12), lineHeight: scale(24) },
});
