import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useLayoutEffect, useState } from 'react';

import { useLatest } from '../../hooks/useLatest';
import { ParentWindowContext } from './ParentWindowContext';
import { createSignal } from './signal';
import { useScreenContexts } from './useScreenContexts';
import { closeWindow, coverWindow, dropWindows, openWindow, type WindowContent } from './windowQueue';

type Props = WindowContent & { visible: boolean; isUrgent?: boolean; onClosed?: () => void };

/** Draws nothing where it stands: it hands its newest children to the host, which shows them when their turn comes. */
export function HostedWindow({ visible, isUrgent, onClosed, children, ...frame }: Props) {
  const parentId = use(ParentWindowContext);
  const navigation = use(NavigationContext);
  const childrenInContext = useScreenContexts(children);
  const onClosedRef = useLatest(onClosed);
  const [content] = useState(() => createSignal<WindowContent>({ children: null }));

  // A closing window keeps what it showed last, though its owner may have cleared the data already.
  useLayoutEffect(() => {
    if (visible) content.set({ ...frame, children: childrenInContext });
  });

  // Stands before the next effect, so that an unmounting owner's window is gone before it could start to fade.
  useEffect(() => () => dropWindows(content), [content]);

  useEffect(() => {
    if (!visible) return;
    const isCovered = () => navigation?.isFocused() === false;
    const onGone = () => onClosedRef.current?.();
    const id = openWindow({ content, parentId, isUrgent, isCovered: isCovered(), onGone });

    // By events, since a covered screen may be frozen and not render.
    const followFocus = () => coverWindow(id, isCovered());
    const stopFocus = navigation?.addListener('focus', followFocus);
    const stopBlur = navigation?.addListener('blur', followFocus);
    return () => {
      stopFocus?.();
      stopBlur?.();
      closeWindow(id);
    };
  }, [visible, content, parentId, isUrgent, navigation, onClosedRef]);

  return null;
}
