/**
 * Names the move-out from a unit, which is asked for in a form and answered in the request's own record.
 * That record knows the unit by its name alone.
 */
export const moveOutOf = (precinct_name = '', unit_name = '') => `move-out from ${precinct_name} ${unit_name}`
