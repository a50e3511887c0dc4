import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { isRejected } from '@/core/api/answer';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { quietly } from '@/store/ask';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectAccountId, selectIsMoratorium, selectLang } from '@/store/selectors';

import { Pending } from '../components/Pending';
import { profileStyles } from '../profileStyles';
import {
  editPersonalData,
  getCountries,
  getCurrencies,
  getLanguages,
  getTimeZone,
} from '../state/personalData/editorActions';
import { getPersonalData } from '../state/personalData/personalDataActions';
import { selectHasProfileFailed, selectProfileInfo } from '../state/selectors';
import { EditPersonalData } from './EditPersonalData';
import { changedDataOf, draftOf, optionsOf, type ProfileDraft, withHeldEntries } from './profileDraft';

export function EditPersonalDataContainer() {
  const t = useTranslate();
  const navigation = useNavigation();
  const route = useRoute();
  const userId = useAppSelector(selectAccountId);
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const mayEdit = userId !== null && !isMoratorium;

  useEffect(() => {
    if (!mayEdit) closeOwnRoute(navigation, route);
  }, [mayEdit, navigation, route]);

  return (
    <View style={profileStyles.screen}>
      <HeaderContainer isBack title={t('pesonalDate.changePersonalDetails')} />
      {mayEdit && <OwnProfileEditor userId={userId} />}
    </View>
  );
}

function OwnProfileEditor({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const lang = useAppSelector(selectLang);
  const info = useAppSelector((state) => selectProfileInfo(state, userId));
  const hasFailed = useAppSelector((state) => selectHasProfileFailed(state, userId));
  const personalData = useAppSelector((state) => state.personalData);
  // Any catalogue's answer lowers the slice's flag, so the save has its own.
  const [isSaving, setSaving] = useState(false);
  const [haveListsFailed, setListsFailed] = useState(false);
  const visit = useVisitCount();

  const loadLists = async () => {
    const answers = await Promise.all([getCountries, getLanguages, getTimeZone].map((read) => dispatch(read())));
    // A later load has cancelled this one, and tells by itself.
    if (!answers.some(({ kind }) => kind === 'cancelled')) setListsFailed(answers.some(isRejected));
  };
  // No channel tells of a change on another device, and another user may have been looked at from the header.
  const readProfile = () => void dispatch(info ? quietly(getPersonalData(userId)) : getPersonalData(userId));
  const load = () => {
    readProfile();
    void dispatch(getCurrencies());
    void loadLists();
  };
  useLoadOnFocus((reason) => (reason === 'focus' ? load() : readProfile()), lang);

  if (!info) return <Pending hasFailed={hasFailed} onRetry={load} />;
  const catalogues = withHeldEntries(personalData, info);

  const onSaveSuccess = () => {
    if (navigation.isFocused()) navigate('Tabs', { screen: 'Profile' });
  };
  const save = async (draft: ProfileDraft) => {
    setSaving(true);
    await dispatch(editPersonalData(changedDataOf(draft, catalogues, { userId, lang }), onSaveSuccess));
    setSaving(false);
  };

  return (
    <EditPersonalData
      key={visit}
      stored={draftOf(info)}
      options={optionsOf(catalogues)}
      isLoading={personalData.isLoading}
      onReload={haveListsFailed ? loadLists : undefined}
      isSaving={isSaving}
      onSave={save}
    />
  );
}

/** Grows at each return to the screen, where the form starts again from the stored profile. */
function useVisitCount() {
  const isFocused = useIsFocused();
  const [visits, setVisits] = useState({ isFocused, count: 0 });
  if (visits.isFocused !== isFocused) setVisits({ isFocused, count: visits.count + Number(isFocused) });
  return visits.count;
}
