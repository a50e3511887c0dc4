import { type Answer, isRecord } from '@/core/api/answer';
import { parseDate, toServiceDate } from '@/core/dates';
import { toId } from '@/core/helpers/toId';
import { toRecords } from '@/core/helpers/toList';
import { toText } from '@/core/helpers/toText';

import type { NotificationRecord, UnreadNotificationsPage } from './records';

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
  if (answer.kind !== 'success' || !answer.params) return undefined;
  const list = toRecords<NotificationRecord>(answer.params.list ?? null);
  return list?.some(({ body }) => isRecord(body)) ? undefined : list && { ...answer.params, list: list.map(toNotice) };
}
