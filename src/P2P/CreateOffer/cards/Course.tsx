import { Card } from '@/components/Card';
import { useTranslate } from '@/core/localeService';

import { MarketRates } from '../../components/MarketRates';
import type { ErrorName, WarningName } from '../form/checkValidate';
import { type Draft, oppositeSide } from '../form/draft';
import type { Tell } from '../form/draftReducer';
import { AmountInput } from './AmountInput';

type Props = Pick<Draft, 'type' | 'course' | 'currency' | 'courses'> & {
  errorCourse?: ErrorName;
  warningCourse?: WarningName;
  tell: Tell;
};

const LONGEST_RATE = 19;

export function Course({ type, course, currency, courses, errorCourse, warningCourse, tell }: Props) {
  const t = useTranslate();

  return (
    <Card isSpaced>
      <AmountInput
        field="course"
        title={t('createOffer.course')}
        value={course}
        unit={currency}
        maxLength={LONGEST_RATE}
        error={errorCourse}
        warning={warningCourse}
        tell={tell}
      />
      <MarketRates courses={courses} offerType={oppositeSide(type)} fiat={currency} />
    </Card>
  );
}
