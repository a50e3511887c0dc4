import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { InputField } from '@/components/inputs/InputField';
import { PickerField } from '@/components/inputs/PickerField';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { useInsets } from '@/components/windows/useInsets';
import { useTranslate } from '@/core/localeService';

import { AdditionalLanguages } from './AdditionalLanguages';
import { editPersonalDataStyles as styles } from './editPersonalDataStyles';
import { LanguageOrder } from './LanguageOrder';
import { MultiPickerField } from './MultiPickerField';
import { checkValidate, type optionsOf, type ProfileDraft } from './profileDraft';

type Props = {
  /** What the profile holds. It may change while the form is open. */
  stored: ProfileDraft;
  options: ReturnType<typeof optionsOf>;
  isLoading: boolean;
  /** Given when a list to choose from could not be loaded. */
  onReload?: () => unknown;
  isSaving: boolean;
  onSave: (draft: ProfileDraft) => unknown;
};

export function EditPersonalData({ stored, options, isLoading, onReload, isSaving, onSave }: Props) {
  const t = useTranslate();
  const insets = useInsets();
  const [changes, setChanges] = useState<Partial<ProfileDraft>>({});
  // All fields are sent: one that the user leaves alone must not undo what another device has changed.
  const draft = { ...stored, ...changes };
  const errors = checkValidate(draft);
  const change = (changed: Partial<ProfileDraft>) => setChanges((former) => ({ ...former, ...changed }));
  const catalogue = <Row,>(list: Row[]) => ({
    list,
    isRefreshData: isLoading && list.length === 0,
    onRetry: onReload,
  });

  return (
    <ScrollArea style={{ marginBottom: insets.bottom }} contentContainerStyle={styles.page}>
      {onReload && (
        <Card>
          <ErrorPanel onRetry={onReload} isLoading={isLoading} />
        </Card>
      )}
      <Card isSpaced>
        <InputField
          title={t('pesonalDate.name')}
          value={draft.name}
          onChange={(name) => change({ name })}
          autoCorrect={false}
          isInvalid={!!errors.name}
          error={errors.name && t(errors.name)}
        />
        <PickerField
          editable
          isSearch
          title={t('pesonalDate.country')}
          modalHeaderText={t('pesonalDate.chooseCountry')}
          {...catalogue(options.countries)}
          selectedValue={draft.country}
          onChange={(country) => change({ country })}
        />
        <PickerField
          editable
          title={t('pesonalDate.timezone')}
          placeholder={t('pesonalDate.chooseTimeZone')}
          {...catalogue(options.timeZones)}
          selectedValue={draft.timeZone}
          onChange={(timeZone) => change({ timeZone })}
          error={errors.timezone && t(errors.timezone)}
        />
        <View style={styles.group}>
          <MultiPickerField
            editable
            title={t('pesonalDate.languages')}
            placeholder={t('pesonalDate.languages')}
            list={options.languages}
            selectedData={draft.languages}
            onAddItem={(option) => change({ languages: [...draft.languages, option] })}
            onRemoveItem={(option) =>
              change({ languages: draft.languages.filter(({ value }) => value !== option.value) })
            }
          />
          <LanguageOrder
            label={t('pesonalDate.languages')}
            languages={draft.languages}
            onReorder={(languages) => change({ languages })}
          />
        </View>
        <AdditionalLanguages
          languages={draft.additionalLanguages}
          onChange={(additionalLanguages) => change({ additionalLanguages })}
        />
      </Card>
      <Button
        title={t('pesonalDate.save')}
        disabled={!!errors.name || !!errors.timezone || isLoading || isSaving}
        isLoading={isSaving}
        onPress={() => onSave(draft)}
        style={styles.saveButton}
      />
    </ScrollArea>
  );
}
