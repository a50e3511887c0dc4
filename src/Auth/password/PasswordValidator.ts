import * as rules from './passwordRules';

const flagRules = [
  { name: 'mirrorValidation', option: '_mirrored', check: rules.checkMirrorsValidator },
  { name: 'digitsValidation', option: '_includeDigits', check: rules.checkDigitsValidation },
  { name: 'lowerLettersValidation', option: '_lowerLettersInclude', check: rules.checkLowerLettersValidation },
  { name: 'upperLettersValidation', option: '_upperLettersInclude', check: rules.checkUpperLettersValidation },
  {
    name: 'specialCharactersValidation',
    option: '_specialCharactersInclude',
    check: rules.checkSpecialCharactersValidation,
  },
  { name: 'forbiddenSymbolsValidation', option: '_enableForbiddenSymbolsCheck', check: rules.checkForbiddenSymbols },
] as const;

type FlagRule = (typeof flagRules)[number];
type Switch = FlagRule['option'] | '_enablePasswordPointsCalculate';
type Bound = '_minPasswordLength' | '_maxPasswordLength' | '_normalPasswordPoints' | '_highPasswordPoints';

/** Every rule runs unless it is switched off; the score is given only on request. */
type ValidatorOptions = Partial<Record<Switch, boolean | null> & Record<Bound, number | null>>;

/** A flag is true when its rule is met. */
export type Validation = { lengthValidation: { result: { min: boolean; max: boolean } } } & Partial<
  Record<FlagRule['name'], { result: boolean }>
>;

export class PasswordValidator {
  private readonly options: ValidatorOptions;

  constructor(options: ValidatorOptions = {}) {
    this.options = options;
  }

  /** Judges the text without its whitespace. */
  getValidationFields(typed: string) {
    const { _enablePasswordPointsCalculate, _normalPasswordPoints, _highPasswordPoints } = this.options;
    const text = rules.deleteSpaces(typed);
    const validation = this.checkPasswordValidation(text);
    if (!_enablePasswordPointsCalculate) return { validation };
    const points = rules.calculatePasswordPoints(text, _normalPasswordPoints ?? 19, _highPasswordPoints ?? 27);
    return { validation, points };
  }

  checkPasswordValidation(text: string): Validation {
    const entries = this.setupPasswordValidations(text).map(({ name, result }) => [name, { result }]);
    return Object.fromEntries(entries) as Validation;
  }

  setupPasswordValidations(text: string) {
    const { options } = this;
    const length = {
      min: rules.checkMinLengthValidation(text, options._minPasswordLength ?? rules.MIN_PASSWORD_LENGTH),
      max: rules.checkMaxLengthValidation(text, options._maxPasswordLength ?? rules.MAX_PASSWORD_LENGTH),
    };
    const enabled = flagRules.filter(({ option }) => options[option] ?? true);
    return [
      { name: 'lengthValidation', result: length },
      ...enabled.map(({ name, check }) => ({ name, result: check(text) })),
    ];
  }
}
