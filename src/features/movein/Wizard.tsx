/*
 * Holds everything entered as one draft and lends each sheet its part of it. `open` names the
 * sheet on view; a sheet hands its part back through a callback that merges it into the draft and
 * closes the sheet. The sections, the names of what is missing and the sender are derived anew on
 * each render from the draft, the mode and the unit checks. Submitting sends the draft when
 * nothing is missing, and otherwise marks the gaps and leads to the first.
 */
import { useState } from 'react'
import { isOwner, isTenant } from '@/core/roles'
import { read, text } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { MoveInDetails } from '@/flows/place/MoveInDetails'
import { useHomes } from '@/flows/place/place'
import { choiceOf, UnitDetailsModal, type UnitChoice } from '@/flows/place/UnitDetailsModal'
import { getMoveinCom } from '@/server/actions/moving'
import { GeneralModal } from '@/ui/dialogs/GeneralModal'
import { ErrorText } from '@/ui/forms/ErrorText'
import { showFirstFault } from '@/ui/forms/FieldScroll'
import { useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { TryAgain } from '@/ui/TryAgain'
import type { Sender } from './bodies'
import { emptyDraft, withUnit, type Draft, type Mode, type WizardUserType } from './draft'
import { useNationalityRow } from './fields'
import { appointmentText, sectionsOf, type Section, type SectionId } from './sections'
import { MoveInPicker } from './sheets/AppointmentPicker'
import { EmergencyContact, MoveInRepresentativeDetails } from './sheets/contactSheets'
import { NumberOfPeople, NumberOfVehicles } from './sheets/countSheets'
import { DocumentDetails } from './sheets/DocumentDetails'
import { LoginUnitDetailModel } from './sheets/LoginUnitDetailModel'
import { OccupancyDetails } from './sheets/OccupancyDetails'
import { ResidentInput, ResidentInput2 } from './sheets/residentSheets'
import { useLeaveGuard } from './useLeaveGuard'
import { useSendDraft } from './useSendDraft'
import { AsContact, useUnitChecks } from './useUnitChecks'
import { WizardPage } from './WizardPage'

const titles: Record<Mode, string> = {
  register: 'Register',
  moveIn: 'Move-in Request',
  within: 'Move-in Within Community',
  addUnit: 'Add Unit Request',
}

/** The long form by which a resident gets in: a card for each section, and a sheet behind each card. */
export function Wizard({ mode, userType }: { mode: Mode; userType: WizardUserType }) {
  const user = useAppState((state) => state.user.data)
  const { community } = useKeptSelection()
  const { units } = useHomes()
  // With several homes there is no telling which one is meant, so nothing is filled in and the
  // user has to choose.
  const onlyUnit = mode !== 'register' && units.length === 1 ? units[0] : undefined

  // The initialiser runs on the first render alone, so homes that arrive later do not fill in the
  // unit. Adding a unit starts empty even with one home on record, because the form is about
  // another one.
  const [entered, setEntered] = useState<Draft>(() => {
    if (!onlyUnit || mode === 'addUnit') return emptyDraft
    const management = mode === 'moveIn' && { manage_pm: read(text, onlyUnit.manage_pm) }
    return { ...emptyDraft, unit: { ...choiceOf(onlyUnit), ...management } }
  })
  /** Undefined until the first sheet is opened, null between sheets. */
  const [open, setOpen] = useState<SectionId | 'unit' | null>()
  // Moving within the community with a single home starts out marked, so its gaps show before the
  // first attempt to submit. Nothing sets the mark back to false.
  const [isMarked, setIsMarked] = useState(mode === 'within' && Boolean(onlyUnit))
  const [isWarned, setIsWarned] = useState(false)

  const { unit } = entered
  // Registering and moving within the community pass null in place of the unit, even after one was
  // chosen.
  const checks = useUnitChecks(user, mode === 'moveIn' || mode === 'addUnit' ? unit : null)
  const nationality = useNationalityRow()
  // Closing a sheet sets `open` to null, not undefined, so the guard stays on from the first sheet
  // opened, even if nothing was entered there. `release` goes to `useSendDraft`.
  const release = useLeaveGuard(open !== undefined)

  // The holder found by the checks goes before the signed-in user. Somebody registering has no
  // account to draw on.
  const account = mode === 'register' ? undefined : (checks.holder ?? read(AsContact, user))
  // Account data overrides what was typed for the resident, but does not create one: a resident
  // not yet entered stays empty, and so the section still counts as unfilled. Whatever reads the
  // form should take `draft`, not `entered`.
  const draft = { ...entered, resident: entered.resident && { ...entered.resident, ...account } }
  const isMovingIn = mode === 'moveIn'
  // The call sets the communities of the server's session. In the other modes the unit sheet makes it.
  useLoad(
    getMoveinCom,
    isMovingIn ? { id_user: user.id_user, id_user_type: user.id_user_type ?? 1, restrict_dubai: 0 } : null,
  )
  // Also serves the sheets and sections as their situation. `isManaged` and `needsContract` can be
  // true for a move-in request alone, whatever the checks say in another mode.
  const sender: Sender = {
    mode,
    userType,
    user,
    manage_pm: checks.manage_pm,
    isManaged: isMovingIn && checks.isManaged,
    isOwner: isOwner(user),
    needsContract: isMovingIn && isTenant(user) && community?.owner_type === 'U',
    hasOneUnit: Boolean(onlyUnit),
  }
  const send = useSendDraft(draft, sender, release)
  const sections = sectionsOf(draft, sender, onlyUnit && mode !== 'within' ? account : undefined)
  // The unit has no section of its own, so it is put in front by hand. Without a unit and with one
  // unfinished section called 'Occupancy Details' the list is ['Unit', 'Occupancy Details'].
  const lacking = [
    ...(unit ? [] : ['Unit']),
    ...sections.filter(({ isMissing }) => isMissing).map(({ name }) => name),
  ]
  // A move-in request waits for the checks, because their answers decide what is asked and sent.
  // The wait is named once nothing else is lacking, so that it does not crowd out what the user
  // can act on.
  const missing =
    lacking.length === 0 && isMovingIn && checks.isChecking ? ['the check of your unit'] : lacking

  // Merges into the latest state, so two changes in a row both survive. The merge is shallow: a
  // part such as `people` is replaced whole.
  const change = (news: Partial<Draft>) => setEntered((held) => ({ ...held, ...news }))
  const close = () => setOpen(null)
  const sheet = (id: SectionId | 'unit') => ({ isVisible: open === id, closeModal: close })
  const done = (news: Partial<Draft>) => {
    change(news)
    close()
  }
  // The id is both the sheet's name and the draft's key, hence the type that demands both:
  // `step('people')` opens on 'people' and stores its payload as `{ people: payload }`.
  const step = <Name extends SectionId & keyof Draft>(id: Name) => ({
    ...sheet(id),
    parentCallback: (payload: Draft[Name]) => done({ [id]: payload }),
  })

  const unitSheet = {
    ...sheet('unit'),
    parentCallback: (choice: UnitChoice) => {
      done(withUnit(draft, choice))
      // Picking the same unit again would not by itself count as a change, so the checks are
      // restarted outright. Resetting the warning lets a dismissed message appear again for the
      // new answer.
      checks.restart()
      setIsWarned(false)
    },
  }
  // For a move-in request the unit's own `owner_type` decides, and the community's stands in when
  // that is empty; 'U' lifts the need for an occupation. In the other modes it is needed
  // regardless.
  const residents = {
    nationality,
    unit_id: unit?.id_unit,
    needsOccupation: !isMovingIn || (unit?.owner_type || community?.owner_type) !== 'U',
  }
  const schedule = { draft, change, situation: sender, daysLeft: checks.daysLeft, holidays: checks.holidays }
  const dismissWarning = () => setIsWarned(true)
  // Marking comes with the attempt, so a form not yet tried is not covered in red. The missing
  // names are read from this render, which includes a check still running.
  const submit = () => {
    if (missing.length === 0) return void send()
    setIsMarked(true)
    showFirstFault()
  }

  return (
    <>
      <WizardPage
        title={titles[mode]}
        onSubmit={submit}
        missing={missing}
        isMarked={isMarked}
        strict={mode === 'addUnit'}
        unit={{ choice: unit, open: () => setOpen('unit') }}
      >
        {isMovingIn && checks.retry && <TryAgain onPress={checks.retry} />}
        {sections.map((section) => (
          <SectionCard
            key={section.id}
            section={section}
            inspection={section.id === 'occupancy' && sender.isManaged && appointmentText(draft.inspection)}
            isMarked={isMarked}
            onPress={() => setOpen(section.id)}
          />
        ))}
      </WizardPage>

      {mode === 'within' ? (
        <LoginUnitDetailModel {...unitSheet} />
      ) : (
        <UnitDetailsModal
          {...unitSheet}
          userType={userType}
          hideUnits={isMovingIn}
          byPassLoginUser={mode === 'addUnit'}
          restrictDubai={mode === 'addUnit' ? undefined : false}
        />
      )}
      <MoveInRepresentativeDetails {...step('representative')} />
      <NumberOfPeople {...step('people')} />
      <ResidentInput {...step('resident')} {...residents} account={account} userSignUpType={userType} />
      <ResidentInput2 {...step('resident2')} {...residents} canBePrimary={mode === 'register'} />
      <NumberOfVehicles {...step('vehicles')} />
      <EmergencyContact {...step('emergency')} />
      <DocumentDetails
        {...step('documents')}
        hasContract={isTenant(user) || userType === 'tenant'}
        needsContract={sender.needsContract}
        isCoolingRequired={checks.hasCooling}
      />
      <OccupancyDetails {...sheet('occupancy')} {...schedule} isMarked={isMarked} />
      {open === 'moveIn' && <MoveInPicker {...schedule} onClose={close} />}
      <GeneralModal
        isVisible={checks.hasRequest && !isWarned}
        headerText="Message!"
        detailText={`You have already submitted a ${isMovingIn ? 'Move-in ' : ''}request for this unit.`}
        buttonText="Ok"
        navigateTo={dismissWarning}
        closeModal={dismissWarning}
      />
    </>
  )
}

interface SectionCardProps {
  section: Section
  /** False on every card but the one that tells of an inspection. */
  inspection?: string | false
  isMarked: boolean
  onPress: () => void
}

/**
 * Without a summary the card shows its placeholder, with an asterisk if something is required.
 * With one it can still be incomplete, and then says so even before `isMarked` turns it invalid.
 */
function SectionCard({ section, inspection = false, isMarked, onPress }: SectionCardProps) {
  const { name, placeholder = name, summary, title = name, tag, isMissing } = section
  const card = { inValid: isMarked && isMissing, onPress, testID: `MoveIn-${name}` }
  if (!summary) return <MoveInDetails {...card} info={placeholder} asterisk={isMissing} />
  return (
    <MoveInDetails
      {...card}
      info={summary}
      styleColor={theme.colors.black}
      body={isMissing && <ErrorText>Not complete yet</ErrorText>}
      Title={title}
      PrimaryContact={tag}
      {...(inspection !== false && {
        inspectionTitle: 'Inspection Date & Time',
        inspection,
        moveinTitle: 'Move-in Date & Time',
      })}
    />
  )
}
