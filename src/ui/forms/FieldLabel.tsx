import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { getAppFont } from '@/core/theme'
import { CustomText } from '../CustomText'
import { SetricSign } from './SetricSign'

/** The name of a field that has no line for it to stand on. */
export const FieldLabel = ({ asterisk, children }: { asterisk?: boolean; children: ReactNode }) => (
  <CustomText look="body" style={styles.label}>
    {children}
    {asterisk && <SetricSign />}
  </CustomText>
)

const styles = StyleSheet.create({ label: { lineHeight: 20, ...getAppFont('Medium') } })
