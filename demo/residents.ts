/** Somebody with an account, as the sign-in answer shows them, and what the back end keeps to itself. */
export interface Resident {
  /**
   * Key that joins a resident to the rest: `about` below is keyed by it, and the routes look
   * accounts up with it. An account without an entry in `about` still gets a sign-in row, with an
   * empty description.
   */
  id_user: string
  /** The account that the resident's bills belong to. */
  id_partners: string
  /**
   * The samples pair '3' with Owner, '4' with Tenant and '18' with Occupant. `role_name` is stored
   * separately, so the two have to be changed together.
   */
  id_role: '3' | '4' | '18'
  role_name: string
  first_name: string
  last_name: string
  email: string
  phone: string
  /**
   * A path that starts with /pictures/ gets the host put in front when the reply is written;
   * 'logo.png' does not match that pattern and goes out unchanged.
   */
  user_icon: string
  /**
   * An `id_nationality` as the nationality call numbers them, counted from 1 and kept as text.
   */
  nationality: string
  occupation: string
  password: string
  /** What the dashboard asks for until it is done: 0 to do, 1 done. */
  todo: { tnc: 0 | 1; password: 0 | 1; do_movein: 0 | 1 }
  /** Set for accounts that sign in with a one-time password. */
  otp?: string
  /** The national identity linked to the account. */
  uuid?: string
  dashboardOrder?: string
  deviceToken?: string
}

/**
 * Spread into each account, so that ticking off a task for one resident leaves the others alone.
 * An exception has to follow the spread, as in `{ ...done, tnc: 0 }`, or the 1 would win.
 */
const done = { tnc: 1, password: 1, do_movein: 1 } as const

/**
 * Builds new objects on each call, so a caller may change its residents freely. `signIns` below
 * makes a set of its own when the module loads, and therefore keeps showing the starting
 * passwords.
 */
export const createResidents = (): Resident[] => [
  {
    id_user: '1001',
    id_partners: '7101',
    id_role: '3',
    role_name: 'Owner',
    first_name: 'Mariam',
    last_name: 'Al Suwaidi',
    email: 'mariam@example.com',
    phone: '+971501234567',
    user_icon: '/pictures/owner.png',
    nationality: '1',
    occupation: 'Architect',
    password: 'marina1',
    todo: { ...done },
  },
  {
    id_user: '1002',
    id_partners: '7102',
    id_role: '4',
    role_name: 'Tenant',
    first_name: 'Daniel',
    last_name: 'Fernandes',
    email: 'daniel@example.com',
    phone: '+971529876543',
    user_icon: '/pictures/tenant.png',
    nationality: '9',
    occupation: 'Nurse',
    password: 'marina2',
    todo: { ...done },
  },
  {
    id_user: '1003',
    id_partners: '7103',
    id_role: '4',
    role_name: 'Tenant',
    first_name: 'Priya',
    last_name: 'Nair',
    email: 'priya@example.com',
    phone: '+971551112233',
    user_icon: 'logo.png',
    nationality: '9',
    occupation: '',
    password: 'marina3',
    todo: { ...done, tnc: 0 },
  },
  {
    id_user: '1004',
    id_partners: '7104',
    id_role: '4',
    role_name: 'Tenant',
    first_name: 'Omar',
    last_name: 'Haddad',
    email: 'omar@example.com',
    phone: '+971567654321',
    user_icon: 'logo.png',
    nationality: '11',
    occupation: 'Pilot',
    password: 'marina4',
    todo: { ...done },
    otp: '246810',
  },
  {
    id_user: '1005',
    id_partners: '7105',
    id_role: '3',
    role_name: 'Owner',
    first_name: 'Khalid',
    last_name: 'Al Mansoori',
    email: 'khalid@example.com',
    phone: '+971504455667',
    user_icon: 'logo.png',
    nationality: '1',
    occupation: 'Engineer',
    password: 'marina5',
    todo: { ...done },
  },
  {
    id_user: '1006',
    id_partners: '7106',
    id_role: '18',
    role_name: 'Occupant',
    first_name: 'Sofia',
    last_name: 'Marchetti',
    email: 'sofia@example.com',
    phone: '+971508899001',
    user_icon: 'logo.png',
    nationality: '11',
    occupation: 'Teacher',
    password: 'marina6',
    todo: { ...done },
  },
]

/**
 * The text for '1004' repeats that account's `otp` by hand, so both have to change together.
 */
const about: Record<string, string> = {
  '1001': 'owner, three units in two communities',
  '1002': 'tenant of one flat',
  '1003': 'new here, without a unit yet',
  '1004': 'tenant, signs in with the one-time password 246810 (a new one is always one higher)',
  '1005': 'owner of the flats that Daniel and Omar rent',
  '1006': 'occupant whose contract has just run out, asked to renew it',
}

/** The accounts to try the app with. */
export const signIns = createResidents().map(({ id_user, first_name, last_name, email, password }) => ({
  name: `${first_name} ${last_name}`,
  email,
  password,
  about: about[id_user] ?? '',
}))
