import { StyleSheet } from 'react-native';

type Styles = Record<string, object>;

/** Has a style become CSS rules when it is first read: of all that are loaded, the first screen reads a quarter. */
export function compileStylesWhenRead(): void {
  const compile = StyleSheet.create as (styles: Styles) => Styles;

  const create = (styles: Styles): Styles => {
    const sheet: Styles = {};
    for (const [name, style] of Object.entries(styles))
      Object.defineProperty(sheet, name, {
        configurable: true,
        enumerable: true,
        get: () => {
          compile({ [name]: style });
          Object.defineProperty(sheet, name, { value: style });
          return style;
        },
      });
    return sheet;
  };
  Object.assign(StyleSheet, { create });
}
