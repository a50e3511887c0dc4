/*
 * Puts a button in front of each guard dialog so that it can be opened by hand. Every sample keeps
 * its own open state: a button sets it, the dialog reads it through a prop, and the dialog's
 * callback clears it. The samples share no state, so opening one leaves the others as they were.
 */
import { useState } from 'react';

import { CodeWordModal } from '@/CodeWord';
import { Button } from '@/components/buttons/Button';
import { pop } from '@/core/navigationService';
import { ModalPaySubContainer, type PaySubGate, ZizBurningModal, ZorBurningModal } from '@/GuardDialogs';
import type { SubscriptionKind } from '@/store/settings/records';

import { Sample } from '../Sample';

/**
 * Both payment samples draw their buttons from this list. The gate sample adds 'noExchange' to it,
 * which makes seven buttons there against six in the direct one.
 */
const kinds: SubscriptionKind[] = [
  'seller_ziz_btc',
  'seller_ziz_usdt',
  'seller_ziz_p2p',
  'trader_ziz_btc',
  'trader_ziz_usdt',
  'trader_ziz_p2p',
];

function CodeWordSample() {
  // One value tells both whether the dialog is open and who opened it, so the two can't disagree.
  // Undefined means closed; 'editor' also hands the dialog pop as its goBack, while 'form' hands
  // it none. Closing resets the value, and goBack goes with it.
  const [opener, setOpener] = useState<'form' | 'editor'>();

  return (
    <Sample title="Code word">
      <Button title="Code word for a form" onPress={() => setOpener('form')} />
      <Button title="Code word for an editor" onPress={() => setOpener('editor')} />
      <CodeWordModal
        codeWordModal={opener !== undefined}
        setCodeWordModal={() => setOpener(undefined)}
        goBack={opener === 'editor' ? pop : undefined}
      />
    </Sample>
  );
}

/**
 * The names serve as React keys as well as button titles, so they must not repeat within one
 * sample.
 */
function SubscriptionSample({ mode, names }: { mode: 'gate' | 'direct'; names: PaySubGate[] }) {
  // The chosen name is itself the open flag: a button sets it, and undefined closes the dialog.
  const [name, setName] = useState<PaySubGate>();

  return (
    <Sample title={`Payment, ${mode}`}>
      {names.map((each) => (
        <Button key={each} title={`${mode} ${each}`} onPress={() => setName(each)} />
      ))}
      <ModalPaySubContainer mode={mode} name={name} onClose={() => setName(undefined)} />
    </Sample>
  );
}

function ZorLimitSample() {
  // A boolean is enough because this sample has a single gate. The dialog opens by name, though,
  // so the flag is turned into 'infoBuy' or undefined on its way in.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <Sample title="Limit of ZOR sales">
      <Button title="Buy for 0.0005 BTC" onPress={() => setIsOpen(true)} />
      <ModalPaySubContainer
        name={isOpen ? 'infoBuy' : undefined}
        countBTC="0.0005"
        countZOR="0.05"
        onClose={() => setIsOpen(false)}
      />
    </Sample>
  );
}

function BurningSample() {
  // The setters go straight to the dialogs, which can therefore set the flag either way and not
  // just close.
  const [isZizOpen, setIsZizOpen] = useState(false);
  const [isZorOpen, setIsZorOpen] = useState(false);

  return (
    <Sample title="Storage addresses">
      <Button title="ZIZ storage address" onPress={() => setIsZizOpen(true)} />
      <Button title="ZOR storage address" onPress={() => setIsZorOpen(true)} />
      <ZizBurningModal isVisible={isZizOpen} setIsVisibleModal={setIsZizOpen} />
      <ZorBurningModal isVisible={isZorOpen} setIsVisibleModal={setIsZorOpen} />
    </Sample>
  );
}

/** The dialogs before risky or paid actions. They send real requests, and so need a signed-in user. */
export function GuardsSection() {
  return (
    <>
      <CodeWordSample />
      <BurningSample />
      <ZorLimitSample />
      <SubscriptionSample mode="gate" names={[...kinds, 'noExchange']} />
      <SubscriptionSample mode="direct" names={kinds} />
    </>
  );
}
