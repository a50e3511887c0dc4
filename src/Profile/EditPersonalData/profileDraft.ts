// The editor's form as plain values: from the stored profile, through its checks, to what is saved.
import { removeDuplicate } from '@/core/appHelpers';

import type { ChangedUserData, CountryEntry, LanguageEntry, ProfileInfo, TimeZoneEntry } from '../state/records';

const LONGEST_NAME = 20;

export type Option = { label: string; value: string };

export type ProfileDraft = {
  name: string;
  /** The codes, empty while nothing is chosen. */
  country: string;
  timeZone: string;
  languages: Option[];
  additionalLanguages: string[];
};

type Catalogues = { countries: CountryEntry[]; timeZones: TimeZoneEntry[]; languages: LanguageEntry[] };

// The service writes a language's code in either case, and a time zone's as a number or a text.
const languageOption = ({ code, name }: LanguageEntry): Option => ({ label: name, value: String(code).toUpperCase() });
const timeZoneValue = (zone: TimeZoneEntry | undefined) => String(zone?.code ?? '');

export const draftOf = (info: ProfileInfo): ProfileDraft => ({
  name: info.name,
  country: info.country?.cou_name ?? '',
  timeZone: timeZoneValue(info.timezone),
  languages: removeDuplicate([], info.language?.map(languageOption) ?? [], 'value'),
  additionalLanguages: [...new Set(info.sub_language)],
});

/** What the profile holds stays on offer, also when its catalogue has not come or has dropped it. */
export const withHeldEntries = (catalogues: Catalogues, { country, timezone, language }: ProfileInfo): Catalogues => ({
  countries: removeDuplicate(catalogues.countries, country ? [country] : [], 'cou_name'),
  timeZones: removeDuplicate(catalogues.timeZones, timezone ? [timezone] : [], 'code'),
  languages: [...catalogues.languages, ...(language ?? [])],
});

export const optionsOf = ({ countries, timeZones, languages }: Catalogues) => ({
  countries: countries.map((country) => ({ label: country.country_name, value: country.cou_name })),
  timeZones: timeZones.map((zone) => ({ label: zone.time, value: timeZoneValue(zone) })),
  languages: removeDuplicate([], languages.map(languageOption), 'value'),
});

function nameError(name: string) {
  if (!name) return 'pesonalDate.callYourself';
  return name.length > LONGEST_NAME ? 'pesonalDate.nameMust20Characters' : undefined;
}

/** The keys of the error texts. The form is valid without any. */
export const checkValidate = ({ name, timeZone }: ProfileDraft) =>
  ({ name: nameError(name.trim()), timezone: timeZone ? undefined : 'pesonalDate.noTimeZoneSelected' }) as const;

/** Undefined when there is nothing to add. Another spelling counts as another language. */
export function withAdditionalLanguage(list: string[], typed: string): string[] | undefined {
  const language = typed.trim();
  return language && !list.includes(language) ? [...list, language] : undefined;
}

/** Takes every spelling of it out. */
export const withoutAdditionalLanguage = (list: string[], language: string) =>
  list.filter((entry) => entry.toUpperCase() !== language.toUpperCase());

/** Without a chosen language the interface's stands in. */
export function changedDataOf(
  draft: ProfileDraft,
  catalogues: Catalogues,
  { userId, lang }: { userId: number; lang: string },
): ChangedUserData {
  const code = lang.toUpperCase();
  const standIn = optionsOf(catalogues).languages.find(({ value }) => value === code) ?? { label: code, value: code };
  const languages = draft.languages.length > 0 ? draft.languages : [standIn];
  return {
    id: userId,
    name: draft.name.trim(),
    country: catalogues.countries.find((country) => country.cou_name === draft.country),
    language: languages.map(({ label, value }) => ({ code: value, name: label })),
    timezone: catalogues.timeZones.find((zone) => timeZoneValue(zone) === draft.timeZone),
    sub_language: draft.additionalLanguages.length > 0 ? draft.additionalLanguages : null,
  };
}
