import { unfinished } from '../../src/core/unfinished';

/** The question that the player is about to ask the cards. It is kept if the phone closes the game. */
export interface Question {
  text: string;
}

export const question = unfinished<Question>('tarot', ({ text }) => text.trim() !== '', {
  least: { text: '' },
});

export const writeQuestion = (text: string): void =>
  question.value ? question.change({ text }) : question.set({ text });
