import { ScrollView } from 'react-native'
import { NavigationContainer } from '@react-navigation/native'
import { theme } from '@/core/theme'
import { ButtonShelf } from './kit/ButtonShelf'
import { CardShelf } from './kit/CardShelf'
import { FieldShelf } from './kit/FieldShelf'
import { FileShelf } from './kit/FileShelf'
import { FilterShelf } from './kit/FilterShelf'
import { PopUpShelf } from './kit/PopUpShelf'
import { nothing } from './kit/Shelf'
import { TopBar } from './TopBar'

/** Every piece of the kit on one page, to look at while working on it. */
export const KitPage = () => (
  <NavigationContainer>
    <TopBar title="Every piece of the kit" onBack={nothing} />
    <ScrollView style={{ backgroundColor: theme.colors.white }} contentContainerStyle={{ padding: 20 }}>
      <ButtonShelf />
      <FieldShelf />
      <FileShelf />
      <FilterShelf />
      <PopUpShelf />
      <CardShelf />
    </ScrollView>
  </NavigationContainer>
)
