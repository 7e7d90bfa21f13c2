/*
 * Lists the relationships that the service offers and takes the chosen one, with the kit's code,
 * to CreateProfileScreen. An ordinary choice navigates at once. A choice named in `others` is kept
 * in `other` and opens the sheet, whose text then goes along. `other` also decides whether the
 * sheet opens again on return, so it has to outlive the trip to the next page.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import EmptyState from '../../components/loading/EmptyState';
import Loaded from '../../components/loading/Loaded';
import Page from '../../components/page/Page';
import OwnerItem from '../../components/rows/OwnerItem';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import SectionTitle from '../../components/titles/SectionTitle';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { useOnReturn } from '../../core/navigation/useOnReturn';
import { getRelationship } from '../../core/profiles/endpoints';
import type { Relationship } from '../../core/profiles/records';
import { rowsIn } from '../../core/request/paging';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { useTexts } from '../../foundation/texts/useTexts';
import ModalOtherRelationship from './ModalOtherRelationship';

/** The choice that asks for words of the user's own, as the service names it in each language. */
const others: (string | undefined)[] = ['Khác', 'Others', '其他', '其它'];

/** Whose saliva it is. */
export default function AddOwnerScreen({ route, navigation }: NativeStackScreenProps<RouteParams, 'AddOwnerScreen'>) {
  const { t } = useTexts();
  const { code } = route.params;
  const sheet = useRef<SheetHandle>(null);
  const [other, setOther] = useState<Relationship>();
  // The reply is unwrapped to its rows here, so the list below only has to tell an empty one from
  // a filled one.
  const owners = useLoaded('relationships', async () => rowsIn(bodyOf(await getRelationship())));
  useNoFloatingButtons();
  // Whoever comes back from the next page finds the words again
  useOnReturn(() => other && sheet.current?.open());

  // The short name travels as the next page's title. The user's own words are added only when
  // there are some, so an ordinary choice leaves that key out of the params altogether.
  const open = ({ id, short_name: title }: Relationship, ontherRelationship?: string) =>
    NavigationHelper.navigate('CreateProfileScreen', {
      code,
      title,
      idRelationShip: id,
      ...(ontherRelationship && { ontherRelationship }),
    });

  const choose = (owner: Relationship) => {
    // Compared by the exact name, not by id: a new spelling from the service needs its entry in
    // `others`, else the choice navigates without asking for words.
    const isOther = others.includes(owner.name);
    // An ordinary choice clears what an earlier one left, or coming back would open the sheet for
    // it.
    setOther(isOther ? owner : undefined);
    if (isOther) sheet.current?.open();
    else open(owner);
  };

  return (
    <>
      <Page title={code.toUpperCase()}>
        <SectionTitle title={t('you_create_this')} place="card" />
        <Loaded page={owners}>
          {(choices) =>
            choices.length ? (
              choices.map((owner) => <OwnerItem key={owner.id} item={owner} onClickItem={choose} />)
            ) : (
              <EmptyState text={t('cart_and_shop.nothing_on_sale')} />
            )
          }
        </Loaded>
      </Page>
      <ModalOtherRelationship
        method={sheet}
        onClose={() => navigation.isFocused() && setOther(undefined)}
        onNext={(text) => {
          // Without a kept choice there is no id to send.
          if (!other) return;
          // Navigates before closing: onClose forgets the choice while this screen has the focus,
          // and then the sheet wouldn't open again on return.
          open(other, text);
          sheet.current?.close();
        }}
      />
    </>
  );
}
