/*
 * Writes the sample wall of two communities: posts, offers, documents and announcements, all as
 * plain records. Posts are put together from shared pieces, an author and a category, followed by
 * what is their own. Each exported function builds a fresh list when it is called and counts its
 * times from that day, so an event that lies three days ahead does so whenever the list is made.
 */
import { timeFromNow } from './dates.ts'

/** What the management and the neighbours publish: wall posts, offers, documents and announcements. */
interface Post {
  id_discussion: string
  id_community: string
  id_category: string
  discussion_category: string
  topic: string
  /**
   * HTML with its own tags, not plain text.
   */
  description: string
  /**
   * One path, to a picture or a PDF, or an empty string where nothing is attached.
   */
  attachments: string
  created_at: string
  /**
   * Null for announcements and discussions, which are tied to no hour. Events have the form
   * 'YYYY-MM-DD HH:mm:ss', as `timeFromNow` writes it.
   */
  start_date: string | null
  end_date?: string
  location: string
  user_name: string
  user_image: string | null
  /**
   * In these records '2' goes with posts of the management and '1' with that of a resident.
   */
  posted_user_type: '1' | '2'
}

/**
 * `as const` keeps '2' a literal type. As a plain string it would no longer fit
 * `posted_user_type`, and the posts that spread this object would fail to compile.
 */
const management = { user_name: 'Super Admin', user_image: 'logo.png', posted_user_type: '2' } as const
/**
 * Leaves out `start_date` and `location`, which `Post` requires, so the compiler asks for them in
 * each event.
 */
const event = { id_category: '3', discussion_category: 'Events' }
/**
 * Fills in `start_date` and `location` with empty values, so that an announcement need not mention
 * them. `talk` does the same for discussions.
 */
const notice = { id_category: '4', discussion_category: 'Announcements', start_date: null, location: '' }
const talk = { id_category: '5', discussion_category: 'Discussions', start_date: null, location: '' }

/**
 * Later properties win in an object literal, so a post's own fields must stay below the spreads if
 * they are to replace a shared value. The discussion spreads no `management` and has to name its
 * author, picture and user type itself.
 */
export const createPosts = (): Post[] => [
  {
    ...management,
    ...event,
    id_discussion: '901',
    id_community: '12',
    topic: 'Sunset market on the promenade',
    description: '<p>Honey, pottery and karak from our neighbours. Come hungry.</p>',
    attachments: '/pictures/sunset-market.jpg',
    created_at: timeFromNow(-1, '09:10'),
    start_date: timeFromNow(3, '17:30'),
    end_date: timeFromNow(3, '21:00'),
    location: 'Promenade, Tower A',
  },
  {
    ...management,
    ...event,
    id_discussion: '902',
    id_community: '27',
    topic: 'Concert in the palm garden',
    description: '<p>An oud, a cello and lemonade. Bring a blanket.</p>',
    attachments: '/pictures/garden-concert.jpg',
    created_at: timeFromNow(-2, '16:00'),
    start_date: timeFromNow(9, '19:30'),
    end_date: timeFromNow(9, '22:00'),
    location: 'Palm garden',
  },
  {
    ...management,
    ...event,
    id_discussion: '903',
    id_community: '12',
    topic: 'Painting morning for children',
    description: '<p>Paint and aprons are there, from four years.</p>',
    attachments: '/pictures/kids-painting.jpg',
    created_at: timeFromNow(-2, '18:20'),
    start_date: timeFromNow(12, '10:00'),
    end_date: timeFromNow(12, '12:00'),
    location: 'Club room, Tower B',
  },
  {
    ...management,
    ...notice,
    id_discussion: '904',
    id_community: '12',
    topic: 'Lift maintenance in Tower A',
    description: '<p>Lift 2 is being serviced on Tuesday, 10:00 to 14:00. Lifts 1 and 3 run as usual.</p>',
    attachments: '',
    created_at: timeFromNow(-3, '11:45'),
  },
  {
    ...talk,
    id_discussion: '905',
    id_community: '12',
    topic: 'Lost: a small grey cat',
    description: '<p>Simsim slipped out on the eighth floor last night. He answers to the sound of tuna.</p>',
    attachments: '',
    created_at: timeFromNow(-4, '20:15'),
    user_name: 'Daniel Fernandes',
    user_image: '/pictures/tenant.png',
    posted_user_type: '1',
  },
]

/** Too old for the dashboard: only the wall itself still has them. */
export const createOlderPosts = (): Post[] => [
  {
    ...management,
    ...notice,
    id_discussion: '891',
    id_community: '12',
    topic: 'New rules for the car park',
    description:
      '<p>From next month:</p><ul><li>one sticker for each car</li><li>visitors park on level 1</li></ul>',
    attachments: '/documents/car-park-rules.pdf',
    created_at: timeFromNow(-18, '09:00'),
  },
  {
    ...management,
    ...event,
    id_discussion: '892',
    id_community: '12',
    topic: 'Flags and fireworks',
    description: '<p>Thank you all for a wonderful evening. The pictures are in the event gallery.</p>',
    attachments: '/pictures/national-day.jpg',
    created_at: timeFromNow(-35, '12:00'),
    start_date: timeFromNow(-24, '18:00'),
    end_date: timeFromNow(-24, '23:00'),
    location: 'Harbour',
  },
]

/** Classes and amenities on the dashboard; their address says which of the two they are. */
export const createOffers = () => [
  {
    id: '501',
    id_community: '12',
    title: 'Sunrise yoga',
    description: '<p>Tuesdays and Saturdays on the pool deck, for every level.</p>',
    image: '/pictures/yoga.jpg',
    url: '/enrollProgram/501',
  },
  {
    id: '601',
    id_community: '12',
    title: 'Tennis court',
    description: '<p>Floodlit, by the hour. Rackets at the reception.</p>',
    image: '/pictures/tennis-court.jpg',
    url: '/assetbooking/601',
  },
  {
    id: '502',
    id_community: '12',
    title: 'Swimming for children',
    description: '<p>Small groups from five years, with a certified coach.</p>',
    image: '/pictures/swimming.jpg',
    url: '/enrollProgram/502',
  },
  {
    id: '602',
    id_community: '27',
    title: 'Barbecue terrace',
    description: '<p>Room for twenty guests, with charcoal and shade.</p>',
    image: '/pictures/bbq-area.jpg',
    url: '/assetbooking/602',
  },
]

/**
 * Derives the file name from the title: 'Pool and gym rules' becomes 'pool-and-gym-rules.pdf',
 * found under '/documents/'. Only spaces are replaced, so a slash or a question mark in a title
 * would end up in the path.
 */
const documentRow = (id_document: string, id_community: string, document_title: string, size: number) => {
  const document_name = `${document_title.toLowerCase().replaceAll(' ', '-')}.pdf`
  return {
    id_document,
    id_community,
    id_category: '3',
    document_title,
    document_name,
    document_original_name: document_name,
    path: id_community,
    file_path: `/documents/${document_name}`,
    size,
  }
}

/**
 * The two handbooks share a title and therefore one `file_path`; their id, community, `path` and
 * size tell them apart. The size is the number given here and is not measured from a file.
 */
export const createDocuments = () => [
  documentRow('701', '12', 'Community handbook', 2_480_000),
  documentRow('702', '12', 'Fit-out guidelines', 915_000),
  documentRow('703', '12', 'Pool and gym rules', 184_000),
  documentRow('704', '27', 'Community handbook', 1_930_000),
  documentRow('705', '27', 'Waste collection calendar', 96_000),
]

/** Announcements pop up over the dashboard; `id_roles` are the readers they are meant for. */
export const createAnnouncements = () => [
  {
    id_announcement: '801',
    id_community: '12',
    id_roles: ['3'],
    announcement_title: "Owners' annual assembly",
    announcement_desc:
      '<p>The agenda and the budget for next year are ready to read. We look forward to you.</p>',
    announcement_image: '/pictures/lumira-heights.jpg',
    link: '/documents/assembly-agenda.pdf',
    announcement_link: '',
    created_at: timeFromNow(-2, '08:00'),
  },
  {
    id_announcement: '802',
    id_community: '12',
    id_roles: ['3', '4', '18'],
    announcement_title: 'The pool is open again',
    announcement_desc: '<p>With new tiles and warmer water, every day from 6:00 to 22:00.</p>',
    announcement_image: '/pictures/swimming.jpg',
    link: '',
    announcement_link: '',
    created_at: timeFromNow(-75, '08:00'),
  },
]
