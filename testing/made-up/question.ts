import { inWork } from '../../src/core/in-work';

/** The question that the player is about to ask the cards. */
export interface Question {
  text: string;
}

export const question = inWork<Question>();

export const writeQuestion = (text: string): void =>
  question.value ? question.change({ text }) : question.set({ text });
