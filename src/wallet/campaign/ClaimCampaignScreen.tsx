import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Loaded from '../../components/loading/Loaded';
import TryAgain from '../../components/loading/TryAgain';
import Page from '../../components/page/Page';
import ImageView from '../../components/pictures/ImageView';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { Fading, Media, TextBlock } from '../../components/skeletons/blocks';
import type { RouteParams } from '../../core/navigation/routes';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Dimens } from '../../foundation/theme/Dimens';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { campaignEnd } from './campaignRules';
import { useCampaign } from './useCampaign';

const { CLICK_CLAIM_AIRDROP_DORU, CLICK_BACK_TO_WALLET } = AnalyticTracking.VelunorDAO;

/** A campaign that gives DORU away. */
export default function ClaimCampaignScreen({
  route: { params },
}: NativeStackScreenProps<RouteParams, 'ClaimCampaignDetail'>) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { campaign, eligibility, isEligible, isClaiming, press, eventParams } = useCampaign(params);
  const { content } = campaign;
  const end = content && campaignEnd(content, isEligible);

  const foot =
    end &&
    ('button' in end ? (
      <Button
        title={t(end.button)}
        loading={isClaiming}
        preCheckInternet={!content.is_claimed}
        onPress={press}
        eventName={content.is_claimed ? CLICK_BACK_TO_WALLET : CLICK_CLAIM_AIRDROP_DORU}
        eventParams={eventParams}
        testID="claim"
      />
    ) : (
      <Text style={[Fonts.text14, Fonts.textDavyGrey, Fonts.textCenter, styles.notice]}>{t(end.notice)}</Text>
    ));
  // Keeps its place while nobody knows who may take part
  const footer =
    content && content.on_going !== false ? (
      <Loaded page={eligibility} isPart loading={<View style={styles.waiting} />}>
        {() => foot}
      </Loaded>
    ) : (
      foot
    );
  const holder = (
    <Fading>
      <Media style={styles.banner} />
      <TextBlock width="90%" line={scale(24)} lines={5} style={[Common.viewContent, styles.text]} />
    </Fading>
  );

  return (
    <Page toEdge footer={footer}>
      <Loaded page={campaign} loading={holder}>
        {({ banner_photo, content: words }) => (
          <>
            <ImageView source={{ uri: banner_photo }} width={Dimens.screenWidth} />
            {words ? (
              <HtmlParagraph
                htmlContent={words}
                FontStyle={Fonts.text16}
                tagsStyles={headings}
                containerStyle={[Common.viewContent, styles.text]}
              />
            ) : (
              <TryAgain isPart onPress={campaign.reload} />
            )}
          </>
        )}
      </Loaded>
    </Page>
  );
}

const headings = { h3: { ...GlobalStyles.text20Semi, marginTop: scale(20), marginBottom: scale(8) } };

const styles = StyleSheet.create({
  banner: { height: Dimens.screenWidth * 0.6 },
  text: { marginTop: scale(16) },
  waiting: { height: scale(50) },
  notice: { minHeight: scale(50), lineHeight: scale(21) },
});
