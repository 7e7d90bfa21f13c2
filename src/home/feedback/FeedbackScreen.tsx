import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RouteParams } from '../../core/navigation/routes';
import FeedbackForm from './FeedbackForm';
import PreConsultationSurvey from './PreConsultationSurvey';

/** The two forms around a consultation. */
export default function FeedbackScreen({ route }: NativeStackScreenProps<RouteParams, 'FeedbackScreen'>) {
  const { params } = route;
  return params.isPreConsultation ? <PreConsultationSurvey {...params} /> : <FeedbackForm {...params} />;
}
