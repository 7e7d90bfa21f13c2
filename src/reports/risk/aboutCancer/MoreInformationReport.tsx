/*
 * Lists the template's further readings as rows under a section title. Pressing one hands its
 * title and HTML to `WVScreen` as static content, so the reading travels in the route parameters.
 */
import { View } from 'react-native';
import SectionTitle from '../../../components/titles/SectionTitle';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { OverviewTemplate } from '../../../core/reports/records';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import LinkRow from './LinkRow';

interface Reading {
  TITLE?: string;
  /** HTML */
  CONTENT?: string;
}

/** What else the template has to read. */
export default function MoreInformationReport({ overViewContent }: { overViewContent?: OverviewTemplate }) {
  const { t } = useTexts();
  const readings = useTemplate(overViewContent).list<Reading>('LIST_MORE_');
  // Without readings the section title goes too, rather than standing over nothing.
  if (!readings.length) return null;
  // The index serves as key because a reading has no id. An undefined `TITLE` becomes an empty
  // string, as `LinkRow` requires a title.
  return (
    <View>
      <SectionTitle place="card" title={t('canner_report.more_information')} style={{ marginBottom: 0 }} />
      {readings.map(({ TITLE: title = '', CONTENT: content }, index) => (
        <LinkRow
          key={index}
          title={title}
          hasLine={index > 0}
          onPress={() => NavigationHelper.navigate('WVScreen', { isStatic: true, content: { title, content } })}
        />
      ))}
    </View>
  );
}
