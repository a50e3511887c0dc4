import type { Texts } from '../textKeys';
import { zhCatalog } from '../zh';

const added: Texts['added'] = {
  somethingWentWrong: '發生錯誤',
  outcomeUnknown: '服務沒有回應。再次發送前，請先查看交易記錄',
  askingAgain: '服務沒有回應，正在重試…',
  noAnswer: '服務沒有回應，請再試一次',
  keyNotChecked: '無法驗證公鑰',
  close: '關閉',
  back: '返回',
  forward: '前進',
  reload: '重新加載',
  openInNewTab: '在新標籤頁中打開',
  copy: '複製',
  delete: '刪除',
  edit: '編輯',
  search: '搜索',
  scanQrCode: '掃描QR碼',
  qrCodeText: 'QR碼的文字',
  noCamera: '沒有可用的相機。請粘貼QR碼的文字。',
  allowCameraInBrowser: '請在瀏覽器設置中允許此網站使用相機，然後重試。',
  openInExplorer: '在區塊瀏覽器中打開',
  confirmed: '已確認',
  favorite: '收藏',
  statistics: '統計',
  qrCode: 'QR碼',
  messages: '消息',
  notifications: '通知',
  showPassword: '顯示密碼',
  hidePassword: '隱藏密碼',
  moreInfo: '更多信息',
  ok: '確定',
  loading: '加載中',
};

export const zhTexts: Texts = { ...zhCatalog, added };
