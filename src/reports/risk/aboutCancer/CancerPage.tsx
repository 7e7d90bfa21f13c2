/*
 * Lays out the frame shared by the cancer pages: title, optional banner, introduction and then
 * whatever the caller nests. Title and introduction are read from the entry passed in, so a caller
 * adds just its own parts.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Page from '../../../components/page/Page';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import PageTitle from '../../../components/titles/PageTitle';
import { useTemplate } from '../../../core/reports/useTemplate';
import { scale } from '../../../foundation/theme/sizes';

interface Props {
  /** An entry of a cancer's template. */
  content: object;
  /** Between title and text. */
  banner?: ReactNode;
  /**
   * Follows the introduction, or the banner or title when there is none.
   */
  children?: ReactNode;
}

/** A page to read about a cancer. */
export default function CancerPage({ content, banner, children }: Props) {
  const { text } = useTemplate(content);
  const title = text('TITLE_');
  // An empty text leaves out the whole paragraph, so that its top margin leaves no gap.
  const introduction = text('CONTENT_');
  return (
    <Page>
      <PageTitle title={title} style={styles.title} />
      {banner}
      {introduction !== '' && <HtmlParagraph htmlContent={introduction} containerStyle={styles.text} />}
      {children}
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 0 },
  text: { marginTop: scale(12) },
});
