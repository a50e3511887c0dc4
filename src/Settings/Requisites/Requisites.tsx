import { useState } from 'react';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { InputField } from '@/components/inputs/InputField';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { cleanPatternSearch } from '@/core/helpers/patternSearch';
import { useTranslate } from '@/core/localeService';

import { KeptList } from '../components/KeptList';
import type { Requisite } from '../state/records';
import { RequisiteHideItem, RequisiteItem } from './RequisiteItem';
import { searchRequisites } from './requisiteRules';
import { requisitesStyles as styles, ROW_OPEN_WIDTH } from './requisitesStyles';

type Props = {
  requisites: readonly Requisite[];
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  onAdd: () => void;
  onEdit: (requisite: Requisite) => void;
  onRemove: (requisite: Requisite) => void;
};

export function Requisites({ requisites, isLoading, hasFailed, onRetry, onAdd, onEdit, onRemove }: Props) {
  const t = useTranslate();
  const [search, setSearch] = useState('');

  return (
    <>
      <HeaderContainer isBack title={t('requisites.requisites')} />
      <AboveKeyboard>
        <InputField
          isSearch
          placeholder={t('added.search')}
          autoCorrect={false}
          value={search}
          onChange={(text) => setSearch(cleanPatternSearch(text))}
          fieldStyles={styles.search}
        />
        <KeptList
          data={searchRequisites(requisites, search)}
          hint={t('requisites.slideBlockLeftDisplayActionButtons')}
          emptyText={t(search ? 'requisites.nothingFound' : 'requisites.youHaveNoRequisitesYet')}
          isLoading={isLoading}
          hasFailed={hasFailed}
          onRetry={onRetry}
          onAdd={onAdd}
          openWidth={ROW_OPEN_WIDTH}
          renderListItem={({ item }) => <RequisiteItem requisite={item} />}
          renderHiddenItem={({ item, close }) => (
            <RequisiteHideItem onEdit={() => onEdit(item)} onRemove={() => onRemove(item)} closeRow={close} />
          )}
        />
      </AboveKeyboard>
    </>
  );
}
