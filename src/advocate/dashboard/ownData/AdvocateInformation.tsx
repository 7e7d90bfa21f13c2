/*
 * Lists the advocate's own data as rows and lets some of them be changed. A press either goes to
 * the screen for choosing a branch or opens the one sheet shared by all editable rows, filled from
 * the row kept in `edited`. The sheet's text goes through `submit` to `useOwnRecord`, which saves
 * it, and the sheet is closed by a callback handed along. The rows are built anew from the profile
 * at each render.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Page from '../../../components/page/Page';
import Sheet from '../../../components/sheet/Sheet';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import type { Affiliator } from '../../../core/account/records';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import EditSheet from './EditSheet';
import { useOwnRecord } from './useOwnRecord';

/**
 * Each is both the field read from the advocate's record and the one sent when saving, so the
 * names have to match on both sides.
 */
type Editable = 'employee_title' | 'employee_code' | 'id_number' | 'tax_number';

interface Row {
  /** Under which a new value is sent. */
  id: string;
  label: string;
  value?: string | null;
  /**
   * Decides how the row is saved: 'name' through `saveName`, any other through `save`. Without it
   * the row opens no sheet.
   */
  edits?: 'name' | Editable;
  opensBranch?: boolean;
}

/**
 * Organisation "Bank" with branch "Alpha" gives "Bank > Alpha"; without an organisation's name
 * only the branch's is left, if there is one.
 */
const branchOf = ({ organization, branch }: Affiliator) =>
  organization?.name ? `${organization.name} > ${branch?.name ?? ''}` : branch?.name;

/** Who the advocate is, and where in the organisation. */
export default function AdvocateInformation() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const sheet = useRef<SheetHandle>(null);
  // Not cleared on closing, so title and field are still there while the sheet goes away.
  const [edited, setEdited] = useState<Row>();
  // The id of the row opened last. It is a ref because a callback from an earlier render must see
  // the present value, while `edited` in there stays as it was.
  const open = useRef<string>(undefined);
  const { profile, isSaving, save, saveName } = useOwnRecord();
  // Without a record all its fields read as undefined, and the rows are still listed.
  const own = profile.affiliator ?? {};

  const editable = (id: Editable, label: string): Row => ({ id, label, value: own[id], edits: id });
  const rows: Row[] = [
    { id: 'name', label: t('full_name'), value: profile.name, edits: 'name' },
    { id: 'phone', label: t('phone_number'), value: profile.phone },
    // The same in every language
    { id: 'email', label: 'Email', value: profile.email },
    { id: 'code', label: t('referral_code'), value: own.code?.code },
    { id: 'branch', label: t('affiliate.branch'), value: branchOf(own), opensBranch: true },
    editable('employee_title', t('affiliate.title_advocate')),
    editable('employee_code', t('affiliate.employee_code')),
    editable('id_number', t('affiliate.national_id_passport')),
    editable('tax_number', t('affiliate.tax_number')),
  ];

  // The branch has a screen of its own, so it returns before touching the sheet. For other rows
  // the contents and `open` are set before the sheet opens.
  const press = (row: Row) => {
    if (row.opensBranch) return NavigationHelper.navigate('AdvocateEditBranchScreen');
    setEdited(row);
    open.current = row.id;
    sheet.current?.open();
  };
  // If the tax number is still being saved when the employee code is opened, `edited` in this
  // callback is the former and `open.current` the latter: the ids differ, and the sheet stays
  // open.
  const submit = (text: string) => {
    // Another row may have been opened while this one was saved
    const close = () => edited?.id === open.current && sheet.current?.close();
    // The key is worked out from the row, so a tax number is sent as `{ tax_number: text }`.
    if (edited?.edits === 'name') saveName(text, close);
    else if (edited?.edits) save({ [edited.edits]: text }, close);
  };

  // The `key` on `EditSheet` gives each row its own instance, so text typed for one doesn't turn
  // up under another. Only the name is marked as required.
  return (
    <Page title={t('affiliate.advocate_info')}>
      {rows.map((row, index) => {
        // Phone, e-mail and referral code have neither, so they are shown but can't be pressed.
        const canPress = Boolean(row.edits || row.opensBranch);
        return (
          <Touchable
            key={row.id}
            style={[styles.row, index > 0 && styles.line]}
            onPress={canPress ? () => press(row) : undefined}
            disabled={!canPress}
            testID={`information-${row.id}`}
          >
            <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>{row.label}</Text>
            <Text style={[Fonts.text16, styles.value]}>{row.value}</Text>
            <View style={styles.icon}>
              {row.edits && <Image source={Images.IC_RIGHT_CHEVRON} style={styles.arrow} resizeMode="contain" alt="" />}
              {row.opensBranch && (
                <Image
                  source={Images.IC_EDIT}
                  tintColor={themeColors.janitor}
                  style={styles.pen}
                  resizeMode="contain"
                  alt=""
                />
              )}
            </View>
          </Touchable>
        );
      })}
      <Sheet ref={sheet} title={edited?.label ?? ''} contentStyle={styles.sheet} testID="edit-information">
        {edited && (
          <EditSheet
            key={edited.id}
            label={edited.label}
            value={edited.value ?? ''}
            isRequired={edited.edits === 'name'}
            isSaving={isSaving}
            onSave={submit}
          />
        )}
      </Sheet>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52), paddingVertical: scale(8) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  label: { maxWidth: '45%' },
  value: { flex: 1, marginLeft: scale(12), textAlign: 'right' },
  icon: { width: scale(32), alignItems: 'flex-end' },
  arrow: { width: scale(12), height: scale(12) },
  pen: { width: scale(18), height: scale(18) },
  sheet: { paddingHorizontal: percentOfWidth(5), paddingBottom: Dimens.tabBarPaddingBottom + scale(16) },
});
