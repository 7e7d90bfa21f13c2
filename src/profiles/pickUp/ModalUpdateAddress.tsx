/*
 * Lets somebody choose province, district and ward one after the other and type a street. It edits
 * a copy of the address: the caller hears of it through onConfirm, and cancelling drops it. A
 * field opens the one shared sheet for its level; a choice goes through withDivision, which
 * empties the levels below another choice, and closing the sheet brings the dialog back. The ids
 * chosen so far go to useDivisions, whose lists are read by the level's place.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import OptionModal from '../../components/choices/OptionModal';
import Dialog from '../../components/dialog/Dialog';
import Labelled from '../../components/inputs/Labelled';
import PickerField from '../../components/inputs/PickerField';
import TextBox from '../../components/inputs/TextBox';
import LoadingPicture from '../../components/loading/LoadingPicture';
import TryAgain from '../../components/loading/TryAgain';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { getListCity, getListDistrict } from '../../core/account/endpoints';
import { useDivisions } from '../../core/account/useDivisions';
import type { TextKey } from '../../foundation/texts/keys';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { type Division, type DivisionLevel, withDivision } from './pickUpRules';

interface Props {
  division: Division;
  customerAddress: string;
  onConfirm: (division: Division, street: string) => void;
  cancelChangeAddress: () => void;
  /** A press beside the card. */
  onClose: () => void;
}

/**
 * From the top down; above names the level that must be chosen first. The order has to match the
 * lists of useDivisions, since both are read with the same index.
 */
const levels: { level: DivisionLevel; above?: DivisionLevel; label: TextKey; missing: TextKey }[] = [
  { level: 'province', label: 'province_city', missing: 'please_select_province' },
  { level: 'district', above: 'province', label: 'district', missing: 'please_select_district' },
  { level: 'ward', above: 'district', label: 'ward', missing: 'please_select_ward' },
];

/** Where the samples are picked up. */
export default function ModalUpdateAddress(props: Props) {
  const { customerAddress, onConfirm, cancelChangeAddress, onClose } = props;
  const { t } = useTexts();
  const sheet = useRef<SheetHandle>(null);
  // The props count just at mounting; later changes to them don't reach the copies. PickUpDialogs
  // mounts this component anew for the address view, so it starts from the address held there.
  const [division, setDivision] = useState(props.division);
  const [street, setStreet] = useState(customerAddress);
  const [level, setLevel] = useState(0);
  // The dialog is hidden while the sheet is open, so the two don't lie over each other.
  const [isChoosing, setChoosing] = useState(false);
  const lists = useDivisions(getListCity, getListDistrict, [division.province.id, division.district.id]);

  const open = (place: number) => {
    setLevel(place);
    setChoosing(true);
    sheet.current?.open();
  };
  const shown = levels[level]?.level ?? 'province';
  const found = lists[level];
  // An entry without an id is left out: an undefined id means that nothing is chosen yet.
  const options = (found?.list ?? []).flatMap(({ id, name }) => (id === undefined ? [] : { id, name }));

  return (
    <>
      <Dialog
        isOpen={!isChoosing}
        title={t('homepage.update_address')}
        onClose={onClose}
        buttons={[
          { title: t('cancel'), kind: 'outline', onPress: cancelChangeAddress },
          {
            title: t('homepage.confirm'),
            disabled: !division.ward.id || !street.trim(),
            // The ward stands in for the levels above it, as a change there empties it. The street
            // is trimmed, so blanks alone don't pass and none are handed on at its ends.
            onPress: () => onConfirm(division, street.trim()),
            testID: 'confirm-address',
          },
        ]}
      >
        {levels.map(({ level: name, above, label, missing }, place) => {
          // With nothing chosen, the province alone can be opened and asks to be selected; the
          // district follows once the province has an id, then the ward.
          const isOpenable = !above || division[above].id !== undefined;
          return (
            <Labelled key={name} label={t(label)} isRequired style={styles.row}>
              <PickerField
                label={t(label)}
                value={division[name].name}
                placeholder={t('select')}
                message={isOpenable && division[name].id === undefined ? t(missing) : undefined}
                disabled={!isOpenable}
                onPress={() => open(place)}
                testID={`choose-${name}`}
              />
            </Labelled>
          );
        })}
        <Labelled label={t('homepage.address_receive')} isRequired style={styles.row}>
          <TextBox
            value={street}
            onChangeText={setStreet}
            placeholder={t('homepage.address_receive')}
            accessibilityLabel={t('homepage.address_receive')}
            testID="input-street"
          />
        </Labelled>
      </Dialog>
      <OptionModal
        refOption={sheet}
        title={t(levels[level]?.label ?? 'province_city')}
        hasSearch
        listOption={options}
        optionSelect={division[shown]}
        onSelectOption={({ id, name }) => {
          // Choosing the same province again keeps the district and the ward; another one empties
          // them.
          setDivision(withDivision(division, shown, { id, name: name ?? undefined }));
          sheet.current?.close();
        }}
        EmptyComponent={
          found?.hasFailed
            ? () => <TryAgain onPress={found.reload} isPart />
            : found?.isLoading
              ? () => <LoadingPicture size={scale(60)} />
              : undefined
        }
        onClose={() => setChoosing(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ row: { marginVertical: 0 } });
