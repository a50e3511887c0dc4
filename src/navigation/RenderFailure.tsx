import { useEffect } from 'react';

import { FullScreenNotice } from '@/components/entry/FullScreenNotice';
import { useTranslate } from '@/core/localeService';
import { hideSplash } from '@/platform/splash';

/** Stands in for the whole application after a screen has failed to draw. */
export function RenderFailure({ onRetry }: { onRetry: () => void }) {
  const t = useTranslate();
  useEffect(hideSplash, []);
  return <FullScreenNotice picture="technicalWork" title={t('added.somethingWentWrong')} onRetry={onRetry} />;
}
