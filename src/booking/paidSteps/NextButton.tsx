import Button, { type ButtonProps } from '../../components/elements/Button';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';

/** Ends a step. It shows that the next one is loading. */
export default function NextButton(props: Omit<ButtonProps, 'title'>) {
  const { t } = useTexts();
  return (
    <Button {...props} title={t('next_profile')} style={{ minHeight: scale(44), marginTop: scale(16) }} testID="next" />
  );
}
