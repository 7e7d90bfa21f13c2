import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import BottomBar from '../../components/elements/BottomBar';
import Button from '../../components/elements/Button';
import LoadingModal from '../../components/loading/LoadingModal';
import LoadingPicture from '../../components/loading/LoadingPicture';
import TryAgain from '../../components/loading/TryAgain';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import PackageItem from '../../components/rows/PackageItem';
import SectionTitle from '../../components/titles/SectionTitle';
import type { RouteParams } from '../../core/navigation/routes';
import { showAlert, showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import ModalAcceptConsentForm from './ModalAcceptConsentForm';
import { useCreation } from './useCreation';
import { usePackages } from './usePackages';

/** What the new person’s saliva is tested for. */
export default function PackageScreen({ route }: NativeStackScreenProps<RouteParams, 'PackageScreen'>) {
  const { t } = useTexts();
  const { tessaronCode, title, data, links } = route.params;
  const packages = usePackages(data, links);
  const { isCreating, create } = useCreation(route.params);

  const next = () => {
    if (!packages.entries.some(({ isSelected }) => isSelected)) showAlert('', t('please_select_package'));
    else showFullModal(<ModalAcceptConsentForm onClickAccept={() => create(packages.entries)} />);
  };

  return (
    <Wrapper paddingHeader>
      <NavBar title={[tessaronCode.toUpperCase(), title].filter(Boolean).join(', ')} titleTextView={styles.title} />
      <ScrollView contentContainerStyle={styles.page}>
        <SectionTitle title={t('select_tessaron_services')} place="card" style={styles.heading} />
        {packages.entries.map((entry) => (
          <PackageItem key={entry.id} item={entry} onClickItem={() => packages.press(entry.id)} />
        ))}
        {packages.hasFailed ? (
          <TryAgain onPress={packages.retry} isPart />
        ) : (
          !packages.isComplete && (
            <View style={styles.loading}>
              <LoadingPicture size={scale(60)} />
            </View>
          )
        )}
      </ScrollView>
      <BottomBar>
        <Button title={t('next')} onPress={next} disabled={!packages.isComplete} testID="button-next" />
      </BottomBar>
      <LoadingModal showModal={isCreating} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  title: { left: Dimens.icons.medium + 10, width: percentOfWidth(85), justifyContent: 'flex-start' },
  page: { paddingBottom: scale(28) },
  heading: { marginTop: scale(8), marginHorizontal: percentOfWidth(5) },
  loading: { alignItems: 'center' },
});
