import { View } from 'react-native'
import QRCode from 'react-native-qrcode-svg'

interface QrCodeProps {
  /** What a scanner reads. */
  value: string
  size?: number
  /** Names it to a screen reader. */
  label?: string
}

/** Black on white with a white margin, whatever lies behind it: that is what scanners need. */
export const QrCode = ({ value, size = 200, label = 'QR code' }: QrCodeProps) =>
  value ? (
    <View accessible role="img" aria-label={label} style={{ padding: 14, backgroundColor: 'white' }}>
      {/* A text that no code can hold leaves the place empty. */}
      <QRCode value={value} size={size} ecl="M" onError={() => undefined} />
    </View>
  ) : null
