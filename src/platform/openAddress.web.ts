/** A page opens beside the app, not in its place; a number to dial or to write to needs no page. */
export async function openAddress(address: string) {
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener')
  else window.location.href = address
}
