/*
 * Answers the routes of a community's home: its description and pictures, its posts, answers to
 * events, comments and the survey questions. Posts come from the town and from a list of older
 * ones made once per community call, while interests and comments live in this closure and last as
 * long as it does. Routes that write find the resident with authorOf before anything is stored.
 * The routes for offerings and albums are spread into the same table, where a repeated path would
 * replace the earlier one.
 */
import { hosted } from '../hosted.ts'
import { createOlderPosts } from '../noticeboard.ts'
import { Refusal, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { residentOf } from '../town.ts'
import type { Town } from '../town.ts'
import { communityAlbums } from './communityAlbums.ts'
import { communityOfferings } from './communityOfferings.ts'

/** What the management wrote about each community. The villas have little to show. */
const pages: Record<string, { mobile_description: string; facilities: string; pictures: string[] }> = {
  12: {
    mobile_description:
      '<p>Two towers on the water, five minutes on foot from the promenade. Our <b>reception</b> is there for you day and night.</p>',
    facilities:
      '<ul><li>Pool deck with a family pool</li><li>Gym and tennis court</li><li>Club room</li><li>Harbour with twelve berths</li></ul>',
    pictures: [
      'lumira-heights',
      'swimming',
      'yoga',
      'tennis-court',
      'sunset-market',
      'kids-painting',
      'national-day',
      'bbq-area',
    ],
  },
  27: { mobile_description: '', facilities: '', pictures: [] },
}

/**
 * Ids are the position plus one, so reordering the list or inserting in the middle changes which
 * question an id means.
 */
const questions = [
  'Safety and security',
  'Nearness to work and schools',
  'Pools, gyms and gardens',
  'Quick maintenance',
  'Friendly neighbours',
  'Price',
].map((survey_question, i) => ({ id_survey_question: `${i + 1}`, survey_question }))

/** A community's home: what is said about it, its wall, and its survey. */
export function community(town: Town): Routes {
  // Made once, outside the handlers, so that every request sees the same older posts. town.posts
  // is read again on each call and therefore shows new posts.
  const older = createOlderPosts()
  const comments = [
    { id_discussion: '905', user_name: 'Omar Haddad', comment: 'I saw him by the lifts this morning.' },
  ]
  /** By resident, then by event. */
  const interests = new Map<string, Record<string, string>>()

  const postsOf = ({ text }: Call) =>
    [...town.posts, ...older].filter((one) => one.id_community === text('id_community'))
  // The category must match as well as the id: '3' for events and '5' for discussions. An answer
  // to an event can't land on a discussion, nor a comment on an event.
  const postOf = (call: Call, id_category: string) =>
    required(
      postsOf(call).find(
        (one) => one.id_discussion === call.text('id_discussion') && one.id_category === id_category,
      ),
      'Post not found',
    )
  const authorOf = ({ text }: Call) => required(residentOf(town, text('id_user')), 'Please login again')

  return {
    '/cwall/getcommunityinfo': (call) => {
      const place = required(
        town.communities.find((one) => one.id_community === call.text('id_community')),
        'Community not found',
      )
      // A community without an entry gets an empty page and no pictures.
      const { pictures = [], ...page } = pages[place.id_community] ?? {}
      // The second picture goes into the description. Community 12 shows 'swimming' there, and
      // community 27 has no pictures, so its description ends after the text.
      const [, second] = pictures
      const picture = second ? `<img alt="" src="${call.origin}/pictures/${second}.jpg">` : ''
      // The built description comes after the spreads so that it replaces the plain one from
      // place.
      return {
        community_info: { ...place, ...page, description: `<p>${place.description}</p>${picture}` },
        discussion_posts: postsOf(call),
        event_calender: postsOf(call).filter((one) => one.id_category === '3'),
        community_images: pictures.map((name, i) => ({
          id_community_images: `${i + 1}`,
          image: hosted(`${name}.jpg`),
        })),
        Amenity_Booking: 'Y',
        Classes_Booking: place.owner_type === 'U' ? 'N' : 'Y',
      }
    },
    '/cwall/getall': (call) => ({
      event_interest: interests.get(call.text('userId')) ?? [],
      discussions_comment: comments.filter((one) =>
        postsOf(call).some((post) => post.id_discussion === one.id_discussion),
      ),
    }),
    '/cwall/geteventinterest': (call) => {
      const { id_user } = authorOf(call)
      const code = call.text('id_discussion_event_interest')
      if (!/^[123]$/.test(code)) throw new Refusal('Please choose an answer')
      // Earlier answers are copied into a new record, and a new answer to the same event replaces
      // the old one. Spreading undefined adds nothing, so a resident's first answer needs no
      // special case.
      interests.set(id_user, { ...interests.get(id_user), [postOf(call, '3').id_discussion]: code })
      return { status: 'success' }
    },
    '/Cwall/communitydiscussionscomment': (call) => {
      const { first_name, last_name } = authorOf(call)
      // Trimming first means a comment of spaces alone is refused.
      const comment = call.text('comment').trim()
      if (!comment) throw new Refusal('Please enter a comment')
      // postOf is evaluated before push runs, so a post that isn't found leaves the comments as
      // they were.
      comments.push({
        id_discussion: postOf(call, '5').id_discussion,
        user_name: `${first_name} ${last_name}`,
        comment,
      })
      return { status: 'success' }
    },

    '/cwall/getsurveyquestion': () => questions,
    '/cwall/savesurveyanswer': (call) => {
      authorOf(call)
      if (!call.list('surveyanswer').length) throw new Refusal('Please choose an answer')
      return {}
    },

    ...communityOfferings(town),
    ...communityAlbums(town),
  }
}
