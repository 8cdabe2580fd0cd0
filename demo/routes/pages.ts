/*
 * Serves pictures from disk, PDF documents made on request, and the outside pages that the app
 * opens. The two captcha routes share a set of tokens: loading the script puts one in and
 * verifying takes it out, so the script has to come first and a token passes once. The town is
 * read only for its mail.
 */
import { randomUUID } from 'node:crypto'
import { readFile } from 'node:fs/promises'
import { extname, join } from 'node:path'
import { html } from 'hono/html'
import type { Call, Routes } from '../route.ts'
import type { Town } from '../town.ts'
import { page } from '../page.ts'
import { pdf } from '../pdf.ts'

/**
 * The ending decides whether a file is served at all. Case matters, so '.JPG' is not found.
 */
const pictureTypes: Record<string, string> = {
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.mp4': 'video/mp4',
}

/**
 * The folder is relative, so the server has to be started from the directory that contains demo.
 */
async function picture(name: string) {
  const type = pictureTypes[extname(name)]
  // An unlisted ending or a name with a slash is turned away before the disk is read. A failed
  // read becomes null, so it ends in the same 404 instead of an error.
  const bytes =
    type && !name.includes('/') ? await readFile(join('demo/pictures', name)).catch(() => null) : null
  if (!type || !bytes) return new Response('', { status: 404 })
  return new Response(bytes, { headers: { 'content-type': type, 'cache-control': 'max-age=3600' } })
}

const storageClauses = [
  '1. Nothing that burns, spoils or lives is kept in the storage unit.',
  '2. The rent and the deposit are paid before the keys are handed over.',
  '3. The contract ends with your tenancy at the latest.',
  '4. Renewing it after its last day costs a late fee.',
  '5. The deposit is returned once the unit is empty and its keys are back.',
]

/**
 * No file is read, so no name is refused. 'storage-contract.pdf' gives the title 'Storage
 * contract' with the five clauses, and other names get a title without lines. The category in the
 * path is ignored.
 */
const document = ({ params: { name = '' } }: Call) => {
  const title = name.replace(/\.pdf$/, '').replaceAll('-', ' ')
  const lines = /^storage-(agreement|contract)/.test(name) ? storageClauses : []
  return new Response(pdf(title.charAt(0).toUpperCase() + title.slice(1), lines), {
    headers: { 'content-type': 'application/pdf' },
  })
}

/** The part of the captcha service's script that an invisible challenge uses. Nobody here is a robot. */
const captchaScript = (token: string, onload: string) => `
  window.grecaptcha = {
    render(_element, options) { this.options = options; return 0 },
    execute() { setTimeout(() => this.options.callback(${JSON.stringify(token)}), 400) },
    reset() {},
  }
  window[${JSON.stringify(onload)}]?.()`

/** Pictures and documents, and the outside pages that the app opens. */
export function pages(town: Town): Routes {
  const captchas = new Set<string>()
  return {
    'GET pictures/:name': ({ params }) => picture(params.name ?? ''),
    // The picture service. Whatever size is asked for, there is only the one.
    'GET pictures/image/upload/:rendition/:name': ({ params }) => picture(params.name ?? ''),
    'GET theme/vorn/uploads/:name': ({ params }) => picture(params.name ?? ''),
    'GET documents/:name': document,
    'GET theme/vorn/uploads/documentCategory/:path/:name': document,

    'GET pages/donation': () =>
      page('Thank you for giving')`<p>Every dirham goes to families in need during the holy month.</p>`,
    // Letters and text messages that a real back end would send.
    'GET demo/mail': () =>
      page('Letters and messages')`${town.mail.map(
        ({ to, text, link }) =>
          html`<p><b>${to}</b><br />${text} ${link && html`<a href="${link}">${link}</a>`}</p>`,
      )}`,

    'GET recaptcha/api.js': ({ text }) => {
      const token = randomUUID()
      captchas.add(token)
      // Must not be cached: a stored copy would hand out a token that has already been used, and
      // verifying it would fail.
      return new Response(captchaScript(token, text('onload')), {
        headers: { 'content-type': 'text/javascript', 'cache-control': 'no-store' },
      })
    },
    'POST recaptcha/api/siteverify': ({ text }) =>
      Response.json({ success: captchas.delete(text('response')) }),
  }
}
