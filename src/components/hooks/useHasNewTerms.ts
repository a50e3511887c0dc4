import { useEffect, useState } from 'react';

/** Long enough to see that the terms are others, and to keep the finger back. */
const SEEING_MS = 1000;

/** For a button whose terms may change behind the finger: nobody agrees to what was not there to be seen. */
export function useHasNewTerms(terms: string): boolean {
  const [seenTerms, setSeenTerms] = useState(terms);
  useEffect(() => {
    const timer = setTimeout(() => setSeenTerms(terms), SEEING_MS);
    return () => clearTimeout(timer);
  }, [terms]);
  return terms !== seenTerms;
}
