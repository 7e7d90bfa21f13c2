import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import LoadingComponent from '../../components/loading/LoadingComponent';
import TryAgain from '../../components/loading/TryAgain';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import OwnerItem from '../../components/rows/OwnerItem';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import SectionTitle from '../../components/titles/SectionTitle';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { getRelationship } from '../../core/profiles/endpoints';
import type { Relationship } from '../../core/profiles/records';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { useReloadOnReturn } from '../../core/request/useReloadOnReturn';
import { arrayFormat } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import ModalOtherRelationship from './ModalOtherRelationship';

/** The choice that asks for words of the user's own, as the service names it in each language. */
const others: (string | undefined)[] = ['Khác', 'Others', '其他', '其它'];

/** Whose saliva it is. */
export default function AddOwnerScreen({ route, navigation }: NativeStackScreenProps<RouteParams, 'AddOwnerScreen'>) {
  const { t, language } = useTexts();
  const { code, onCallBack } = route.params;
  const sheet = useRef<SheetHandle>(null);
  const [other, setOther] = useState<Relationship>();
  const owners = useLoaded(['relationships', language], async () => bodyOf(await getRelationship()));
  useNoFloatingButtons();
  // Whoever comes back from the next page finds the words again
  useReloadOnReturn(() => other && sheet.current?.open());

  const open = ({ id, short_name: title }: Relationship, ontherRelationship?: string) =>
    NavigationHelper.navigate('CreateProfileScreen', {
      code,
      title,
      idRelationShip: id,
      ...(ontherRelationship && { ontherRelationship }),
    });

  const choose = (owner: Relationship) => {
    const isOther = others.includes(owner.name);
    setOther(isOther ? owner : undefined);
    if (isOther) sheet.current?.open();
    else open(owner);
  };

  return (
    <Wrapper paddingHeader>
      <NavBar
        title={code.toUpperCase()}
        customBackAction={() => {
          onCallBack?.();
          navigation.goBack();
        }}
      />
      {owners.hasFailed ? (
        <TryAgain onPress={owners.reload} />
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          <SectionTitle title={t('you_create_this')} place="card" style={styles.title} />
          {arrayFormat(owners.content?.results).map((owner) => (
            <OwnerItem key={owner.id} item={owner} onClickItem={choose} />
          ))}
        </ScrollView>
      )}
      <ModalOtherRelationship
        method={sheet}
        onClose={() => navigation.isFocused() && setOther(undefined)}
        onNext={(text) => {
          if (!other) return;
          open(other, text);
          sheet.current?.close();
        }}
      />
      {owners.isLoading && <LoadingComponent />}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(28) },
  title: { marginTop: scale(8) },
});
