import { ScrollView } from 'react-native'
import { NavigationContainer } from '@react-navigation/native'
import { theme } from '@/core/theme'
import { ButtonShelf } from './ButtonShelf'
import { CardShelf } from './CardShelf'
import { FieldShelf } from './FieldShelf'
import { FileShelf } from './FileShelf'
import { FilterShelf } from './FilterShelf'
import { PopUpShelf } from './PopUpShelf'
import { nothing } from './Shelf'
import { TableShelf } from './TableShelf'
import { TopBar } from '../TopBar'

/** Every piece of the kit on one page, to look at while working on it. */
export const KitPage = () => (
  <NavigationContainer>
    <TopBar title="Every piece of the kit" onBack={nothing} />
    <ScrollView style={{ backgroundColor: theme.colors.white }} contentContainerStyle={{ padding: 20 }}>
      <ButtonShelf />
      <FieldShelf />
      <TableShelf />
      <FileShelf />
      <FilterShelf />
      <PopUpShelf />
      <CardShelf />
    </ScrollView>
  </NavigationContainer>
)
