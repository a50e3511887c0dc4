export const MAX_COMMENT_LENGTH = 70;

/** Transfers of ZOR and BIP carry none. */
export const hasComments = (ticker: string): boolean => ticker !== 'ZOR' && ticker !== 'BIP';

/** Blanks around a comment do not count, since they are not sent. */
export const isCommentTooLong = (text: string): boolean => text.trim().length > MAX_COMMENT_LENGTH;

/** The cut never leaves half of an emoji behind. */
export const limitComment = (text: string): string =>
  isCommentTooLong(text) ? text.slice(0, MAX_COMMENT_LENGTH).replace(/[\uD800-\uDBFF]$/, '') : text;
