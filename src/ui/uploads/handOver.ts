/** With several files the form is told the list, with one the file itself; without any, null. */
export type Handed<Item> =
  | { multiple?: true; onImagesUpdate?: (items: Item[] | null) => void }
  | { multiple: false; onImagesUpdate?: (item: Item | null) => void }

export function handOver<Item>(items: Item[], form: Handed<Item>) {
  if (form.multiple === false) form.onImagesUpdate?.(items[0] ?? null)
  else form.onImagesUpdate?.(items.length ? items : null)
}
