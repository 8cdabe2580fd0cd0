/*
 * Serves a resident's members, vehicles and personal documents. Members and vehicles live in
 * variables of `household`, while mail, documents and photos go to the town. Most changes first
 * look up the unit or row concerned and check the fields, and only then write, so a refused call
 * leaves the lists as they were.
 */
import { dayFromNow } from '../dates.ts'
import { createMembers, createVehicles, parking, relations } from '../households.ts'
import { Refusal, Reply, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { unitsOf } from '../town.ts'
import type { Town } from '../town.ts'
import { keepFiles, keptFile } from '../uploads.ts'

/** These calls say inside their `data` how it went. */
export const saved = (msg: string) => ({ status: 'success', msg })

export function demand({ text }: Call, ...fields: string[]) {
  // Only the first empty field is named, in the order the caller lists them.
  const missing = fields.find((field) => !text(field))
  if (missing) throw new Refusal(`The field ${missing} is required`)
}

/**
 * Counted for the whole module, not for each town, so no two photos get the same number while the
 * process runs.
 */
let photos = 0

/** Keeps a photo and gives its address, which is a new one each time; "" without a photo. */
export function keepPhoto(town: Town, dataUrl: string) {
  // The number goes up even when there turns out to be no photo, so gaps are normal.
  photos += 1
  // A vehicle's photo comes labelled as a PDF.
  const { photo } = keepFiles(town, `${photos}`, { photo: dataUrl.replace('image/pdf', 'image/jpg') })
  return photo ? `/pictures/uploads/${photo as string}` : ''
}

/** Members, vehicles and papers of a resident. */
export function household(town: Town): Routes {
  const members = createMembers()
  // Reassigned on deletion, unlike `members`, whose rows stay in place and are only marked
  // inactive.
  let vehicles = createVehicles()
  // Members and vehicles draw from this one counter. It is raised before use, so the first new row
  // of either kind gets 6301.
  let lastId = 6300
  const logins = new Set<string>()

  const ownUnit = ({ text }: Call) =>
    required(
      unitsOf(town, text('id_user')).find((unit) => unit.id_property === text('id_unit')),
      'This unit is not yours',
    )
  // A deleted member counts as missing here, so it can't be edited, deleted again or given a
  // login.
  const memberOf = ({ text }: Call) =>
    required(
      members.find((one) => one.id_property_members === text('id_member') && one.is_active === 'Y'),
      'This member no longer exists',
    )
  const parked = (id_unit: string) => vehicles.filter((one) => one.id_unit === id_unit).length

  function memberFields(call: Call) {
    const { text } = call
    demand(call, 'name', 'email', 'mobile_no', 'gender')
    // The member being edited is left out, or keeping one's own email address would count as a
    // clash. Deleted members are left out too, which frees their addresses.
    const others = members.filter(
      (one) => one.is_active === 'Y' && one.id_property_members !== text('id_member'),
    )
    if (others.some(({ email }) => email === text('email')))
      throw new Refusal('Another member has this email address')
    // The call sends the relationship's id, but the member's row stores its name.
    const relation = required(
      relations.find(({ id }) => id === text('id_relationship')),
      'Please choose a relationship',
    ).name
    return {
      name: text('name'),
      email: text('email'),
      mobile_no: text('mobile_no'),
      gender: text('gender'),
      relation,
    }
  }

  return {
    'GET pictures/uploads/:name': ({ params }) =>
      keptFile(town, params.name ?? '') ?? new Response('', { status: 404 }),

    '/MyProfile/getusermemberlist': ({ text }) => members.filter((one) => one.id_user === text('id_user')),
    '/MyProfile/addmember': (call) => {
      // The fields are checked first, as the spread comes first: a refusal uses up no id and keeps
      // no photo.
      members.push({
        ...memberFields(call),
        id_property_members: `${++lastId}`,
        id_user: call.text('id_user'),
        is_active: 'Y',
        image: keepPhoto(town, call.text('member_img')),
      })
      return saved('Member added successfully')
    },
    '/MyProfile/editmember': (call) => {
      // Both lookups finish before `Object.assign` writes, so a refused edit changes nothing.
      const member = Object.assign(memberOf(call), memberFields(call))
      // Without a new photo keepPhoto gives "", and the old image stays.
      member.image = keepPhoto(town, call.text('member_img')) || member.image
      return saved('Member updated successfully')
    },
    '/MyProfile/deletemember': (call) => {
      memberOf(call).is_active = 'N'
      return saved('Member deleted successfully')
    },
    '/MyProfile/createLogin': (call) => {
      const { email, name } = memberOf(call)
      // Logins are remembered by email address, so a second request for the same address sends no
      // mail.
      if (logins.has(email)) return Response.json({ message: `${name} has a login already` }, { status: 400 })
      logins.add(email)
      town.mail.push({ to: email, text: `Dear ${name}, an account was made for you.` })
      return { msg: `The login was sent to ${email}` }
    },

    '/MyProfile/getvehicleList': ({ text }) => vehicles.filter((one) => one.id_user === text('id_user')),
    '/myProfile/getVehicleStatus': (call) => {
      const { id_property } = ownUnit(call)
      return new Reply({
        status: 'success',
        data: parking[id_property] ?? [],
        used_limit: parked(id_property),
      })
    },
    '/MyProfile/addvehicle': (call) => {
      const { text } = call
      const { id_property, id_community, unit_name } = ownUnit(call)
      demand(call, 'vehicle_no', 'vehicle_plate_src', 'vehicle_plate_code', 'vehicle_make', 'vehicle_expiry')
      // Only active spaces count towards the limit.
      const spaces = (parking[id_property] ?? []).filter(({ is_active }) => is_active === 'Y')
      // Limits are turned into numbers before adding: '1' and '2' allow three vehicles, so the
      // call passes with two parked and is refused with three. A unit without spaces has a limit
      // of 0 and takes none.
      if (parked(id_property) >= spaces.reduce((sum, { limit }) => sum + Number(limit), 0))
        throw new Refusal('All parking spaces of this unit are taken')
      // These fields keep their names in the stored row; the plate fields are renamed below.
      const kept = ['make_year', 'vehicle_model', 'vehicle_color', 'vehicle_expiry']
      vehicles.push({
        ...Object.fromEntries(kept.map((field) => [field, text(field)])),
        ...{ id_property_parking: `${++lastId}`, id_user: text('id_user'), id_unit: id_property },
        ...{ id_community, unit_name, vehicle_no: text('vehicle_no'), is_acknowledge: 'N' },
        plate_source: text('vehicle_plate_src'),
        plate_code: text('vehicle_plate_code'),
        file_attachment: keepPhoto(town, text('file_attachment')),
      })
      return saved('Vehicle added successfully')
    },
    '/MyProfile/deletevehicle': ({ text }) => {
      // Both the vehicle's id and its owner must match.
      const vehicle = required(
        vehicles.find(
          (one) => one.id_property_parking === text('id_vehicle') && one.id_user === text('id_user'),
        ),
        'This vehicle no longer exists',
      )
      // The helpers read the variable itself, so `parked` counts without this vehicle from now on
      // and its space is free again.
      vehicles = vehicles.filter((one) => one !== vehicle)
      return saved('Vehicle deleted successfully')
    },

    '/MyProfile/adddocuments': (call) => {
      const { text, list } = call
      const { id_community } = ownUnit(call)
      demand(call, 'id_document_category', 'document_title', 'expiry_date', 'id_proof')
      // One entry that is still a data URL is enough to refuse the whole upload.
      if (list('id_proof').some((file) => file.startsWith('data:')))
        throw new Refusal('A file cannot be read')
      // A document that expires today is still accepted.
      if (text('expiry_date') < dayFromNow(0)) throw new Refusal('This document has expired')
      town.personalDocuments.push({
        ...{ id_user: text('id_user'), id_community, is_approved: 'N' },
        ...{ document_title: text('document_title'), expiry_date: text('expiry_date') },
      })
      return saved('Document uploaded successfully')
    },
  }
}
