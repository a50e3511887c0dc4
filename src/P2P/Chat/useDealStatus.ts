import { useState } from 'react';

import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { apiClient } from '@/core/api/apiClient';
import { useChannel } from '@/core/feed/useChannel';

import type { DealRecord } from '../state/deals/dealRecords';

/** The status that a deal has by now. Its record is not kept: the deal's screen below the chat may hold another one. */
export function useDealStatus(dealId: number, first: number): number {
  const [status, setStatus] = useState(first);

  const load = async () => {
    const answer = await apiClient.get<Partial<DealRecord> | null>(
      '/v2/mobile/order/order',
      { id: dealId },
      { slot: 'chat.deal' },
    );
    const present = answer.kind === 'success' && Number(answer.params?.order?.status);
    if (present) setStatus(present);
  };
  useChannel(`order_status_${dealId}`, () => void load());
  useLoadOnFocus(load);

  return status;
}
