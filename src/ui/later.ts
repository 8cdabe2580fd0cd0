import { createElement, lazy, type ComponentType } from 'react'

/** Code that was asked for and did not come, or broke as it came. */
export class MissingCode extends Error {
  /** Lets the next try ask for it anew. */
  readonly forget: () => void
  /** In a browser it comes over the network; a phone has it all. */
  readonly isConnection: boolean

  constructor(cause: unknown, forget: () => void) {
    super('A part of the app could not be loaded', { cause })
    this.forget = forget
    this.isConnection = cause instanceof Error && cause.name === 'AsyncRequireError'
  }
}

/** A screen or sheet whose code is fetched when it is first shown. Unlike `lazy`, it can be tried again. */
export function later<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  const ask = (): ComponentType<Props> =>
    lazy(() =>
      load().catch((cause: unknown) => {
        throw new MissingCode(cause, () => (code = ask()))
      }),
    )
  let code = ask()
  return function Later(props: Props) {
    return createElement(code, props)
  }
}
