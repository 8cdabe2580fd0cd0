/*
 * Reads partial raw records through Tenancy and checks the band of rents and the stage that follow
 * from them.
 */
import { read } from '@/core/shapes'
import { proposalBand, stageOf, Tenancy } from './proposal'

const tenancy = (terms: object, besides = {}) =>
  read(Tenancy, { userDetails: { current_rent: '100', ...terms }, ...besides })!

// An agreed 120 gives 108 to 126, ten percent down and five up; a short renewal falls back to the
// current 100.
test.each([
  [{}, {}, 90, 105],
  [{ current_rent: null }, {}, 0, Infinity],
  [{ aggred_to_renew_amout: '120' }, {}, 108, 126],
  [{ aggred_to_renew_amout: '120' }, { checkShortRen: { id: 3 } }, 90, 105],
])('the band of %j with %j', (terms, besides, minValue, maxValue) =>
  expect(proposalBand(tenancy(terms, besides))).toEqual({ minValue, maxValue }),
)

const declined = { tenant_reponse: { is_agreed_to_renew: '0' } }

// With is_disabled set, the number 0 is open but the string '0' is submitted, so is_replied must
// reach stageOf unconverted.
test.each([
  [{ is_replied: 0 }, { is_disabled: 'disabled' }, 'open'],
  [{ is_replied: '0' }, { is_disabled: 'disabled' }, 'submitted'],
  [{ is_replied: '1', renewal_choice: '10' }, declined, 'submitted'],
  [{ is_replied: 1, renewal_choice: '10' }, declined, 'declined'],
  [{ is_replied: 1 }, {}, 'submitted'],
  [{}, {}, undefined],
])('%j with %j is %s', (terms, besides, stage) => expect(stageOf(tenancy(terms, besides))).toBe(stage))
