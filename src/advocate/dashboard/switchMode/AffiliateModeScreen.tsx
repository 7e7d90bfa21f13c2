import { type ReactNode, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import OnOffSwitch from '../../../components/choices/OnOffSwitch';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Page from '../../../components/page/Page';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import SectionTitle from '../../../components/titles/SectionTitle';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import GiftCode from './GiftCode';
import ModalSelectOrganization from './ModalSelectOrganization';
import Roles from './Roles';
import { useModeSwitch } from './useModeSwitch';

interface SwitchRowProps {
  title: string;
  isOn: boolean;
  onPress: () => void;
  testID: string;
}

function SwitchRow({ title, isOn, onPress, testID }: SwitchRowProps) {
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.switchRow} onPress={onPress} role="switch" aria-checked={isOn} testID={testID}>
      <Text style={[Fonts.text16Semi, styles.fill]}>{title}</Text>
      <OnOffSwitch isOn={isOn} />
    </Touchable>
  );
}

interface LinkRowProps {
  title: string;
  onPress: () => void;
  eventName?: string;
  hasLine?: boolean;
}

function LinkRow({ title, hasLine, ...press }: LinkRowProps) {
  const { Fonts } = useTheme();
  return (
    <Touchable style={[styles.linkRow, hasLine && styles.line]} {...press}>
      <Text style={[Fonts.text16, styles.fill]}>{title}</Text>
      <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" alt="" />
    </Touchable>
  );
}

const Block = ({ children }: { children: ReactNode }) => <View style={styles.block}>{children}</View>;

/** Turns the client into the one of a customer, an advocate or a supporter. */
export default function AffiliateModeScreen() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const picker = useRef<SheetHandle>(null);
  const mode = useModeSwitch();
  const { affiliator, organizations, organization } = mode;
  const branch = affiliator?.branch;
  const showsBranch = affiliator?.organization?.allow_member_access_branch && branch?.name && branch.is_active;

  return (
    <Page toEdge title={t('affiliate.advocate_title')}>
      <View style={[styles.block, styles.switches]}>
        {affiliator && (
          <SwitchRow
            title={t('affiliate.advocate_mode')}
            isOn={mode.isAdvocateOn}
            onPress={mode.toggleAdvocate}
            testID="switch-advocate"
          />
        )}
        {organizations.length > 0 && (
          <View style={affiliator && styles.line}>
            <SwitchRow
              title={t('affiliate.gene_support')}
              isOn={mode.isSupportOn}
              onPress={mode.toggleSupport}
              testID="switch-support"
            />
            {mode.choosesOrganization && (
              <Touchable style={styles.picker} onPress={() => picker.current?.open()} testID="supported-organization">
                <Text style={[Fonts.text16, styles.fill]}>{organization?.name}</Text>
                <Image source={Images.IC_DOWN_CHEVRON} style={styles.chevron} resizeMode="contain" alt="" />
              </Touchable>
            )}
          </View>
        )}
      </View>
      {affiliator && (
        <Block>
          <GiftCode code={affiliator.mask_code || affiliator.code?.code || ''} />
        </Block>
      )}
      <Block>
        <SectionTitle title={t('affiliate.advocate_info')} style={styles.title} />
        {affiliator && (
          <>
            <LinkRow
              title={t('affiliate.account_information')}
              onPress={() => NavigationHelper.navigate('AdvocateInformation')}
            />
            <LinkRow
              hasLine
              title={t('bank_account_info')}
              onPress={() => NavigationHelper.navigate('BankAccountInfo')}
              eventName={AnalyticTracking.advocate.CLICK_VIEW_ADVOCATE_BANK_INFO}
            />
          </>
        )}
        <Roles />
        {showsBranch && (
          <View style={styles.branch}>
            <Text style={Fonts.text16Semi}>{t('bank_address')}</Text>
            <Text style={[Fonts.text16, Fonts.textDavyGrey]}>{branch.name}</Text>
          </View>
        )}
      </Block>
      <ModalSelectOrganization
        refOrg={picker}
        support_organizations={organizations}
        organization={organization}
        onSelect={mode.chooseOrganization}
        hideModalSelect={() => picker.current?.close()}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  block: {
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: scale(16),
    borderTopWidth: scale(10),
    borderTopColor: Colors.azure,
  },
  switches: { borderTopWidth: 0, paddingBottom: 0 },
  switchRow: { flexDirection: 'row', alignItems: 'center', minHeight: scale(64) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  picker: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(51),
    marginBottom: scale(16),
    paddingHorizontal: scale(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
    backgroundColor: Colors.whiteSmoke,
  },
  title: { marginBottom: scale(4) },
  linkRow: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52) },
  chevron: { width: scale(12), height: scale(12), tintColor: themeColors.gray44 },
  branch: { marginTop: scale(20) },
});
