import type { ComponentType } from 'react';

import { ButtonsSection } from './sections/ButtonsSection';
import { CardsSection } from './sections/CardsSection';
import { ChatSection } from './sections/ChatSection';
import { ChoicesSection } from './sections/ChoicesSection';
import { CoinsSection } from './sections/CoinsSection';
import { GuardsSection } from './sections/GuardsSection';
import { HintsSection } from './sections/HintsSection';
import { InputsSection } from './sections/InputsSection';
import { ListsSection } from './sections/ListsSection';
import { LongListSection } from './sections/LongListSection';
import { NoticesSection } from './sections/NoticesSection';
import { PicturesSection } from './sections/PicturesSection';
import { PinSection } from './sections/PinSection';
import { RoutesSection } from './sections/RoutesSection';
import { SwipeSection } from './sections/SwipeSection';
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
  { title: 'Inputs', Content: InputsSection },
  { title: 'Choices', Content: ChoicesSection },
  { title: 'Hints and rows', Content: HintsSection },
  { title: 'Cards', Content: CardsSection },
  { title: 'Chat', Content: ChatSection, scrollsItself: true },
  { title: 'Lists', Content: ListsSection, scrollsItself: true },
  { title: 'Swipe list', Content: SwipeSection, scrollsItself: true },
  { title: '1,000 rows', Content: LongListSection, scrollsItself: true },
  { title: 'Windows', Content: WindowsSection },
  { title: 'Guards', Content: GuardsSection },
  { title: 'Toasts', Content: ToastsSection },
  { title: 'Notices', Content: NoticesSection },
  { title: 'Coins', Content: CoinsSection },
  { title: 'Pictures', Content: PicturesSection },
  { title: 'Theme', Content: ThemeSection },
  { title: 'PIN', Content: PinSection },
  { title: 'Routes', Content: RoutesSection },
];
