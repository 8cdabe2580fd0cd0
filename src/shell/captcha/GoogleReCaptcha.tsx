import { WebPage } from '@/platform/WebPage'
import type { ServerReply } from '@/core/records'
import { settings } from '@/core/settings'
import { escaped, tellApp } from '@/ui/pageScript'
import { googleVertification } from './googleVertification'

const { origin, page, siteKey } = settings.captcha

/** The challenge runs by itself and shows something only when the service wants a closer look. */
const pageIn = (language: string) => `<!doctype html>
<html lang="${language}">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1.0">
  <div id="invisible-recaptcha" data-sitekey="${escaped(siteKey)}"></div>
  <script>
    ${tellApp}
    function onloadCallback() {
      grecaptcha.render('invisible-recaptcha', {
        sitekey: document.getElementById('invisible-recaptcha').dataset.sitekey,
        size: 'invisible',
        callback: tellApp,
        'error-callback': () => tellApp('error'),
        'expired-callback': () => tellApp('expired'),
      })
      grecaptcha.execute()
    }
  </script>
  <script
    src="${escaped(origin)}/recaptcha/api.js?onload=onloadCallback&render=explicit&hl=${language}"
    onerror="tellApp('error')"
  ></script>
</html>`

interface GoogleReCaptchaProps {
  /** Told what the service answered, once for each time the page speaks. */
  submitSuccess: (reply: ServerReply) => void
  languageCode?: string
}

/** The captcha service's page, and the check of what it yields. */
export const GoogleReCaptcha = ({ submitSuccess, languageCode = 'en' }: GoogleReCaptchaProps) => (
  <WebPage
    title="Captcha"
    html={pageIn(languageCode)}
    baseUrl={page}
    onMessage={(text) => void googleVertification(text).then(submitSuccess)}
  />
)
