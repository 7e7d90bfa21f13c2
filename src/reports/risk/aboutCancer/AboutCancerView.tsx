/*
 * Turns the template's list of subjects into rows that open the matching page. An entry passes
 * through the list of known pages first, and its whole content then travels along as the route
 * parameter, from which the page opened draws its texts.
 */
import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { OverviewTemplate } from '../../../core/reports/records';
import { signMarkup } from '../../../core/reports/templates';
import { useTemplate } from '../../../core/reports/useTemplate';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import LinkRow from './LinkRow';

/** The service names a page; others than these it may not open. */
const pages = [
  'AboutCancerScreen',
  'FamilialRiskScreen',
  'WhatCanIDoScreen',
  'SignsSymptomScreen',
  'QuestionsAskDoctorScreen',
] as const;

interface Subject {
  /**
   * Has to equal one of the names in `pages` exactly, or the entry gets no row.
   */
  ROUTE?: string;
  /** Markup of the sign, 30 by 30. */
  IMAGE?: string;
}

/** What there is to know about a cancer, page by page. */
export default function AboutCancerView({ overViewContent }: { overViewContent?: OverviewTemplate }) {
  const { text, list } = useTemplate(overViewContent);
  // `flatMap` drops and narrows in one step: `FamilialRiskScreen` gives one pair, while an
  // unlisted or missing `ROUTE` gives an empty array and so no row. Indexes count after this, so
  // the first row shown has no line above it even if an entry before it was dropped.
  const subjects = list<Subject>('LIST_INFORMATION').flatMap((content) => {
    const page = pages.find((name) => name === content.ROUTE);
    return page ? { page, content } : [];
  });
  return (
    <View>
      {subjects.map(({ page, content }, index) => (
        <LinkRow
          key={page}
          title={text('TITLE_', content)}
          isStrong
          hasLine={index > 0}
          icon={
            <SvgXml
              xml={`<svg viewBox="0 0 30 30" fill="${Colors.darkCornflowerBlue}">${signMarkup(content.IMAGE)}</svg>`}
              width={scale(30)}
              height={scale(30)}
            />
          }
          onPress={() => NavigationHelper.navigate(page, { content })}
        />
      ))}
    </View>
  );
}
