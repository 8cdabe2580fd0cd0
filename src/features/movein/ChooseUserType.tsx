/*
 * Shows one radio row for each user type on offer and hands the chosen id to the next screen as
 * the `userId` route parameter. The route name picks one of two fixed sets of title, offered types
 * and next screen, so a single component serves both newcomers and residents. The choice lives in
 * local state alone, and Next stays disabled until there is one.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useRoute } from '@react-navigation/native'
import { getAppFont, theme } from '@/core/theme'
import { BarAction } from '@/ui/buttons/BarAction'
import { CustomText } from '@/ui/CustomText'
import { SetricSign } from '@/ui/forms/SetricSign'
import { go } from '@/ui/navigation/go'
import { TopBar } from '@/ui/TopBar'
import type { MoveInUserType } from './draft'
import { ExplainedRadio } from './ExplainedRadio'

/**
 * The keys are the ids that travel on as `userId`. An entry without an explanation gets no
 * question mark in its row.
 */
const userTypes = {
  representative: {
    title: 'I am a Representative ',
    explanation: {
      title: 'Representative',
      message: 'The person/entity who represents the landlord/tenant.',
    },
  },
  tenant: {
    title: 'I am a Tenant ',
    explanation: { title: 'Tenant', message: 'A Tenant is the person/entity who signs the lease agreement.' },
  },
  owner: { title: 'I am an Owner' },
  occupant: { title: 'I am an Occupant' },
}

/**
 * The rows appear in the order of `offered`. `as const` keeps the ids literal, so that each can
 * index `userTypes`.
 */
const newcomer = {
  title: 'Register',
  offered: ['representative', 'tenant', 'owner', 'occupant'],
  next: 'MoveInAuth',
} as const
const resident = { title: 'Add Unit', offered: ['tenant', 'occupant'], next: 'AddUnit_MoveIn' } as const

/** Asks who somebody is before they register, or add a unit to their account. */
export default function ChooseUserType() {
  // Any route name other than 'Register' counts as a resident adding a unit, who can pick just
  // 'tenant' or 'occupant' and goes on to 'AddUnit_MoveIn'.
  const isNew = useRoute().name === 'Register'
  const { title, offered, next } = isNew ? newcomer : resident
  // Undefined until a row is pressed: no row is chosen beforehand.
  const [userId, setUserId] = useState<MoveInUserType>()
  return (
    <View style={styles.screen}>
      <TopBar title={title}>
        <BarAction onPress={() => go(next, { userId })} disabled={!userId} testID="userType-Next-btn">
          Next
        </BarAction>
      </TopBar>
      <ScrollView contentContainerStyle={styles.page}>
        <CustomText look="headH5" role="heading" style={styles.heading}>
          Choose User Type
          {isNew && <SetricSign />}
        </CustomText>
        <View role="radiogroup" aria-label="User type">
          {offered.map((id) => (
            <View key={id} style={styles.row}>
              <ExplainedRadio
                {...userTypes[id]}
                isChosen={id === userId}
                onChoose={() => setUserId(id)}
                testID={`userType-${id}`}
              />
            </View>
          ))}
        </View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  page: { padding: 20 },
  heading: { marginVertical: 8, ...getAppFont('Bold') },
  row: {
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.borderColor,
  },
})
