import { memo } from 'react'
import { Card } from '@/ui/pictures/Card'
import { TextComponent } from '@/ui/text/TextComponent'
import type { CatalogueHabit } from '../state/records'

type Props = { habit: CatalogueHabit; keyShare?: string; showTop?: boolean; onPress: () => void }

// PROVISIONAL: the card of the catalogue is still to be made.
export const HabitCardComponent = memo(function HabitCardComponent({ habit }: Props) {
  return (
    <Card>
      <TextComponent>{habit.name}</TextComponent>
    </Card>
  )
})
