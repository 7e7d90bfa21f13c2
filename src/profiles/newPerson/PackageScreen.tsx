import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import Button from '../../components/elements/Button';
import Loaded from '../../components/loading/Loaded';
import Page from '../../components/page/Page';
import PackageItem from '../../components/rows/PackageItem';
import SectionTitle from '../../components/titles/SectionTitle';
import type { RouteParams } from '../../core/navigation/routes';
import { showAlert, showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import ModalAcceptConsentForm from './ModalAcceptConsentForm';
import { useCreation } from './useCreation';
import { usePackages } from './usePackages';

/** What the new person’s saliva is tested for. */
export default function PackageScreen({ route }: NativeStackScreenProps<RouteParams, 'PackageScreen'>) {
  const { t } = useTexts();
  const { tessaronCode, title, data, links } = route.params;
  const { entries, further, press } = usePackages(data, links);
  const { isCreating, create } = useCreation(route.params);

  const next = () => {
    if (!entries.some(({ isSelected }) => isSelected)) showAlert('', t('please_select_package'));
    else showFullModal(<ModalAcceptConsentForm onClickAccept={() => create(entries)} />);
  };

  return (
    <Page
      title={[tessaronCode.toUpperCase(), title].filter(Boolean).join(', ')}
      busy={isCreating}
      toEdge
      footer={<Button title={t('next')} onPress={next} disabled={!further.content} testID="button-next" />}
    >
      <SectionTitle title={t('select_tessaron_services')} place="card" style={styles.heading} />
      {entries.map((entry) => (
        <PackageItem key={entry.id} item={entry} onClickItem={() => press(entry.id)} />
      ))}
      <Loaded page={further} isPart>
        {() => null}
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({ heading: { marginTop: scale(8), marginHorizontal: percentOfWidth(5) } });
