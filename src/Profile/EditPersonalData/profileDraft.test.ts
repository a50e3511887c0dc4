import type { ProfileInfo } from '../state/records';
import {
  changedDataOf,
  checkValidate,
  draftOf,
  optionsOf,
  type ProfileDraft,
  withAdditionalLanguage,
  withHeldEntries,
  withoutAdditionalLanguage,
} from './profileDraft';

const info: ProfileInfo = {
  id: 7,
  name: 'Anna',
  online: true,
  country: { cou_name: 'PT', country_name: 'Portugal' },
  timezone: { code: 0, time: '+00:00' },
  language: [{ code: 'ru', name: 'Russian' }],
  sub_language: ['french', 'french'],
  canceled_orders_count: 0,
};
const none = { countries: [], timeZones: [], languages: [] };
const catalogues = {
  countries: [{ cou_name: 'KZ', country_name: 'Kazakhstan' }],
  timeZones: [{ code: '0', time: '+00:00' }],
  languages: [
    { code: 'en', name: 'English' },
    { code: 'RU', name: 'Russian' },
  ],
};
const anna = { userId: 7, lang: 'en' };

test.each<[Partial<ProfileDraft>, object]>([
  [{ name: ` ${'a'.repeat(20)} ` }, {}],
  [{ name: 'a'.repeat(21) }, { name: 'pesonalDate.nameMust20Characters' }],
  [{ name: '  ' }, { name: 'pesonalDate.callYourself' }],
  [{ timeZone: '' }, { timezone: 'pesonalDate.noTimeZoneSelected' }],
  [{ country: '', languages: [] }, {}],
])('the change %j has the errors %j', (change, errors) => {
  expect(checkValidate({ ...draftOf(info), ...change })).toEqual(errors);
});

test('a new name alone keeps all else, also when no catalogue has come', () => {
  expect(changedDataOf({ ...draftOf(info), name: ' Anya ' }, withHeldEntries(none, info), anna)).toEqual({
    id: 7,
    name: 'Anya',
    country: info.country,
    timezone: info.timezone,
    language: [{ code: 'RU', name: 'Russian' }],
    sub_language: ['french'],
  });
});

test("without a language the interface's is saved, and no additional ones as none", () => {
  const draft = { ...draftOf(info), languages: [], additionalLanguages: [] };
  expect(changedDataOf(draft, catalogues, anna)).toMatchObject({
    language: [{ code: 'EN', name: 'English' }],
    sub_language: null,
  });
});

test('a held entry is offered once, however its code is written', () => {
  const { timeZones, languages } = optionsOf(withHeldEntries(catalogues, info));
  expect([...timeZones, ...languages].map(({ value }) => value)).toEqual(['0', 'EN', 'RU']);
});

test.each([
  [' Greek ', ['French', 'Greek']],
  ['french', ['French', 'french']],
  ['French ', undefined],
  ['  ', undefined],
])('adding "%s" to French gives %j', (typed, list) => {
  expect(withAdditionalLanguage(['French'], typed)).toEqual(list);
});

test('removing a language removes each spelling of it', () => {
  expect(withoutAdditionalLanguage(['French', 'Greek', 'french'], 'french')).toEqual(['Greek']);
});
