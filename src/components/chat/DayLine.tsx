import { StyleSheet } from 'react-native';

import { width } from '@/core/config';
import { formatDate, type ServiceDate } from '@/core/dates';

import { Caption } from '../typography/texts';

const dayOf = (time: ServiceDate) => formatDate(time, 'DD/MM/YYYY');

/** The date above a message, unless the message before it is of the same day. */
export function DayLine({ time, previousTime }: { time: ServiceDate; previousTime?: ServiceDate }) {
  const day = dayOf(time);
  return day && day !== dayOf(previousTime) ? <Caption style={styles.day}>{day}</Caption> : null;
}

const styles = StyleSheet.create({
  day: { paddingVertical: width(8), textAlign: 'center' },
});
