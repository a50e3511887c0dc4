import { coins } from '@/core/coins';

export const MAX_COMMENT_LENGTH = 70;

export const hasComments = (ticker: string): boolean => coins[ticker]?.comment !== 'none';
/** In the withdrawal form; an invoice may hold one all the same. */
export const asksForComment = (ticker: string): boolean => coins[ticker]?.comment === undefined;

/** Blanks around a comment do not count, since they are not sent. */
export const isCommentTooLong = (text: string): boolean => text.trim().length > MAX_COMMENT_LENGTH;

/** The cut never leaves half of an emoji behind. */
export const limitComment = (text: string): string =>
  isCommentTooLong(text) ? text.slice(0, MAX_COMMENT_LENGTH).replace(/[\uD800-\uDBFF]$/, '') : text;
