/** The keyboard itself offers the code of a message; there is nothing for the app to read. */
export const onSmsCode = (_hear: (code: string) => void) => () => undefined

/** What a message must end with so that the system hands it to this app, where the system asks for that. */
export const getSmsHash = (): Promise<string | undefined> => Promise.resolve(undefined)
