// Presets: plain style records that the components' own style sheets copy and extend.
import type { TextStyle } from 'react-native';

import { fontFamily, height, lightMode, size, sp, width } from '@/core/config';

import { Colors } from './Colors';

/**
 * Used with `satisfies`, which checks each entry as a style but keeps the record's exact keys, so
 * a misspelt entry name is a type error and not an undefined style. TextStyle includes the view
 * styles, so one type serves boxes and texts alike.
 */
type Preset = Record<string, TextStyle>;

/**
 * `textareaFont` sets the family alone, unlike its neighbours: size and colour must come from
 * elsewhere.
 */
export const Font = {
  font: { fontFamily: fontFamily.Roboto, fontSize: sp(14), color: Colors.TEXT_COLOR },
  fieldFont: { fontFamily: fontFamily.Roboto, fontSize: sp(12), color: Colors.SECONDARY_TEXT_COLOR },
  buttonFont: {
    textAlign: 'center',
    textTransform: 'uppercase',
    fontFamily: fontFamily.Roboto900,
    fontSize: sp(16),
    color: Colors.INPUT_FOCUS_BORDER_COLOR,
  },
  textareaFont: { fontFamily: fontFamily.Inter500 },
} satisfies Preset;

export const Icon = {
  icon: { fontSize: sp(17), color: Colors.ICON_COLOR },
} satisfies Preset;

/**
 * The base of both `TextInput.container` and `Textarea.textarea`, so a change here reaches
 * one-line and many-line fields. The height is fixed; whoever needs another must set it after the
 * spread.
 */
const inputContainer = {
  borderRadius: width(4),
  borderWidth: 1,
  borderColor: Colors.INPUT_BORDER_COLOR,
  backgroundColor: Colors.WHITE,
  height: height(40),
} satisfies TextStyle;

/**
 * `inputBoxFocus` and `disabledBox` carry colours only. They show nothing without the border of
 * `container`, and must follow it in a style array to win over its colours.
 */
export const TextInput = {
  container: inputContainer,
  input: { ...Font.font, paddingHorizontal: width(15), paddingVertical: 0, flexDirection: 'row', alignItems: 'center' },
  inputBoxFocus: { borderColor: Colors.INPUT_FOCUS_BORDER_COLOR },
  disabledBox: {
    backgroundColor: Colors.INPUT_DISABLED_BACKGROUND_COLOR,
    borderColor: Colors.INPUT_DISABLED_BORDER_COLOR,
  },
  containerForField: { justifyContent: 'center', paddingHorizontal: width(10), borderColor: Colors.INPUT_BORDER_COLOR },
} satisfies Preset;

/**
 * The order matters: `height` comes after the spread container and so replaces its `height(40)`.
 */
export const Textarea = {
  textarea: {
    ...inputContainer,
    ...Font.textareaFont,
    flex: 1,
    textAlignVertical: 'top',
    height: size.s100,
    paddingHorizontal: width(10),
    paddingVertical: height(10),
  },
} satisfies Preset;

export const Modal = {
  container: { flex: 1, backgroundColor: Colors.SEMI_TRANSPARENT_BLACK, justifyContent: 'flex-end' },
} satisfies Preset;

export const ListItem = {
  container: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: width(10), paddingVertical: height(10) },
} satisfies Preset;

/**
 * The container has no border of its own: a `borderColor`, such as that of `buttonLightTheme`,
 * shows only together with `buttonBorderRadius`. A radius of 100 gives fully round ends to any
 * button up to 200 high.
 */
export const Button = {
  container: { alignItems: 'center', justifyContent: 'center', padding: 12 },
  buttonBorderRadius: { borderRadius: 100, borderWidth: 1 },
  buttonLightTheme: { backgroundColor: Colors.WHITE, borderColor: Colors.BLUE },
  disabledTextLightTheme: { color: Colors.ICON_COLOR },
} satisfies Preset;

export const ButtonIcon = {
  container: {
    width: size.s20,
    height: size.s20,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    marginHorizontal: height(3),
    padding: 0,
    backgroundColor: Colors.BACKGROUND,
  },
  icon: { color: lightMode.SPINNER_COLOR, fontSize: size.s12 },
} satisfies Preset;

/** The corners of a card or row that stands by itself. Those that touch their neighbours are less round, like a field. */
export const cardRadius = width(8);

/** Lifts a card or a bar a little off its ground. */
export const lightShadow = { boxShadow: '0 1px 4px rgba(16, 42, 67, 0.1)' } satisfies TextStyle;

/** For a button that stands on the entry screens' coloured ground. */
export const raisedShadow = { boxShadow: '0 4px 12px rgba(1, 30, 70, 0.22)' } satisfies TextStyle;
