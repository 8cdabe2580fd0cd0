/*
 * Shows an address or a piece of HTML in an iframe. Each load passes the frame's address to
 * onLoad, and to onAddress if it could be read and is not about:blank. Text posted by the frame
 * goes to onMessage.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { enterApp } from './backButton.web'
import type { WebPageProps } from './WebPage.types'

function addressOf(frame: HTMLIFrameElement | null) {
  try {
    return frame?.contentWindow?.location.href ?? ''
  } catch {
    // Another origin keeps its address to itself.
    return ''
  }
}

/** A frame stands in for the phone's web view. */
export function WebPage({ url, html, onAddress, onMessage, onLoad, title = 'Web page' }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)

  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    // Any window may post to this one, so the sender has to be this very frame.
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data)
  })
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event)
    window.addEventListener('message', listen)
    return () => window.removeEventListener('message', listen)
  }, [])
  useEffect(() => () => enterApp(), [])

  const arrive = () => {
    // With html, the sandbox withholds the frame's origin: the address is '' and onAddress stays
    // silent.
    const address = addressOf(frame.current)
    onLoad?.(address)
    if (address && address !== 'about:blank') onAddress?.(address)
  }
  return (
    <iframe
      ref={frame}
      title={title}
      onLoad={arrive}
      allow="autoplay; fullscreen"
      style={{ flex: 1, border: 0, width: '100%' }}
      {...(html === undefined
        ? { src: url }
        : { srcDoc: html, sandbox: 'allow-scripts allow-forms allow-popups' })}
    />
  )
}
