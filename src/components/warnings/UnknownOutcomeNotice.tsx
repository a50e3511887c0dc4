import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { AccessibilityInfo, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { onUnknownOutcome, type OutcomePlace, unknownOutcomeTexts } from '@/core/api/unknownOutcome';
import { width } from '@/core/config';
import { translate, useTranslate } from '@/core/localeService';

import { Colors } from '../theme/Colors';
import { WarningBox } from './WarningBox';

type Props = {
  place: OutcomePlace;
  /** For a screen about one record: only reports with this id count. */
  id?: number | string;
  style?: StyleProp<ViewStyle>;
};

/**
 * Empty until `reportUnknownOutcome` names its place, and then stays until it is unmounted. So it belongs under the
 * screen's header, outside of what scrolls or gives way to a spinner.
 */
export const UnknownOutcomeNotice = (props: Props) => <Notice key={`${props.place} ${props.id}`} {...props} />;

function Notice({ place, id, style }: Props) {
  const t = useTranslate();
  const [isShown, setIsShown] = useState(false);
  const navigation = use(NavigationContext);

  useEffect(() => {
    if (isShown) return undefined;
    return onUnknownOutcome((report) => {
      if (report.place !== place || (id !== undefined && String(report.id) !== String(id))) return;
      setIsShown(true);
      // Under another screen or tab the notice waits for the user, who hears of it by the toast meanwhile.
      if (navigation?.isFocused() === false) return;
      report.markShown();
      // A phone's screen reader does not notice a view that appears.
      AccessibilityInfo.announceForAccessibility(translate(unknownOutcomeTexts[place]));
    });
  }, [place, id, isShown, navigation]);

  if (!isShown) return null;

  return (
    <View role="alert" testID="unknown-outcome" style={[styles.notice, style]}>
      <WarningBox warningText={t(unknownOutcomeTexts[place])} warningColor={Colors.ERROR} iconName="attention" />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: width(16), marginVertical: width(8) },
});
