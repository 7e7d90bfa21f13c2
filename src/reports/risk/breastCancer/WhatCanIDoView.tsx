import { View } from 'react-native';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { OverviewTemplate } from '../../../core/reports/records';
import { templateSuffix } from '../../../core/reports/templates';
import { useTemplate } from '../../../core/reports/useTemplate';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import Advice from './Advice';

interface Questions {
  TITLE?: string;
  CONTENT?: string;
  TYPE_QUESTIONS?: { TITLE?: string; QUESTIONS?: string }[];
}

/** What somebody with a variant can do, what to look out for, and what to ask the doctor. */
export default function WhatCanIDoView({ overViewContent }: { overViewContent: OverviewTemplate }) {
  const { t, language } = useTexts();
  const { text, list } = useTemplate(overViewContent);
  const signs = text('SIGNS_STYMPTOMS_');
  const questions = overViewContent[`QUESTION_${templateSuffix(language)}`] as Questions | undefined;
  return (
    <View>
      <SectionTitle place="report" title={t('test_report.whatDo')} />
      {list<{ TITLE?: string; CONTENT?: string; IMAGE?: string }>('WHAT_DO_').map((entry, index) => (
        <Advice key={index} title={entry.TITLE} content={entry.CONTENT} image={entry.IMAGE} />
      ))}
      {signs !== '' && (
        <>
          <SectionTitle place="report" title={t('test_report.signs')} />
          <HtmlParagraph htmlContent={signs} />
        </>
      )}
      {questions?.TITLE && (
        <>
          <SectionTitle place="report" title={questions.TITLE} />
          <HtmlParagraph htmlContent={questions.CONTENT} containerStyle={{ marginBottom: scale(20) }} />
          {arrayFormat(questions.TYPE_QUESTIONS).map((entry, index) => (
            <Advice key={index} title={entry.TITLE} content={entry.QUESTIONS} />
          ))}
        </>
      )}
    </View>
  );
}
