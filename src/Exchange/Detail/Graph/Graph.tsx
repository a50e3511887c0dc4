/*
 * Shows the graph of a pair inline and the same graph in a modal, with the language from the store
 * added to the props; one flag, which both can set, decides whether the modal is visible.
 */
import { useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import { selectLang } from '@/store/selectors';

import { ExchangeGraph } from './ExchangeGraph';
import { ExchangeGraphModal } from './ExchangeGraphModal';

type Props = { pair: string; isDarkMode: boolean };

export function GraphContainer(props: Props) {
  const language = useAppSelector(selectLang);
  return <Graph {...props} language={language} />;
}

function Graph(props: Props & { language: string }) {
  const [isModalOpen, setModalOpen] = useState(false);
  return (
    <>
      <ExchangeGraph {...props} isModalOpen={false} setModalOpen={setModalOpen} />
      <ExchangeGraphModal {...props} visible={isModalOpen} setModalOpen={setModalOpen} />
    </>
  );
}
