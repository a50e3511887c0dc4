import { Card } from '@/components/cards/Card';

import { CopyRow, type CopyRowProps, MemoRow, MemoWarning } from '../components/copyRows';
import { addressInfoStyles as styles } from './addressInfoStyles';

/** A value to copy, and the MEMO that must go with it, if there is one. */
export const InfoBlock = ({ memo, ...row }: CopyRowProps & { memo?: string }) => (
  <Card style={styles.infoBlock}>
    {memo ? <MemoWarning /> : null}
    <CopyRow {...row} />
    {memo ? <MemoRow memo={memo} /> : null}
  </Card>
);
