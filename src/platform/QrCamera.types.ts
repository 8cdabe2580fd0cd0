export interface QrCameraProps {
  /** From 0 to 1. */
  zoom: number
  /** Told again and again for as long as a code is in sight. */
  onRead: (code: { type: string; data: string }) => void
  /** The user said no, or there is no camera. */
  onRefused: () => void
}
