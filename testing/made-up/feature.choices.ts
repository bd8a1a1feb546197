/*
 * Gives the players in tests two moves: writing a question, which may be empty, and drawing a paid
 * card.
 */
import { pick } from '../../src/core/chance';
import { anySong, type Ideas } from '../choice';
import { drawCard, READING } from './drawn-cards';
import { writeQuestion } from './question';

export const choices: Ideas = {
  'ask the cards': () => ({ tap: () => writeQuestion(pick(['', 'Will they dance?'])!) }),
  'draw a card': () => anySong() && { price: READING, tap: drawCard },
};
