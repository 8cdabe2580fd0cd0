// A test cannot fetch code, so it has these from the start.
export { default as AcceptTerms } from '../AcceptTerms'
export { default as PopUpEventNotificationModal } from '../PopUpEventNotificationModal'
export { default as TenancyContractModal } from '../TenancyContractModal'
