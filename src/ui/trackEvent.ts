import { logEvent, logScreenView } from '@/platform/analytics'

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

export const textInputField = { e: 'Text_Input', d: 'Input Focused' }
export const docView = { e: 'Document_View', d: 'Document view started' }

/** The texts are as the reports of former years know them. */
export const trackEvent = (event = '', action = '', label = '', id = 0) =>
  logEvent(event, { id, label, action })

export const trackPageHit = (screen: string) => logScreenView(screen)
