import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';

import { useTranslate } from '@/core/localeService';
import { hideSplash } from '@/platform/splash';

import { HeaderContainer } from '../Header/HeaderContainer';
import { ErrorPanel } from '../lists/ErrorPanel';
import { FailureBoundary } from './FailureBoundary';

export function FailurePanel({ onRetry }: { onRetry: () => void }) {
  const t = useTranslate();
  useEffect(hideSplash, []);
  return <ErrorPanel reason={t('added.somethingWentWrong')} onRetry={onRetry} />;
}

/** The failed screen's own header, with its way back, has gone with it. */
function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  return (
    <>
      <HeaderContainer isBack={navigation.canGoBack()} />
      <FailurePanel onRetry={onRetry} />
    </>
  );
}

/** The `screenLayout` of the tabs and of every stack: what one screen fails to draw costs no other. */
export const inBoundary = ({ children, route }: { children: ReactNode; route: { params?: object } }) => (
  <FailureBoundary subject={route.params} renderFailure={(retry) => <FailedScreen onRetry={retry} />}>
    {children}
  </FailureBoundary>
);
