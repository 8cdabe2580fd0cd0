import type { Place } from '@/flows/place/place'
import { PlacePickers } from '@/flows/place/PlacePickers'
import { noFile } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import { choice, noChoice } from '../fields'
import { anotherUnitReport, unitIssueCategories } from './IssueReport'
import { photoField, ReportSheet, type ReportProps } from './ReportSheet'

/** Reports noise, parking or another nuisance that comes from a unit. */
export function ReportanIssueAgainstAnotherUnit(sheet: ReportProps) {
  const form = useForm({ photo: noFile, category: noChoice, place: { value: {} as Place }, notes: {} })
  return (
    <ReportSheet
      {...sheet}
      heading="Issue Against Another Unit"
      form={form}
      fields={{
        photo: photoField,
        category: choice('Category', unitIssueCategories),
        place: {
          check: ({ unit }) => !unit && 'Please Select Unit',
          // What is missing shows when Done is pressed, not while the three are chosen one by one.
          show: ({ value, touched }) => (
            <PlacePickers value={value} touched={touched} onChange={(place) => form.fill({ place })} />
          ),
        },
        notes: {
          kind: 'text',
          label: 'Additional Notes',
          multiline: true,
          rules: { isRequired: true, minLengthLetter: 3 },
        },
      }}
      report={(issue) => anotherUnitReport(issue, issue.place.unit!)}
    />
  )
}
