import { useIsFocused, useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { AccessibilityInfo, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import {
  isSameOutcome,
  outcomeLookUps,
  type OutcomePlace,
  outcomeReports,
  outcomeText,
  type UnknownOutcome,
} from '@/core/api/unknownOutcome';
import { width } from '@/core/config';
import { translate, useTranslate } from '@/core/localeService';
import { isInBackground, onForeground } from '@/platform/appState';
import { settleOutcome } from '@/store/app/unknownOutcomes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { Touchable } from '../buttons/Touchable';
import { useLatest } from '../hooks/useLatest';
import { Colors } from '../theme/Colors';
import { WarningBox } from './WarningBox';

/** In front for so long, a notice has been seen. */
const READING_MS = 1000;

type NoticeProps = {
  place: OutcomePlace;
  thing: string | number;
  /** The tab of the screen that shows what came of it. Under the others, the notice leads there. */
  tab?: string;
  /** What would show it is still being read, or could not be: it has yet to be seen. */
  isListOld?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * For the screen that shows what came of a request without an answer: says so until the user has seen it here and left.
 * It belongs under the header, outside of what scrolls or gives way to a spinner.
 */
export function UnknownOutcomeNotice({ place, thing, tab, isListOld = false, style }: NoticeProps) {
  const t = useTranslate();
  const openTab = useOpenTab();
  const isShownHere = tab === undefined || tab === openTab;
  const [outcome] = useOutcomes([place], thing);
  useSettledOnceSeen(isShownHere ? outcome : undefined, isListOld);
  if (!outcome) return null;
  if (!isShownHere) return <OutcomeLink outcome={outcome} style={style} />;

  return (
    <View role="alert" testID="unknown-outcome" style={[styles.notice, style]}>
      <WarningBox warningText={outcomeText(t, outcome)} warningColor={Colors.ERROR} iconName="attention" />
    </View>
  );
}

type LinksProps = { places: readonly OutcomePlace[]; thing?: string | number };

/** For the screens on the way there: leads to each thing, or to the one that is named. */
export function UnknownOutcomeLinks({ places, thing }: LinksProps) {
  const outcomes = useOutcomes(places, thing);

  return outcomes.map((outcome) => <OutcomeLink key={`${outcome.place} ${outcome.thing}`} outcome={outcome} />);
}

function OutcomeLink({ outcome, style }: { outcome: UnknownOutcome; style?: StyleProp<ViewStyle> }) {
  const t = useTranslate();

  return (
    <Touchable
      adjoins
      role="link"
      testID="unknown-outcome"
      onPress={() => outcomeLookUps.broadcast(outcome)}
      style={[styles.notice, style]}
    >
      <WarningBox isLink warningText={outcomeText(t, outcome)} warningColor={Colors.ERROR} iconName="attention" />
    </Touchable>
  );
}

/** The top tab of the own screen that is in front, once the tabs are drawn. */
function useOpenTab(): string | undefined {
  const { key } = useRoute();
  return useNavigationState(({ routes }) => {
    const tabs = routes.find((route) => route.key === key)?.state;
    return tabs?.routes[tabs.index ?? 0]?.name;
  });
}

function useOutcomes(places: readonly OutcomePlace[], thing?: string | number): UnknownOutcome[] {
  const navigation = useNavigation();
  const isShownHere = (outcome: UnknownOutcome) =>
    places.includes(outcome.place) && (thing === undefined || outcome.thing === String(thing).toUpperCase());
  const outcomes = useAppSelector((state) => state.app.unknownOutcomes).filter(isShownHere);

  const hearRef = useLatest((report: UnknownOutcome & { markShown: () => void }) => {
    // A second request for the same thing changes nothing in the notice that stands here: so a toast tells of it.
    if (!navigation.isFocused() || !isShownHere(report) || outcomes.some((held) => isSameOutcome(held, report))) return;
    report.markShown();
    // A phone's screen reader does not notice a view that appears.
    AccessibilityInfo.announceForAccessibility(outcomeText(translate, report));
  });
  useEffect(() => outcomeReports.subscribe((report) => hearRef.current(report)), [hearRef]);

  return outcomes;
}

function useSettledOnceSeen(outcome: UnknownOutcome | undefined, isListOld: boolean): void {
  const dispatch = useAppDispatch();
  const isListOldRef = useLatest(isListOld);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!outcome || !isFocused) return undefined;
    let isSeen = false;
    let timer: ReturnType<typeof setInterval>;
    // Who takes the phone out of the pocket may be asked for the PIN before there is anything to read.
    const startReading = () => {
      clearInterval(timer);
      timer = setInterval(() => (isSeen ||= !isInBackground() && !isListOldRef.current), READING_MS);
    };
    startReading();
    const stopWatching = onForeground(startReading);
    return () => {
      clearInterval(timer);
      stopWatching();
      if (isSeen) dispatch(settleOutcome(outcome));
    };
  }, [dispatch, outcome, isFocused, isListOldRef]);
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: width(16), marginVertical: width(8) },
});
