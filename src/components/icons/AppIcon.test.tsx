import { render, screen } from '@testing-library/react-native';

import iconSelection from '@/assets/fonts/iconSelection.json';

import { AppIcon, type IconName } from './AppIcon';
import { glyphCodes } from './glyphCodes';

const hidden = { includeHiddenElements: true };

test.each<[IconName, number]>([
  ['about', 0xe900],
  ['attention', 0xe906],
  ['bank', 0xe914],
  ['bell', 0xe916],
  ['light', 0xeaf7],
  ['local_fire_department', 0xeaf8],
  ['apk', 0xeb05],
])('"%s" draws its fixed code, unseen by screen readers', async (name, code) => {
  render(<AppIcon name={name} />);

  expect(await screen.findByText(String.fromCharCode(code), hidden)).toHaveStyle({ fontFamily: 'vorda-mobile' });
  expect(screen.queryByText(String.fromCharCode(code))).toBeNull();
});

test('the size of the style holds over the property, and the line is as high as the glyph', () => {
  render(<AppIcon name="check" size={50} style={[{ fontSize: 24 }]} />);

  expect(screen.getByTestId('icon-check', hidden)).toHaveStyle({ fontSize: 24, lineHeight: 24 });
});

test('the short table agrees with that of the font, and no two glyphs share a code', () => {
  const codes = Object.fromEntries(iconSelection.icons.map(({ properties }) => [properties.name, properties.code]));

  expect(glyphCodes).toEqual(codes);
  expect(new Set(Object.values(codes)).size).toBe(iconSelection.icons.length);
});
