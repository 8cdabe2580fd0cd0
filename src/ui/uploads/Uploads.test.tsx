/*
 * Drives the upload fields by their visible buttons and messages, with the file picker replaced by
 * prepared answers. Size checks, refusals and reading thus run through the real `takeFile`, and
 * what the form is told is compared with what stays on screen. State carries over within a test,
 * so its steps depend on their order: a source can be pressed only while the choice is open.
 */
import { useState, type ReactElement } from 'react'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { pickFile, type PickedFile, type Refusal } from '@/platform/pickFile'
import { UPLOAD_FILE_SIZE_2_MB } from '@/core/config'
import { KeldButton } from '../buttons/KeldButton'
import { Documents, hasDocuments, type DocumentFiles } from '../forms/Documents'
import { LayerHost } from '../layers/LayerHost'
import { UploadWidget } from './UploadWidget'
import { UploadWidgetV2 } from './UploadWidgetV2'

// Jest lifts this above the imports, so `takeFile` gets the mocked picker too.
jest.mock('@/platform/pickFile')

const show = (field: ReactElement) => render(<LayerHost>{field}</LayerHost>)
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

/**
 * Serves as photo and document alike: a photo takes its type from `extension`, a document its
 * `imageName` from `name`. `size` is independent of the content, so limits can be tested without
 * large data.
 */
const file = (content: string, size = 1): PickedFile => ({
  uri: `file:///cache/${content}.jpeg`,
  name: `${content}.pdf`,
  extension: 'jpeg',
  size,
  read: async () => content,
})
const photo = (img: string) => ({ img, typeOfImg: 'jpeg' })
const pdf = (img: string) => ({ img, typeOfImg: 'pdf', imageName: `${img}.pdf` })

async function choose(source: string, answer?: PickedFile | Refusal) {
  // The answer must be queued before the press, which calls the picker at once. It serves one
  // call.
  jest.mocked(pickFile).mockResolvedValueOnce(answer)
  await press(source)
}

test('what cannot be taken is said, and the choice stays open with everything kept', async () => {
  const told = jest.fn()
  await show(<UploadWidget preImages={[photo('old')]} multipleLimit={3} onImagesUpdate={told} />)
  await press('Upload')
  // Its size of 1 passes the limit, so the failure comes from reading and ends in the `catch` of
  // `takeFile`.
  const broken = { ...file('a'), read: () => Promise.reject(new Error('gone')) }
  const faults = [
    ['Take a Photo', file('a', 5_000_001), /lesser than or equal to 5MB$/],
    ['Upload a File', file('a', 5_000_001), /lesser than or equal to 5 MB$/],
    ['Take a Photo', 'refused', 'Please allow all requested permissions to continue'],
    ['Take a Photo', 'blocked', 'please grant permission in setting and Try'],
    ['Choose from Gallery', broken, 'This file cannot be read'],
  ] as const
  // The sheet is never reopened between rounds, so each press also proves that the failure before
  // it left the choice open.
  for (const [source, answer, words] of faults) {
    await choose(source, answer)
    screen.getByText(words)
    await press('OK')
  }
  await choose('Choose from Gallery', undefined)
  expect(told).not.toHaveBeenCalled()

  await choose('Choose from Gallery', file('new', 5_000_000))
  expect(told).toHaveBeenLastCalledWith([photo('old'), photo('new')])
  expect(screen.queryByText('Cancel')).toBeNull()
  await press('Delete Photo 1')
  expect(told).toHaveBeenLastCalledWith([photo('new')])
  // The remaining photo has moved up to number 1. Deleting it empties the list, which the form
  // gets as null, not as [].
  await press('Delete Photo 1')
  expect(told).toHaveBeenLastCalledWith(null)
})

test('a form that hands its content back sees one picture, and a new content takes its place', async () => {
  const told = jest.fn()
  function Form() {
    const [content, setContent] = useState<string | null>('old')
    const update = (next: string | null) => {
      told(next)
      setContent(next)
    }
    return (
      <>
        <UploadWidgetV2 multiple={false} preImages={content} onImagesUpdate={update} buttonTitle="UPLOAD" />
        <UploadWidget buttonTitle="Load" onImagesUpdate={() => setContent('loaded')} />
      </>
    )
  }
  await show(<Form />)
  await press('Delete Photo 1')
  await press('UPLOAD')
  await choose('Take a Photo', file('new'))
  // The null that comes back after the deletion removes nothing more. "new" comes back too, but is
  // already among the items and so is not added twice.
  expect(told.mock.calls).toEqual([[null], ['new']])
  expect(screen.getAllByRole('button', { name: /Delete/ })).toHaveLength(1)

  await press('Load')
  await choose('Take a Photo', file('any'))
  // One button for "loaded", which replaced "new", and one for "any" in the second field;
  // appending would give three.
  expect(screen.getAllByRole('button', { name: /Delete/ })).toHaveLength(2)
})

test('each file goes to its own row, and a missing one is asked for', async () => {
  const rows = [
    { key: 'deed', label: 'Title Deed', asterisk: true, limit: UPLOAD_FILE_SIZE_2_MB },
    { key: 'bill', label: 'ADDC Bill', asterisk: true },
    { key: 'lease', label: 'Lease' },
  ] as const
  let files: DocumentFiles = {}
  function Form() {
    const [value, setValue] = useState(files)
    // Lets the test read the form's current value after each render.
    files = value
    return (
      <>
        <Documents rows={rows} value={value} onChange={setValue} touched />
        <KeldButton title="Reset" onPress={() => setValue({})} />
      </>
    )
  }
  const add = async (answer: PickedFile) => {
    await fireEvent.press(screen.getAllByText('UPLOAD FILE')[0]!)
    await choose('Upload a File', answer)
  }
  const complaints = () => screen.queryAllByText('This field is required.').length
  await show(<Form />)
  expect(complaints()).toBe(2)

  await add(file('deed', 2_000_001))
  screen.getByText(/equal to 2 MB$/)
  await press('OK')
  // The refusal left the deed's choice open, so no row is pressed again. Exactly 2,000,000 bytes
  // still pass.
  await choose('Upload a File', file('deed', 2_000_000))
  // The filled deed row no longer shows "UPLOAD FILE", so the first match is now the bill's.
  // Without a limit of its own, that row accepts the 2,000,001 bytes refused for the deed.
  await add(file('bill', 2_000_001))
  expect(files).toEqual({ deed: pdf('deed'), bill: pdf('bill') })
  expect([complaints(), hasDocuments(rows, files)]).toEqual([0, true])

  await press('Delete deed.pdf')
  expect([complaints(), hasDocuments(rows, files)]).toEqual([1, false])
  await press('Reset')
  expect(screen.queryByLabelText('Delete bill.pdf')).toBeNull()
})
