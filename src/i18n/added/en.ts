// Texts beside the catalog, read as "added.<name>". Each stands in all five files of this folder.
import { enCatalog } from '../en';

const added = {
  somethingWentWrong: 'Something went wrong',
  outcomeUnknown: 'No answer from the service. Check the transactions before sending again',
  askingAgain: 'No answer from the service. Trying again…',
  noAnswer: 'No answer from the service. Try again',
  keyNotChecked: 'The key could not be checked',
  close: 'Close',
  back: 'Back',
  forward: 'Forward',
  openInNewTab: 'Open in a new tab',
  reload: 'Reload',
  copy: 'Copy',
  delete: 'Delete',
  edit: 'Edit',
  search: 'Search',
  scanQrCode: 'Scan a QR code',
  qrCodeText: 'Text of the QR code',
  noCamera: 'No camera is available. Paste the text of the code instead.',
  allowCameraInBrowser: 'Allow this site to use the camera in the settings of your browser, then try again.',
  openInExplorer: 'Open in the block explorer',
  confirmed: 'Confirmed',
  favorite: 'Favorite',
  statistics: 'Statistics',
  qrCode: 'QR code',
  messages: 'Messages',
  notifications: 'Notifications',
  showPassword: 'Show password',
  hidePassword: 'Hide password',
  moreInfo: 'More information',
  ok: 'OK',
  loading: 'Loading',
} as const;

export const enTexts = { ...enCatalog, added };
