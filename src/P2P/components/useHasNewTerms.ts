import { useHasJustChanged } from '@/components/hooks/useHasJustChanged';

/** Long enough to see that the terms are others, and to keep the finger back. */
const SEEING_MS = 1000;

/** For a question about a deal, whose terms may change behind it: nobody agrees to what was not there to be seen. */
export const useHasNewTerms = (terms: string): boolean => useHasJustChanged(terms, SEEING_MS);
