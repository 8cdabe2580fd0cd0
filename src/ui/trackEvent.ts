/*
 * Hands events and screen views to the analytics platform, and keeps the fixed texts that senders
 * can pass along. `trackEvent` moves its positional arguments into one record:
 * `trackEvent('button_press', 'login_button_press')` logs 'button_press' with that action, an
 * empty label and id 0.
 */
import { logEvent, logScreenView } from '@/platform/analytics'

/**
 * `as const` keeps each value a literal type, so a mistyped category can be caught when compiling.
 */
export const eventCategories = {
  pageView: 'page_view',
  buttonPress: 'button_press',
  gridButtonPress: 'grid_button_press',
  eventIntresetBtnPress: 'event_interest_button_press',
  serviceTabChangeEvent: 'service_tab_change',
  docViewPress: 'document_view',
  textInputFocus: 'input_focus',
  selectPicker: 'picker_selection',
  radioButton: 'radio_button_press',
  checkBoxPress: 'check_box_press',
} as const

// What an event says of its sender: `e` names the action, `d` describes it. Not all of them have a sender now.
export const textInputField = { e: 'Text_Input', d: 'Input Focused' }
export const docView = { e: 'Document_View', d: 'Document view started' }
/**
 * The leading spaces are part of the values and are sent as they stand; trimming them would start
 * a new name in the reports.
 */
export const numberOfPeople = {
  increment: { e: ' pople count increment button clicked', d: ' people count incremented' },
  decrement: { e: ' pople count decrement button clicked', d: ' people count decremented' },
}
export const radioBtn = { e: ' radio button cliked' }
export const checkbtn = { e: ' check box clicked' }
export const serviceCard = { e: 'service card press', d: 'My request Service' }
export const loginPage = {
  loginStart: { e: 'login_start', d: 'Login screen view started' },
  loginEnd: { e: 'login_end', d: 'Login screen view ended' },
  loginButtonPress: { e: 'login_button_press', d: 'Login button pressed' },
  forgotButtonPress: { e: 'forgot_button_press', d: 'Forgot Password button pressed' },
  registerButtonPress: { e: 'register_button_press', d: 'Register button pressed' },
}
export const registerPage = {
  registerStart: { e: 'register_start', d: 'Register screen view started' },
  registerEnd: { e: 'register_end', d: 'Register screen view ended' },
}
/**
 * Not interchangeable with `loginPage`: 'Login_start' here and 'login_start' there are different
 * strings.
 */
export const loginCategory = 'Page_View'
export const loginVal = 0
export const loginEventStart = 'Login_start'
export const loginEventEnd = 'Login End'
export const loginStartDesc = 'Login page focused.'
export const loginEndDesc = 'Login page focused out.'

/** What a button's event says in place of its title. */
export interface ButtonEvent {
  /**
   * Null has to be settled before this reaches `trackEvent`, whose default texts step in for
   * undefined alone.
   */
  name?: string | null
  desc?: string | null
  id?: number
}

/** The texts are as the reports of former years know them. */
export const trackEvent = (event = '', action = '', label = '', id = 0) =>
  logEvent(event, { id, label, action })

export const trackPageHit = (screen: string) => logScreenView(screen)
