export const MAX_COMMENT_LENGTH = 70;

/** Transfers of ZOR and BIP carry none. */
export const hasComments = (ticker: string): boolean => ticker !== 'ZOR' && ticker !== 'BIP';
/** The withdrawal form asks for none with ZAZ either, though its invoices may hold one. */
export const asksForComment = (ticker: string): boolean => hasComments(ticker) && ticker !== 'ZAZ';

/** Blanks around a comment do not count, since they are not sent. */
export const isCommentTooLong = (text: string): boolean => text.trim().length > MAX_COMMENT_LENGTH;

/** The cut never leaves half of an emoji behind. */
export const limitComment = (text: string): string =>
  isCommentTooLong(text) ? text.slice(0, MAX_COMMENT_LENGTH).replace(/[\uD800-\uDBFF]$/, '') : text;
