import { esCatalog } from '../es';
import type { Texts } from '../textKeys';

const added: Texts['added'] = {
  somethingWentWrong: 'Algo salió mal',
  outcomeUnknown: 'El servicio no responde. Revise las transacciones antes de volver a enviar',
  askingAgain: 'El servicio no responde. Reintentando…',
  noAnswer: 'El servicio no responde. Inténtelo de nuevo',
  keyNotChecked: 'No se pudo comprobar la clave',
  close: 'Cerrar',
  back: 'Atrás',
  forward: 'Adelante',
  openInNewTab: 'Abrir en una pestaña nueva',
  reload: 'Recargar',
  copy: 'Copiar',
  delete: 'Eliminar',
  edit: 'Editar',
  search: 'Buscar',
  scanQrCode: 'Escanear un código QR',
  qrCodeText: 'Texto del código QR',
  noCamera: 'No hay ninguna cámara disponible. Pegue el texto del código.',
  allowCameraInBrowser: 'Permita que este sitio use la cámara en los ajustes del navegador y vuelva a intentarlo.',
  openInExplorer: 'Abrir en el explorador de bloques',
  confirmed: 'Confirmada',
  favorite: 'Favorito',
  statistics: 'Estadísticas',
  qrCode: 'Código QR',
  messages: 'Mensajes',
  notifications: 'Notificaciones',
  showPassword: 'Mostrar contraseña',
  hidePassword: 'Ocultar contraseña',
  moreInfo: 'Más información',
  ok: 'Aceptar',
  loading: 'Cargando',
};

export const esTexts: Texts = { ...esCatalog, added };
