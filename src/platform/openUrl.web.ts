/** Opens an address in a new tab; false for one that could run a script in this page. */
export const openUrl = async (url: string): Promise<boolean> => {
  if (!/^(https?|mailto|tel):/i.test(url)) return false;
  window.open(url, '_blank', 'noopener,noreferrer');
  return true;
};
