import { useEffect, useRef } from 'react';

/** Does nothing once the component has gone: a late answer must not close a sheet that was opened after its own. */
export function useWhileMounted(callback: () => void): () => void {
  const isMountedRef = useRef(false);

  useEffect(() => {
    isMountedRef.current = true;
    return () => {
      isMountedRef.current = false;
    };
  }, []);

  return () => {
    if (isMountedRef.current) callback();
  };
}
