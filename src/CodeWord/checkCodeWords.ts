const pattern = /^\p{L}{4,20}$/u;

export const isCodeWord = (typed: string) => pattern.test(typed.trim());

const isEmptyOrValid = (word: string) => !word || isCodeWord(word);

/** What is wrong with a code word and its repetition as typed. Blanks at the ends and letter case do not count. */
export function checkCodeWords(typedWord: string, typedRepeat: string) {
  const word = typedWord.trim();
  const repeat = typedRepeat.trim();
  const wordValid = isEmptyOrValid(word);
  const repeatValid = isEmptyOrValid(repeat);
  const areComplete = Boolean(word && repeat) && wordValid && repeatValid;
  const areEqual = word.toLowerCase() === repeat.toLowerCase();

  return { wordValid, repeatValid, showsMismatch: areComplete && !areEqual, canCreate: areComplete && areEqual };
}
