import { unfinished } from '../../src/core/unfinished';

/** What the player is going to ask the cards. It waits when the phone ends the game. */
export interface Question {
  text: string;
}

export const question = unfinished<Question>('tarot', ({ text }) => text.trim() !== '', {
  least: { text: '' },
});

export const writeQuestion = (text: string): void =>
  question.value ? question.change({ text }) : question.set({ text });
