import { type Ref, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import RadioButton from '../../components/choices/RadioButton';
import TickBox from '../../components/choices/TickBox';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import type { MyReferralCode, ReferralRewardOption } from '../../core/payments/records';
import { friendsRate } from '../../core/payments/usableReward';
import { ReferralRewardType } from '../../foundation/constants/commerce';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { rewardWords } from './rewardTexts';

interface Props {
  sheet: Ref<SheetHandle>;
  /** One invitation is shared with it; otherwise it is set for all that follow. */
  isSharing: boolean;
  code?: MyReferralCode;
  options: readonly ReferralRewardOption[];
  close: () => void;
  setDefault: (option: ReferralRewardOption) => Promise<void>;
  share: (option: ReferralRewardOption) => Promise<void>;
}

const drawings = (): Record<number, ImageSourcePropType> => ({
  [ReferralRewardType.RECEIVE]: Images.IC_RECEIVE_10,
  [ReferralRewardType.GIVE]: Images.IC_GIVE_MY_PARENT,
  [ReferralRewardType.DONATE]: Images.IC_DONATE_TO_CHARITY,
});

/** The browser's own sheet opens when this one has gone. */
const PAUSE = 100;

/** What the user does with the reward: keeps it, gives it away or donates it. */
export default function RewardSheet({ sheet, isSharing, code, options, close, setDefault, share }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [picked, setPicked] = useState<ReferralRewardOption>();
  const [isDefault, setIsDefault] = useState(false);
  const chosen = picked ?? options.find(({ id }) => id === code?.reward_type?.id);

  const finish = async () => {
    if (!chosen) return;
    close();
    if (!isSharing || isDefault) await setDefault(chosen);
    if (isSharing) setTimeout(() => void share(chosen), PAUSE);
  };

  return (
    <Sheet
      ref={sheet}
      title={t(isSharing ? 'new_referral.select_reward_for_this' : 'new_referral.referral_reward_settings')}
      header={
        isSharing && (
          <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.note]}>
            {t('new_referral.only_affects_link_sharing')}
          </Text>
        )
      }
      onClose={() => {
        setPicked(undefined);
        setIsDefault(false);
      }}
      contentStyle={styles.content}
      footer={
        <Button
          title={t(isSharing ? 'new_referral.share_referral_link' : 'save')}
          disabled={!chosen}
          onPress={() => void finish()}
          testID="confirm-reward"
        />
      }
      testID="reward-sheet"
    >
      <View role="radiogroup">
        {rewardWords.map(({ type, title, descriptions }) => {
          const option = options.find((each) => each.type === type);
          const isChosen = option !== undefined && option.id === chosen?.id;
          const values = { reward_rate: friendsRate(code?.reward_rate, type) };
          return (
            <Touchable
              key={type}
              style={[styles.option, isChosen && styles.chosen]}
              disable={!option}
              onPress={() => setPicked(option)}
              role="radio"
              aria-checked={isChosen}
              testID={`reward-${type}`}
            >
              <RadioButton isSelect={isChosen} />
              <View style={styles.words}>
                <Text style={Fonts.text16Semi}>{t(title, values)}</Text>
                {descriptions.map((key) => (
                  <HtmlParagraph
                    key={key}
                    htmlContent={t(key, values)}
                    FontStyle={[Fonts.text14, Fonts.textDavyGrey]}
                  />
                ))}
              </View>
              <Image source={drawings()[type]} resizeMode="contain" style={styles.drawing} alt="" />
            </Touchable>
          );
        })}
      </View>
      {isSharing && (
        <Touchable
          style={styles.tick}
          onPress={() => setIsDefault(!isDefault)}
          role="checkbox"
          aria-checked={isDefault}
          testID="set-default"
        >
          <TickBox isTicked={isDefault} />
          <Text style={Fonts.text16}>{t('new_referral.set_my_selection_as_default')}</Text>
        </Touchable>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  note: { marginHorizontal: 20, marginTop: -scale(8), marginBottom: scale(12) },
  content: { paddingHorizontal: 20, paddingBottom: scale(12) },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(72),
    marginBottom: scale(12),
    padding: scale(12),
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: scale(8),
  },
  chosen: { borderColor: Colors.lightBlue, backgroundColor: Colors.brilliantWhite },
  words: { flex: 1 },
  drawing: { width: scale(44), height: scale(44), marginLeft: scale(12) },
  tick: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: scale(52) },
});
