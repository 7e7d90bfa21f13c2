import { useState } from 'react';
import { surveyEnded } from '../../core/content/confirmed';
import type { Survey } from '../../core/content/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import HomeButton from '../questions/HomeButton';
import MessagePage, { MessageLink } from '../questions/MessagePage';

interface Props {
  surveyData: Survey | undefined;
  /** Opens the list of questions. */
  showModalQuestion: () => void;
}

/** Thanks for a survey without open questions, and lets its answers be changed. */
export default function ModalFinishSurvey({ surveyData, showModalQuestion }: Props) {
  const { t } = useTexts();
  // On the way home the survey is gone before the page is
  const [name] = useState(surveyData?.name ?? '');

  const onPressBackHomePage = () => {
    surveyEnded(surveyData?.id);
    NavigationHelper.navigate('TabHome');
  };

  return (
    <MessagePage
      picture={Images.BANNER_SURVEY_SUCCESS}
      title={t('survey.thank_you_for_completing', { name })}
      bar={<HomeButton onPress={onPressBackHomePage} />}
      goHome={onPressBackHomePage}
      links={<MessageLink label={t('survey.edit_answers')} onPress={showModalQuestion} testID="edit-answers" />}
      testID="survey-finished"
    />
  );
}
