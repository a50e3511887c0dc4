import { render, screen } from '@testing-library/react-native';

import { InputAccessoryView } from './InputAccessoryView';
import { TextInput } from './TextInput';

jest.mock('@/store/hooks', () => ({ useIsDarkMode: () => false }));
jest.mock('./InputAccessoryView', () => ({ InputAccessoryView: jest.fn(() => null) }));

test('inputs that name the same keyboard bar each get one of their own', () => {
  render(
    <>
      <TextInput placeholder="Code" inputAccessoryViewID="code" />
      <TextInput placeholder="Code" inputAccessoryViewID="code" />
    </>,
  );

  const wanted = screen.getAllByPlaceholderText('Code').map(({ props }) => props.inputAccessoryViewID as string);
  expect(screen.UNSAFE_getAllByType(InputAccessoryView).map(({ props }) => props.nativeID as string)).toEqual(wanted);
  expect(new Set(wanted).size).toBe(2);
});
