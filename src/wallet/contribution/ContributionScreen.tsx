import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import FormScroll from '../../components/inputs/FormScroll';
import Page from '../../components/page/Page';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { RouteParams } from '../../core/navigation/routes';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import ModalContributionMethod from '../contributionPayment/ModalContributionMethod';
import ContributionAmountView from './ContributionAmountView';
import ContributionDetailView from './ContributionDetailView';
import ModalChooseMonetaryUnit from './ModalChooseMonetaryUnit';
import { SCREEN, useContribution } from './useContribution';

/** Joins a project by contributing an amount. */
export default function ContributionScreen({
  route: { params },
}: NativeStackScreenProps<RouteParams, 'JoinDaoScreen'>) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { role, daoDetail: project, from } = params;
  const contribution = useContribution(params);
  const { step, setStep, amount, currency } = contribution;
  const currencies = useRef<SheetHandle>(null);
  const methods = useRef<SheetHandle>(null);
  return (
    <Page
      title={t('velunor_dao.join_dao_as_individual')}
      bar={{
        titleTextView: styles.bar,
        eventParams: getEvenTrackingParamsDao({ from: SCREEN, to: from, project_id: project.id }),
      }}
      busy={contribution.isBusy}
      busyText={t('payment_pending')}
      ground={Colors.azure}
      hasList
    >
      <FormScroll
        footer={
          <Button
            title={t(step === 1 ? 'velunor_dao.continue' : 'velunor_dao.choose_contribution_method')}
            disabled={!contribution.canGoOn}
            onPress={() => (step === 1 ? setStep(2) : methods.current?.open())}
            testID="go-on"
          />
        }
        style={styles.page}
        contentContainerStyle={[Common.viewContent, styles.content]}
      >
        <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{t('velunor_dao.youre_joining')}</Text>
        <Text role="heading" aria-level={2} style={[Fonts.text20Semi, styles.title]}>
          {project.title}
        </Text>
        <ContributionAmountView
          step={step}
          setStep={setStep}
          amount={contribution.typed}
          setAmount={contribution.setAmount}
          currency={currency}
          role={role}
          amountUSD={contribution.dollars}
          amountLeft={contribution.left}
          broken={contribution.broken}
          project_id={project.id}
          showModalChooseMonetaryUnit={() => currencies.current?.open()}
        />
        <ContributionDetailView step={step} form={contribution.form} amount={amount} project_id={project.id} />
      </FormScroll>
      <ModalChooseMonetaryUnit
        ref={currencies}
        currency={currency}
        setCurrency={(next) => {
          currencies.current?.close();
          contribution.setCurrency(next);
        }}
      />
      <ModalContributionMethod
        // Each currency has ways to pay of its own: none is chosen yet
        key={currency.code}
        ref={methods}
        currency={currency}
        project_id={project.id}
        amount={amount}
        onContribute={(method) => {
          methods.current?.close();
          contribution.contribute(method);
        }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: { left: percentOfWidth(14), width: percentOfWidth(72) },
  page: { flex: 1 },
  content: { paddingTop: scale(16), paddingBottom: scale(28) },
  title: { marginTop: scale(2), marginBottom: scale(16) },
});
