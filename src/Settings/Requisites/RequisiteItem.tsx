import { Card } from '@/components/cards/Card';
import { SwipeKey } from '@/components/lists/SwipeList/SwipeKey';
import { BodyText, Caption } from '@/components/typography/texts';

import type { Requisite } from '../state/records';
import { requisitesStyles as styles } from './requisitesStyles';

export function RequisiteItem({ requisite: { name, number, description } }: { requisite: Requisite }) {
  return (
    <Card style={styles.row}>
      <BodyText numberOfLines={1} style={styles.name}>
        {name}
      </BodyText>
      {number ? <BodyText numberOfLines={1}>{number}</BodyText> : null}
      {description ? <Caption numberOfLines={1}>{description}</Caption> : null}
    </Card>
  );
}

/** The two keys that a swipe uncovers. */
export function RequisiteHideItem({
  onEdit,
  onRemove,
  closeRow,
}: Record<'onEdit' | 'onRemove' | 'closeRow', () => void>) {
  const press = (openSheet: () => void) => {
    openSheet();
    closeRow();
  };

  return (
    <>
      <SwipeKey action="edit" onPress={() => press(onEdit)} style={styles.rowKey} />
      <SwipeKey action="delete" onPress={() => press(onRemove)} style={styles.rowKey} />
    </>
  );
}
