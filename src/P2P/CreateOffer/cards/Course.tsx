import { Card } from '@/components/cards/Card';
import { isEqual } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import { MarketRates } from '../../components/MarketRates';
import { oppositeSide } from '../../rules/offerSides';
import type { ErrorName, WarningName } from '../form/checkValidate';
import type { Draft } from '../form/draft';
import type { Change } from '../form/draftReducer';
import { AmountInput } from './AmountInput';

type Props = Pick<Draft, 'type' | 'course' | 'currency' | 'courses'> & {
  /** What is left of the typed rate once its editing ends. */
  keptCourse: string;
  errorCourse?: ErrorName;
  warningCourse?: WarningName;
  change: Change;
};

const LONGEST_RATE = 19;

export function Course({ type, course, keptCourse, currency, courses, errorCourse, warningCourse, change }: Props) {
  const t = useTranslate();
  // Sending ends the editing too, and by then the field is out of sight.
  const cutNotice = isEqual(course, keptCourse) ? undefined : t('added.rateWillBeCut', { rate: keptCourse });
  const warning = [cutNotice, warningCourse && t(`createOffer.${warningCourse}`)].filter(Boolean).join('\n');

  return (
    <Card isSpaced>
      <AmountInput
        field="course"
        title={t('createOffer.course')}
        value={course}
        unit={currency}
        maxLength={LONGEST_RATE}
        error={errorCourse}
        warning={warning}
        change={change}
      />
      <MarketRates courses={courses} offerType={oppositeSide(type)} fiat={currency} />
    </Card>
  );
}
