/*
 * A bottom sheet for finding users and adding them to one of the user lists. The outer component
 * owns whether a search was made, since the title depends on it. The inner one owns the typed
 * texts and shows a spinner, the results or the form, according to that flag and the search state
 * in the store. Additions go through the change handler passed in, which also tells which users
 * are busy.
 */
import { useState } from 'react';

import { Spinner } from '@/components/Spinner';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { fieldError, isOutcomeUnknown, isRejected } from '@/core/api/answer';
import { useTranslate } from '@/core/localeService';
import { push } from '@/core/navigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showMissingAnswer } from '@/store/showServiceError';
import { clearErrors, searchUser } from '@/store/userLists/userListActions';
import type { UserListKind } from '@/store/userLists/userListKinds';
import { selectNextSearchPage } from '@/store/userLists/userListSelectors';

import { userListLooks } from '../userListLooks';
import type { UserChanges } from '../useUserChanges';
import { addUserStyles as styles } from './addUserStyles';
import { type SearchErrors, SearchForm } from './SearchForm';
import { SearchResults } from './SearchResults';

type Props = { kind: UserListKind; changes: UserChanges; closeModal: () => void };

export function AddUserModal({ isOpen, closeModal, ...props }: Props & { isOpen: boolean }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  // The store may still hold results of an earlier search. This flag keeps them hidden until a
  // search is made in this sheet.
  const [hasSearched, setHasSearched] = useState(false);

  // Used for every way out of the sheet, so that it next opens on the form and without stored
  // errors.
  const close = () => {
    setHasSearched(false);
    dispatch(clearErrors());
    closeModal();
  };

  return (
    <BottomSheetModal
      noScrollModalBody
      isOpen={isOpen}
      title={t(hasSearched ? 'blacklist.searchResults' : userListLooks[props.kind].addTitle)}
      closeModal={close}
      modalBodyStyle={styles.body}
    >
      <UserSearch {...props} hasSearched={hasSearched} onSearch={() => setHasSearched(true)} closeModal={close} />
    </BottomSheetModal>
  );
}

function UserSearch({
  kind,
  changes,
  hasSearched,
  onSearch,
  closeModal,
}: Props & { hasSearched: boolean; onSearch: () => void }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { searchResults, searchResultsCount, searchLoading, refreshSearchLoading } = useAppSelector(
    (state) => state[kind],
  );
  // Falsy when there is nothing more to load, in which case reaching the end of the list sends no
  // request.
  const nextPage = useAppSelector((state) => selectNextSearchPage(state, kind));
  const [texts, setTexts] = useState({ userId: '', userName: '' });
  const [errors, setErrors] = useState<SearchErrors>({});

  // Old errors go first, then the search is marked as made, so that the spinner can show as soon
  // as the store reports loading. Later pages reuse the same texts, but with the refresh flag set,
  // which has its own loading state and so leaves the list in place.
  const find = async () => {
    setErrors({});
    onSearch();
    const answer = await dispatch(searchUser({ ...texts, page: 1, isRefresh: false }));
    // Without an answer nobody knows whether there is such a user. With one, the form only returns if none was found.
    if (isOutcomeUnknown(answer)) showMissingAnswer(answer);
    else
      setErrors({
        userId: isRejected(answer) ? fieldError(answer, 'userId') : undefined,
        user: t('blacklist.noUserID/Name'),
      });
  };

  // Must come before the check for results: otherwise results still in the store could show during
  // a new search.
  if (hasSearched && searchLoading) return <Spinner style={styles.spinner} />;

  if (hasSearched && searchResults.length > 0) {
    return (
      <SearchResults
        users={searchResults}
        total={searchResultsCount}
        busyIds={changes.busyIds}
        isLoadingMore={refreshSearchLoading}
        onLoadMore={() => nextPage && void dispatch(searchUser({ ...texts, page: nextPage, isRefresh: true }))}
        onAdd={changes.add}
        onOpen={({ id }) => {
          // Closes first, so that the sheet does not stay open over the profile.
          closeModal();
          push('AlienProfile', { id });
        }}
      />
    );
  }

  return (
    <SearchForm
      {...texts}
      errors={errors}
      keyboardBar={userListLooks[kind].keyboardBar}
      onChangeId={(userId) => {
        // An id loses spaces at both ends, a name only the leading ones: trimming the end too
        // would make it impossible to type the space in "Ann Lee".
        setTexts({ ...texts, userId: userId.trim() });
        setErrors({});
      }}
      onChangeName={(userName) => {
        setTexts({ ...texts, userName: userName.trimStart() });
        // Editing the name drops the message that nobody was found but keeps the one about the id,
        // which has not changed. Editing the id drops both.
        setErrors({ userId: errors.userId });
      }}
      onFind={() => void find()}
    />
  );
}
