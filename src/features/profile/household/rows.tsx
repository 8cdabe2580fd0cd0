/*
 * Holds the row definitions and helpers that the household forms share: the choice of a unit and
 * the upload of photos or papers. unitRow offers the units as options and unitAmong leads from a
 * chosen value back to its record. uploadsRow builds a row that checks and draws itself, and
 * photoRow is its optional form.
 */
import { StyleSheet, View } from 'react-native'
import { sameId, type UnitRecord } from '@/core/records'
import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { mustGive, requiredText } from '@/ui/forms/commonRows'
import { ErrorText } from '@/ui/forms/ErrorText'
import { FieldLabel } from '@/ui/forms/FieldLabel'
import type { Given } from '@/ui/forms/FormFields'
import type { UploadItem } from '@/ui/uploads/UploadItem'
import { Uploads } from '@/ui/uploads/Uploads'

// Rows that the household's forms have in common.

export const requiredChoice = { kind: 'choice', ...mustGive } as const

/**
 * The options carry ids as strings, so a unit with id 1213 is chosen as '1213'. sameId bridges the
 * two; no match gives undefined.
 */
export const unitAmong = (units: readonly UnitRecord[], value: unknown) =>
  units.find(({ id_property }) => sameId(id_property, value))

export const unitRow = (units: readonly UnitRecord[]) => ({
  ...requiredChoice,
  label: 'Unit Number',
  options: units.map(({ id_property, unit_name }) => ({ value: String(id_property), title: unit_name })),
})

export const noUploads = { value: [] as UploadItem[] }

interface UploadsLook {
  label: string
  buttonTitle: string
  hint?: string
  /** Asks for at least one and at most so many photos or PDF documents. Otherwise one photo is welcome. */
  papers?: number
}

export const uploadsRow = ({ label, buttonTitle, hint, papers }: UploadsLook) => ({
  // Objects only when papers are asked for and none was added. With papers set to 3, the row gets
  // an asterisk and takes one to three items.
  check: (items: UploadItem[]) => Boolean(papers) && !items.length && requiredText,
  show: ({ value, onChangeText, touched, errorText }: Given<UploadItem[]>) => (
    <View role="group" aria-label={label} style={styles.uploads}>
      <FieldLabel asterisk={Boolean(papers)}>{label}</FieldLabel>
      <Uploads
        items={value}
        onChange={onChangeText}
        buttonTitle={buttonTitle}
        multiple={Boolean(papers)}
        multipleLimit={papers}
        fileManager={Boolean(papers)}
      />
      {touched && errorText ? <ErrorText>{errorText}</ErrorText> : null}
      {hint && (
        <CustomText look="body2" style={styles.hint}>
          {hint}
        </CustomText>
      )}
    </View>
  ),
})

export const photoRow = uploadsRow({
  label: 'Image',
  buttonTitle: 'UPLOAD',
  hint: 'Only JPG, and PNG files are allowed',
})

const styles = StyleSheet.create({
  uploads: { gap: 8, marginTop: 8, marginBottom: 20 },
  hint: { color: theme.colors.lightGray2 },
})
