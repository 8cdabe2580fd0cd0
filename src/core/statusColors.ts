/*
 * Turns a status text into a background and a text colour, each handed out as a style object. Both
 * getters go through one lookup over a table, so the two colours of a status come from the same
 * row.
 */
import { theme } from './theme'

const { black, green, secondary, white } = theme.colors

/**
 * Serves as the row of its own two words and as the fallback for a status that no row lists.
 */
const neutral = { words: ['In Progress', 'Requested'], background: '#c1caeb', text: '#3D58BD' }

const looks = [
  neutral,
  { words: ['Open', 'Delivered'], background: '#ecf8f0', text: green },
  { words: ['Pending'], background: '#ececa0', text: black },
  { words: ['Approved', 'APPROVED'], background: '#e8fce4', text: '#1b7a08' },
  { words: ['Closed', 'Cancelled', 'Cancel'], background: '#f8ecec', text: '#f82828' },
  { words: ['NEW', 'New'], background: '#fffeaf', text: secondary },
  { words: ['REJECTED', 'Reject'], background: '#ff0000', text: white },
  { words: ['Inspection Done', 'Contract Uploaded'], background: '#72bd2d', text: white },
  { words: ['Terminate Accepted', 'Termination Requested'], background: '#FF7F50', text: white },
  { words: ['Termination Rejected', 'Not Approved'], background: '#BD3607', text: white },
]

/**
 * Case matters here, which is why "NEW" and "New" are both listed.
 */
const lookOf = (status?: string | null) => looks.find(({ words }) => words.includes(status ?? '')) ?? neutral

export const getBackgroundColor = (status?: string | null) => ({ backgroundColor: lookOf(status).background })

export const getTextColor = (status?: string | null) => ({ color: lookOf(status).text })
