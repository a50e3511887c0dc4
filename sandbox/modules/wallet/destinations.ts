/*
 * Answers what the withdrawal form asks about an address: what sending there costs, whether it is
 * valid, and which public key goes with it. `quote` and `requireDestination` also serve the checks
 * of the withdrawal itself, so the form and the withdrawal work from the same prices and the same
 * idea of a valid address.
 */
import type { Call } from '../../frame/call';
import type { SandboxModule } from '../../frame/module';
import { declined, refusal, success } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import { offChainFee, transferTerms } from '../fees';
import { findStructureAddress, ownerOf, requireCoin, wrongAddress } from './addressBook';
import { isActivated, isAddress, isKeyOf, publicKeyOf } from './addressForms';

/** What a withdrawal to an address costs. Inside the service only the off-chain fee is charged. */
export const quote = (sandbox: Sandbox, ticker: string, address: string) => {
  // An address with an owner in this sandbox counts as internal. Its profit fee becomes '0', but
  // the on-chain fee is still listed; `requireFees` picks the one that applies.
  const isVordaAddress = !!ownerOf(sandbox, ticker, address);
  const { output_commission_node: onchain, output_commission_exchange: profit } = transferTerms(ticker);
  return {
    isVordaAddress,
    commission: { offchain: offChainFee(ticker), onchain, profit: isVordaAddress ? '0' : profit },
  };
};

export const requireDestination = (call: Call, ticker: string): string => {
  const address = call.fields.text('address');
  if (!isAddress(ticker, address)) throw wrongAddress(call);
  return address;
};

/**
 * Compares without regard to case, so "zAb1" and "ZaB1" count as the same address.
 */
export const refuseSameAddress = ({ say }: Call, from: string, to: string): void => {
  if (from.toLowerCase() === to.toLowerCase())
    throw refusal({
      address: [say('The sender and the recipient are the same', 'Адреса отправителя и получателя совпадают')],
    });
};

/** What the withdrawal form asks about an address before anything is sent. */
export const destinations = {
  endpoints: {
    'POST /v2/mobile/address/check': (call) => {
      const ticker = requireCoin(call);
      return success(quote(call.sandbox, ticker, requireDestination(call, ticker)));
    },

    'POST /v2/mobile/address/address-check': (call) => {
      const address = requireDestination(call, requireCoin(call));
      // Only a sender found among the user's structure addresses is compared with the recipient;
      // with another sender this step is passed over.
      const source = findStructureAddress(call.user(), call.fields.text('fromAddress'));
      if (source) refuseSameAddress(call, source.address, address);
      return success();
    },

    'POST /v2/mobile/address/public-by-address': (call) => {
      // A malformed address throws here, while a valid one that is not activated gets the plain
      // declined answer.
      const address = requireDestination(call, 'PZM');
      return isActivated(address) ? success(publicKeyOf(address)) : declined();
    },

    'POST /v2/mobile/address/pzm-check': ({ fields }) => {
      const address = fields.text('address');
      // The form of the address is tested first, so the key is compared only with a valid PZM
      // address. Either failure gives the same declined answer.
      return isAddress('PZM', address) && isKeyOf(address, fields.text('publicKey')) ? success() : declined();
    },
  },
} satisfies SandboxModule;
