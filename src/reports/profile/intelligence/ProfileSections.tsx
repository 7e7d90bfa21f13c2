/*
 * Puts the parts of a profile in order and draws them step by step. The list is built in full in
 * each render, and useOneByOne tells how many of its entries to show. Without a template the head
 * gives way to a button for trying again and the four last sections are left out, while the
 * potentials and the actions stay.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useOneByOne } from '../../../components/lists/useOneByOne';
import TryAgain from '../../../components/loading/TryAgain';
import type { OverviewTemplate, TestReport } from '../../../core/reports/records';
import { percentOfWidth } from '../../../foundation/theme/sizes';
import KeysToConsiderComponent from '../potentials/KeysToConsiderComponent';
import PotentialsComponent from '../potentials/PotentialsComponent';
import FamousExamplesComponent from './FamousExamplesComponent';
import ProfileHeaderInfo from './ProfileHeaderInfo';
import StyleSchoolingSeekOutComponent from './StyleSchoolingSeekOutComponent';
import TopThingsComponent from './TopThingsComponent';

interface Props {
  report: TestReport;
  isSample?: boolean;
  /** Absent: it couldn't be loaded. */
  template?: OverviewTemplate;
  loadAgain: () => void;
  /** What one can do with the report, below the potentials. */
  actions?: ReactNode;
}

/** What the first view holds comes at once. */
const AT_ONCE = 1;

/** A profile of somebody's talents, from its head to its end. */
export default function ProfileSections({ report, isSample, template, loadAgain, actions }: Props) {
  // The empty object only satisfies the types: the sections that get these props are made only
  // when there is a template.
  const texts = { dataReport: report, overViewContent: template ?? {} };
  // Entries need keys because they are drawn as an array, and actions has to bring its own. An
  // absent actions still takes up a place, so the length is 7 with a template and 3 without.
  const sections = [
    template ? <ProfileHeaderInfo key="head" {...texts} /> : <TryAgain key="failed" onPress={loadAgain} />,
    <PotentialsComponent key="potentials" dataReport={report} isSample={isSample} />,
    actions,
    ...(template
      ? [
          <FamousExamplesComponent key="famous" overViewContent={template} />,
          <KeysToConsiderComponent key="keys" overViewContent={template} />,
          <TopThingsComponent key="top" {...texts} />,
          <StyleSchoolingSeekOutComponent key="school" {...texts} />,
        ].map((section) => (
          <View key={section.key} style={styles.side}>
            {section}
          </View>
        ))
      : []),
  ];
  // The count is used as the end of the slice: 1 shows the head or the button alone, 3 reaches as
  // far as the actions.
  const drawn = useOneByOne(sections.length, AT_ONCE);
  return <>{sections.slice(0, drawn)}</>;
}

const styles = {
  side: { paddingHorizontal: percentOfWidth(5) },
};
