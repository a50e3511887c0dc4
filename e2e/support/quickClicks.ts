/**
 * A script for the page. The application takes no tap on what has just come up under the last one, and a test clicks
 * faster than any finger. Without a place, its clicks count like those of a screen reader; a double click stays a finger's.
 */
export const quickClicks = `addEventListener('click', (event) => {
  if (event.isTrusted && event.detail === 1) Object.defineProperty(event, 'pageX', { value: undefined });
}, true)`;
