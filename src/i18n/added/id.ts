import { idCatalog } from '../id';
import type { Texts } from '../textKeys';

const added: Texts['added'] = {
  somethingWentWrong: 'Terjadi kesalahan',
  outcomeUnknown: 'Tidak ada jawaban dari layanan. Periksa transaksi sebelum mengirim lagi',
  askingAgain: 'Layanan tidak merespons. Mencoba lagi…',
  noAnswer: 'Layanan tidak merespons. Coba lagi',
  keyNotChecked: 'Kunci tidak dapat diperiksa',
  close: 'Tutup',
  back: 'Kembali',
  forward: 'Maju',
  openInNewTab: 'Buka di tab baru',
  reload: 'Muat ulang',
  copy: 'Salin',
  delete: 'Hapus',
  edit: 'Ubah',
  search: 'Cari',
  scanQrCode: 'Pindai kode QR',
  qrCodeText: 'Teks kode QR',
  noCamera: 'Kamera tidak tersedia. Tempel teks kodenya.',
  allowCameraInBrowser: 'Izinkan situs ini menggunakan kamera di pengaturan peramban, lalu coba lagi.',
  openInExplorer: 'Buka di penjelajah blok',
  confirmed: 'Terkonfirmasi',
  favorite: 'Favorit',
  statistics: 'Statistik',
  qrCode: 'Kode QR',
  messages: 'Pesan',
  notifications: 'Notifikasi',
  showPassword: 'Tampilkan kata sandi',
  hidePassword: 'Sembunyikan kata sandi',
  moreInfo: 'Info selengkapnya',
  ok: 'Oke',
  loading: 'Memuat',
};

export const idTexts: Texts = { ...idCatalog, added };
