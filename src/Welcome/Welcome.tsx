import { useRef, useState } from 'react';
import { Text, View } from 'react-native';

import { SplitButton } from '@/components/buttons/SplitButton';
import { Backdrop } from '@/components/entry/Backdrop';
import { useInsets } from '@/components/windows/useInsets';
import { height } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { Pager, type PagerRef } from './Pager';
import { welcomeStyles as styles } from './welcomeStyles';

const slides = [
  { picture: 'welcome1', text: 'welcome.nowWeWillBrieflyTellYou' },
  { picture: 'welcome2', text: 'welcome.loginToApplicationUsingPin' },
  { picture: 'welcome3', text: 'welcome.withdrawalWithoutCommissions' },
] as const;

export function Welcome({ onFinish }: { onFinish: () => void }) {
  const t = useTranslate();
  const [index, setIndex] = useState(0);
  const pager = useRef<PagerRef>(null);
  const paddingBottom = Math.max(height(30), useInsets().bottom + height(8));

  const next = { title: t('welcome.next'), onPress: () => pager.current?.turnForward() };
  const skip = { title: t('welcome.skip'), onPress: onFinish };
  const begin = { title: t('welcome.begin'), onPress: onFinish };
  const isLast = index === slides.length - 1;

  return (
    <Backdrop picture={slides[index]?.picture} style={{ paddingBottom }}>
      <Pager ref={pager} index={index} onIndexChanged={setIndex}>
        {slides.map(({ text }) => (
          <Welcome1 key={text} bodyText={t(text)} />
        ))}
      </Pager>
      <SplitButton primary={isLast ? begin : next} secondary={isLast ? undefined : skip} />
    </Backdrop>
  );
}

const Welcome1 = ({ bodyText }: { bodyText: string }) => (
  <View style={styles.slide}>
    <Text style={styles.text}>{bodyText}</Text>
  </View>
);
