import { ruCatalog } from '../ru';
import type { Texts } from '../textKeys';

const added: Texts['added'] = {
  somethingWentWrong: 'Что-то пошло не так',
  outcomeUnknown: 'Сервис не ответил. Проверьте транзакции, прежде чем отправлять снова',
  askingAgain: 'Сервис не отвечает. Пробуем снова…',
  noAnswer: 'Сервис не ответил. Попробуйте еще раз',
  keyNotChecked: 'Не удалось проверить ключ',
  close: 'Закрыть',
  back: 'Назад',
  forward: 'Вперед',
  openInNewTab: 'Открыть в новой вкладке',
  reload: 'Обновить',
  copy: 'Копировать',
  delete: 'Удалить',
  edit: 'Изменить',
  search: 'Поиск',
  scanQrCode: 'Сканировать QR-код',
  qrCodeText: 'Текст QR-кода',
  noCamera: 'Камера недоступна. Вставьте текст кода.',
  allowCameraInBrowser: 'Разрешите этому сайту доступ к камере в настройках браузера и повторите попытку.',
  openInExplorer: 'Открыть в обозревателе блоков',
  confirmed: 'Подтверждено',
  favorite: 'Избранное',
  statistics: 'Статистика',
  qrCode: 'QR-код',
  messages: 'Сообщения',
  notifications: 'Уведомления',
  showPassword: 'Показать пароль',
  hidePassword: 'Скрыть пароль',
  moreInfo: 'Подробнее',
  ok: 'ОК',
  loading: 'Загрузка',
};

export const ruTexts: Texts = { ...ruCatalog, added };
