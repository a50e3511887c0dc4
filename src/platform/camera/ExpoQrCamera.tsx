import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

type Props = {
  /** Called again and again while a code is in sight. */
  onRead: (text: string) => void;
  onFail: () => void;
};

/** The picture of the back camera, filling its parent. */
export function ExpoQrCamera({ onRead, onFail }: Props) {
  return (
    <CameraView
      facing="back"
      flash="on"
      mute
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onRead(data)}
      onMountError={onFail}
      style={StyleSheet.absoluteFill}
    />
  );
}
