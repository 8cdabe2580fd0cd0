/*
 * Answers look-ups of communities, buildings and units from the shared town data, without changing
 * it. One look-up starts from the units of a user and narrows communities and precincts to those
 * where such a unit lies. The others filter the town by what the call names, or return the
 * communities whole.
 */
import type { Call, Routes } from '../route.ts'
import { unitsOf } from '../town.ts'
import type { Town } from '../town.ts'

/** Communities, buildings and units: the resident's own, and all of them for those who choose one. */
export function places(town: Town): Routes {
  // The call may name several buildings. An empty list matches no unit.
  const unitsOfBuilding = ({ list }: Call) =>
    town.units.filter((unit) => list('id_precinct_arr').includes(unit.id_precinct))

  // Two paths share `unitsOfBuilding` and so answer alike.
  return {
    '/Login/getuserunits': ({ text }) => {
      // The filters below run over the communities and precincts, so two units in one building
      // still yield it once.
      const units = unitsOf(town, text('id_user'))
      return {
        community: town.communities.filter((one) =>
          units.some((unit) => unit.id_community === one.id_community),
        ),
        precinct: town.precincts.filter((one) => units.some((unit) => unit.id_precinct === one.id_precinct)),
        units,
      }
    },
    '/GeneralMethods/getallcommunities': () => town.communities,
    '/GeneralMethods/getAllCommunityHandbooks': () =>
      Object.fromEntries(
        town.documents
          .filter((one) => one.document_title === 'Community handbook')
          .map((one) => [one.id_community, one.file_path]),
      ),

    '/Login/setsessionaccesscommunity': ({ text }) =>
      Object.fromEntries(
        town.communities
          .filter((one) => text('restrict_dubai') !== '1' || one.owner_type !== 'U')
          .map((one) => [one.id_community, one.name]),
      ),
    '/GeneralMethods/getpreclist': ({ text }) =>
      town.precincts.filter((one) => one.id_community === text('id_community')),
    '/GeneralMethods/getunitlist': unitsOfBuilding,
    '/GeneralMethods/getprecunitlist': unitsOfBuilding,
  }
}
