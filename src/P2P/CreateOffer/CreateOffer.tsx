import { Card } from '@/components/cards/Card';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import type { Numeric } from '@/core/decimal';

import { Course } from './cards/Course';
import { FirstCard } from './cards/FirstCard';
import { Footer } from './cards/Footer';
import { Offer } from './cards/Offer';
import { TermsTransaction } from './cards/TermsTransaction';
import { keptRate, offerableCoins } from './form/amounts';
import { checkValidate } from './form/checkValidate';
import type { Draft } from './form/draft';
import type { Change } from './form/draftReducer';
import type { CoolDown } from './form/useCoolDown';

type Props = {
  draft: Draft;
  change: Change;
  balance: Numeric;
  coolDown: CoolDown | undefined;
  isChange: boolean;
  isLoading: boolean;
  isSent: boolean;
  isSavingTemplate: boolean;
  isTradingAvailable: boolean;
  /** Given while a list or the least amount could not be loaded. */
  onReload?: () => void;
  createOffer: () => void;
  vCreateTemplate: () => void;
  clearData: () => void;
};

/** Each card gets its own values and no more, so that a key redraws only the cards that it changes. */
export function CreateOffer({ draft, change, balance, coolDown, isChange, isLoading, ...props }: Props) {
  const { type, cryptoCurrency, currency } = draft;
  const { errors, warning, isValid } = checkValidate(draft, balance);
  const keptCourse = keptRate(draft);
  const available = offerableCoins(draft, balance);
  // The 0 that stands until the market's rate has come is no mistake of the user.
  const awaitsRate = !draft.courses && !draft.isRateChosen;
  const canSend = isValid && !coolDown && !props.isSent;

  return (
    <>
      {props.onReload && (
        <Card>
          <ErrorPanel onRetry={props.onReload} isLoading={isLoading} />
        </Card>
      )}
      <FirstCard
        isChange={isChange}
        cryptoCurrency={cryptoCurrency}
        currency={currency}
        country={draft.country}
        paymentMethod={draft.paymentMethod}
        paymentMethods={draft.paymentMethods}
        search={draft.search}
        coolDown={coolDown}
        onReload={props.onReload}
        change={change}
      />
      <Course
        type={type}
        course={draft.course}
        keptCourse={keptCourse}
        currency={currency}
        courses={draft.courses}
        errorCourse={awaitsRate ? undefined : errors.course}
        warningCourse={warning}
        change={change}
      />
      <Offer
        type={type}
        isChange={isChange}
        cryptoCurrency={cryptoCurrency}
        currency={currency}
        isUnlimited={draft.isUnlimited}
        count={draft.count}
        countInCurrency={draft.countInCurrency}
        minLimit={draft.minLimit}
        maxLimit={draft.maxLimit}
        dayLimit={draft.dayLimit}
        minAmount={draft.minAmount}
        balance={balance}
        available={available}
        errorsCount={errors.count}
        errorsMinLimit={errors.minLimit}
        errorsMaxLimit={errors.maxLimit}
        errorsDayLimit={errors.dayLimit}
        change={change}
      />
      <TermsTransaction
        type={type}
        isChange={isChange}
        termsTransaction={draft.termsTransaction}
        reactionTime={draft.reactionTime}
        dealTime={draft.dealTime}
        isNotifyFavorites={draft.isNotifyFavorites}
        isHidden={draft.isHidden}
        isLoading={isLoading}
        clearData={props.clearData}
        change={change}
      />
      <Footer
        isChange={isChange}
        isStopped={draft.original?.isStopped}
        canSend={canSend}
        isLoading={isLoading}
        isLoadingCreateTemplate={props.isSavingTemplate}
        isTradingAvailable={props.isTradingAvailable}
        createOffer={props.createOffer}
        vCreateTemplate={props.vCreateTemplate}
      />
    </>
  );
}
