/*
 * Shows the document rows, the upload widgets and the marked calendar with sample data. Only the
 * document rows are tied to state here: `Documents` gets `files` and hands changes back through
 * `setFiles`. The calendar's fixed dates all lie in January 2027, and a pressed day goes to
 * `nothing`.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { MarkedCalendar } from '../calendar/MarkedCalendar'
import { Documents, type DocumentFiles, type DocumentRow } from '../forms/Documents'
import { FileField } from '../forms/FileField'
import { UploadWidget } from '../uploads/UploadWidget'
import { UploadWidgetV2 } from '../uploads/UploadWidgetV2'
import { nothing, Shelf } from './Shelf'

/**
 * These keys tie the rows to the files state, so a new row needs its key added here first.
 */
type Paper = 'passport' | 'lease'
const papers: DocumentRow<Paper>[] = [
  { key: 'passport', label: 'Passport copy', asterisk: true, limit: 2_000_000 },
  {
    key: 'lease',
    label: 'Tenancy contract, signed by the owner and by every tenant',
    link: { title: 'Sample', address: 'https://keldra.example/sample.pdf' },
    hint: 'Only PDF, JPG, and PNG files are allowed',
  },
]
const pixel =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR4nGO4OjXhPwAGrQKq8UTNbwAAAABJRU5ErkJggg=='

export function FileShelf() {
  // Starts without a file for either paper. As `touched` is set from the outset, the required
  // passport row is shown as one that the user has already been to.
  const [files, setFiles] = useState<DocumentFiles<Paper>>({})
  return (
    <>
      <Shelf name="Files">
        <Documents rows={papers} value={files} onChange={setFiles} touched />
        <UploadWidget
          multipleLimit={4}
          preImages={[
            { img: pixel, typeOfImg: 'png' },
            { img: 'JVBERi0', typeOfImg: 'pdf', imageName: 'Title deed of the villa 12.pdf' },
          ]}
        />
        <UploadWidgetV2 multiple={false} buttonTitle="UPLOAD PHOTO" />
        <FileField label="Payment proof" asterisk touched valid={false} hint="A photo of the receipt" />
        <View style={{ width: 90, height: 90, borderRadius: 45, backgroundColor: '#eee' }}>
          <UploadWidgetV2 iconButton fileManager={false} buttonTitle="Change photo" />
        </View>
      </Shelf>
      <Shelf name="Days">
        <MarkedCalendar
          minDate="2027-01-05"
          calenderStartDate="2027-01-12"
          disabledWeekends={[{ days: 5 }]}
          blocked={['2027-01-20']}
          onDayPress={nothing}
        />
      </Shelf>
    </>
  )
}
