/** A sample picture at the picture service, where the app may ask for a smaller copy of it. */
export const hosted = (picture: string) => `/pictures/image/upload/v1/${picture.split('/').at(-1)}`
