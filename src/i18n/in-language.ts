/** Knows the texts of another language. */
interface Translator {
  translate: (english: string) => string;
  /** Whether the player has named something so. */
  isOwnName: (text: string) => boolean;
}

let translator: Translator | null = null;

/** English needs no translator, so it is only fetched with another language. */
export const translateThrough = (next: Translator | null): void => {
  translator = next;
};

/** A text of the interface in the language in force. Names, and what the world says, stay as they are. */
export const inLanguage = (english: string): string => translator?.translate(english) ?? english;

/** For places that show a text of the game or a name. What the player has named keeps its name. */
export const textOrName = <Shown>(shown: Shown): Shown | string =>
  typeof shown === 'string' && translator && !translator.isOwnName(shown)
    ? translator.translate(shown)
    : shown;
