import type { ComponentType } from 'react';

import { ButtonsSection } from './sections/ButtonsSection';
import { CoinsSection } from './sections/CoinsSection';
import { NoticesSection } from './sections/NoticesSection';
import { PicturesSection } from './sections/PicturesSection';
import { RoutesSection } from './sections/RoutesSection';
import { ThemeSection } from './sections/ThemeSection';
import { ToastsSection } from './sections/ToastsSection';
import { WindowsSection } from './sections/WindowsSection';

type Section = {
  title: string;
  Content: ComponentType;
  /** For a section that holds a list, which must not stand in another scrolling area. */
  scrollsItself?: boolean;
};

export const sections: [Section, ...Section[]] = [
  { title: 'Buttons', Content: ButtonsSection },
  { title: 'Windows', Content: WindowsSection },
  { title: 'Toasts', Content: ToastsSection },
  { title: 'Notices', Content: NoticesSection },
  { title: 'Coins', Content: CoinsSection },
  { title: 'Pictures', Content: PicturesSection },
  { title: 'Theme', Content: ThemeSection },
  { title: 'Routes', Content: RoutesSection },
];
