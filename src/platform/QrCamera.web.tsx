import { useEffect, useEffectEvent, useRef } from 'react'
import jsQR from 'jsqr'
import type { QrCameraProps } from './QrCamera.types'

const looksEvery = 200
/** More dots than these only make the reading slow. */
const widest = 800

/** Few browsers can zoom a camera, so the middle of its picture is enlarged. */
const enlargement = (zoom: number) => 1 + 2 * zoom

function codeIn(video: HTMLVideoElement, canvas: HTMLCanvasElement, times: number) {
  const [width, height] = [video.videoWidth / times, video.videoHeight / times]
  const paper = canvas.getContext('2d', { willReadFrequently: true })
  if (!paper || !width || !height) return undefined
  const scale = Math.min(1, widest / width)
  canvas.width = width * scale
  canvas.height = height * scale
  const [left, top] = [(video.videoWidth - width) / 2, (video.videoHeight - height) / 2]
  paper.drawImage(video, left, top, width, height, 0, 0, canvas.width, canvas.height)
  return jsQR(paper.getImageData(0, 0, canvas.width, canvas.height).data, canvas.width, canvas.height)?.data
}

const openCamera = async () => navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } })

/** In a browser the camera library would fetch its decoder from a foreign host; this one comes with the app. */
export function QrCamera({ zoom, onRead, onRefused }: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null)
  const refuse = useEffectEvent(onRefused)
  const look = useEffectEvent((canvas: HTMLCanvasElement) => {
    const data = video.current && codeIn(video.current, canvas, enlargement(zoom))
    if (data) onRead({ type: 'qr', data })
  })

  useEffect(() => {
    const camera = openCamera().then(
      (stream) => {
        if (video.current) video.current.srcObject = stream
        return stream
      },
      () => refuse(),
    )
    const canvas = document.createElement('canvas')
    const timer = setInterval(() => look(canvas), looksEvery)
    return () => {
      clearInterval(timer)
      // The user may allow the camera only after the picture is gone.
      void camera.then((stream) => stream?.getTracks().forEach((track) => track.stop()))
    }
  }, [])

  return <video ref={video} autoPlay muted playsInline style={{ ...filling, scale: enlargement(zoom) }} />
}

const filling = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const
