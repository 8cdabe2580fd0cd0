/*
 * Fills the town's messages with samples for two residents, then serves them in pages and marks
 * them as read. Both calls work on the shared `town.messages`, so a changed read status shows in
 * the next listing.
 */
import { timeFromNow } from '../dates.ts'
import { required } from '../route.ts'
import type { Routes } from '../route.ts'
import type { Town } from '../town.ts'

type Message = Town['messages'][number] & { from_id?: string; attachment?: string; size?: number }

const pageSize = 20

const topics = [
  'Window cleaning',
  'Pool hours',
  'Fire drill',
  'Pest control',
  'Water tank cleaning',
  'Car park works',
]

/**
 * `rest` is spread last, so it can replace any of the defaults, including the empty message text.
 */
const toMariam = (id: number, days: number, subject: string, rest: Partial<Message>): Message => ({
  ...{ id: `${id}`, id_user: '1001', id_community: '12', subject, message: '' },
  ...{ created_on: timeFromNow(-days, '09:15'), read_status: 'TRUE', ...rest },
})

/** Years of notices, all read. */
const archive = (id_user: string, count: number) =>
  Array.from({ length: count }, (_, age): Message => {
    // The topics repeat in turn while the numbers fall with age: of 44 notices, age 0 is "Window
    // cleaning, notice 44" and age 7 is "Pool hours, notice 37".
    const subject = `${topics[age % topics.length]}, notice ${count - age}`
    // The id joins user and age, so user 1001 at age 3 gives "10013". Dates start 45 days back,
    // behind the two messages written by hand.
    return {
      ...{ id: `${id_user}${age}`, id_user, id_community: '12', subject, read_status: 'TRUE' },
      message: `<p>${subject}: please see the board in the lobby.</p>`,
      created_on: new Date(Date.now() - (45 + age) * 86_400_000).toISOString(),
    }
  })

/** Its links lead to the residents' portal, whose pages the app has screens for. */
const roundUp = `<p>Dear Mariam,</p><p style="font-size: 16px;">&nbsp;</p><p>Here is <b>your month</b> at a glance.</p>
<ul>
  <li><a href="https://portal.example.com/communitywall/index/12/?id=901">News on the wall</a></li>
  <li><a href="https://portal.example.com/service/srvDetails/30417">Your access card request</a></li>
  <li><a href="https://portal.example.com/booking/bookingDetails/8110">Your amenity booking</a></li>
  <li><a href="https://portal.example.com/course/courseDetails/8202/12/21">Your class</a></li>
  <li><a href="mailto:lumira.heights@example.com">Write to us</a></li>
</ul>
<p>Kind regards,<br>Your community management</p>`

/** The messages that the management wrote, newest first. */
export function inbox(town: Town): Routes {
  town.messages.push(
    toMariam(2004, 2, 'Your month at Lumira Heights', {
      ...{ message: roundUp, attachment: '/documents/community-newsletter.pdf', size: 482_000 },
    }),
    toMariam(2005, 6, 'A picture of the garden concert', {
      ...{ from_id: 'events@example.com', attachment: 'garden-concert.jpg', size: 96_400 },
    }),
    ...archive('1001', 44),
    ...archive('1004', 2000),
  )

  return {
    '/V2/Inbox/message': ({ body, text, list }) => {
      const words = text('message').toLowerCase()
      // The mere presence of `message` in the body turns the call into a search, which ignores the
      // chosen communities. An empty search word matches every text.
      const isWanted = (one: Message) =>
        'message' in body
          ? `${one.subject} ${one.message}`.toLowerCase().includes(words)
          : list('id_community_arr').includes(one.id_community)
      // Page 2 ends at 40 and shows rows 20 to 39, counted from 0. A page that is missing, zero or
      // no number counts as 1.
      const end = (Number(text('page')) || 1) * pageSize
      // Filtering first makes a new array, so sorting leaves the town's own order alone. The
      // defaults come before the message's fields, which therefore win where present.
      return {
        emails: town.messages
          .filter((one) => one.id_user === text('to_id') && isWanted(one))
          .sort((a, b) => b.created_on.localeCompare(a.created_on))
          .slice(end - pageSize, end)
          .map((one) => ({ from_id: '0', attachment: '', size: 0, ...one })),
      }
    },
    '/Inbox/updateemailreadstatus': ({ text }) => {
      const message = town.messages.find(({ id }) => id === text('id_email'))
      required(message, 'This message no longer exists').read_status = 'TRUE'
      return {}
    },
  }
}
