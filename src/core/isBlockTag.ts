const blocks =
  /^(address|article|aside|blockquote|body|caption|center|d[dlt]|details|div|fieldset|figcaption|figure|footer|form|h[1-6r]|header|legend|li|main|nav|[ou]l|p|pre|section|summary|table|t[dhr])$/i

/** Does markup set the words within this tag apart from those around it? */
export const isBlockTag = (name: string) => blocks.test(name)
