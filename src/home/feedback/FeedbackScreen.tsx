import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RouteParams } from '../../core/navigation/routes';
import FeedbackForm from './FeedbackForm';
import PreConsultationSurvey from './PreConsultationSurvey';

/** The two forms around a consultation. */
export default function FeedbackScreen({ route }: NativeStackScreenProps<RouteParams, 'FeedbackScreen'>) {
  const { params } = route;
  const Form = params.isPreConsultation ? PreConsultationSurvey : FeedbackForm;
  // A tapped message may ask for another form while one is open: its answers must not mix with those of the first
  return <Form key={`${params.customer_id}/${params.appointment_id}`} {...params} />;
}
