import { useEffect, useState } from 'react';

import { watchPurchase } from './payment';
import type { PaySubProgress } from './paySubPage';

/** How far the user has come since the dialog opened. Without an id the dialog is closed. */
export function usePaySubProgress(purchaseId: string | undefined) {
  const [progress, setProgress] = useState<PaySubProgress & { purchaseId?: string }>({ purchaseId });
  if (progress.purchaseId !== purchaseId) setProgress({ purchaseId });

  useEffect(() => {
    if (!purchaseId) return undefined;
    return watchPurchase(purchaseId, (answer) => setProgress((last) => ({ ...last, answer })));
  }, [purchaseId]);

  return { progress, proceed: () => setProgress((last) => ({ ...last, hasProceeded: true })) };
}
