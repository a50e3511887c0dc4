import type { ViewStyle } from 'react-native';

const keptLaidOut = { contentVisibility: 'hidden', zIndex: -1 } as ViewStyle;

/**
 * For a covered card or a hidden tab in a browser: unpainted and out of the keyboard's reach, but with its layout.
 * Coming back is quick, and a row of top tabs, which would drop its pages at a width of 0, keeps what was typed in them.
 */
export const outOfSight: ViewStyle = CSS.supports('content-visibility', 'hidden') ? keptLaidOut : { display: 'none' };

/** For a tab that has not been opened yet: out of sight too, but laid out ahead, so that it opens as quickly as later. */
export const laidOutAhead = { visibility: 'hidden', zIndex: -1 } as ViewStyle;
