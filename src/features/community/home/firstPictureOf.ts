const source = /<img\b[^>]*?\ssrc\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))/i

/** The address of the first picture in some markup. */
export const firstPictureOf = (markup: string) =>
  source.exec(markup)?.slice(1).find(Boolean)?.replaceAll('&amp;', '&')
