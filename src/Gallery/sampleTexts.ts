// Texts that break a careless layout.
export const longWord = 'Wallet'.repeat(50);
export const chineseText = '請確認您已收到買方的付款，確認後加密貨幣將立即轉入買方的錢包';
