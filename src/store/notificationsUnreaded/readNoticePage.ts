import { type Answer, isRecord } from '@/core/api/answer';
import { parseDate, toServiceDate } from '@/core/dates';
import { toId } from '@/core/helpers/toId';
import { toText } from '@/core/helpers/toText';

import type { NotificationRecord, UnreadNotificationsPage } from './records';

const areNotices = (list: unknown) =>
  Array.isArray(list) && list.every((notice) => isRecord(notice) && !isRecord(notice.body));

function toDateText(date: unknown): string {
  const instant = typeof date === 'number' ? parseDate(date) : undefined;
  return instant ? toServiceDate(instant.valueOf()) : toText(date);
}

export const toNotice = (sent: NotificationRecord): NotificationRecord => ({
  ...sent,
  id: toId(sent.id) ?? sent.id,
  type: Number(sent.type),
  body: toText(sent.body),
  date: toDateText(sent.date),
});

/** The page of notices that an answer holds; undefined when it holds none that can be shown. */
export function readNoticePage(answer: Answer<UnreadNotificationsPage>): UnreadNotificationsPage | undefined {
  if (answer.kind !== 'success' || !answer.params || !areNotices(answer.params.list ?? [])) return undefined;
  return { ...answer.params, list: answer.params.list?.map(toNotice) };
}
