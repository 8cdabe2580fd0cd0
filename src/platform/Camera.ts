export {
  CameraView,
  useCameraPermissions,
  type CameraCapturedPicture as TakenPicture,
  type CameraType,
} from 'expo-camera'
