/*
 * Checks when a card may disappear and when it has to stay or return. The tests work on the shared
 * `modal` value without drawing anything, so each leaves it empty for the next.
 */
import { expect, it } from 'vitest';
import { answerTap, refuseUnread } from '../../core/refusal';
import { answerModal, askModal, closeModal, modal, offerModal, showModal, tapBeside } from './modal';

/**
 * Stands for a tap on the overlay of a card with one field that contains `text`. Empty means that
 * nothing has been written.
 */
const tap = (text = '') => tapBeside({ querySelectorAll: () => [{ value: text }] } as never);
const offer = () => offerModal('A deal', 'Sign?', {}, () => {});

it.each([
  ['something told', () => showModal('Level 2', 'You rose.'), null],
  ['a decision', () => askModal('Leaked', 'What now?'), 'Leaked'],
  ['an offer', offer, 'A deal'],
])('a tap beside %s', (_, show, left) => {
  closeModal();
  show();
  tap();
  expect(modal.value?.title ?? null).toBe(left);
  modal.set(null);
});

it('keeps what is being written when the player taps beside the card', () => {
  showModal('Edit Bio', 'A field');
  tap('I grew up');
  expect(modal.value?.title).toBe('Edit Bio');
  tap();
  expect(modal.value).toBeNull();
});

it('comes back if it was closed by a tap that came too early to pay', () => {
  showModal('Boost post', 'For $1,000');
  // Follows the order of a real tap on a card's button: `answerModal` hears it first, then the
  // button closes the card, and only then does the action refuse.
  answerTap(() => false);
  answerModal();
  closeModal();
  expect(() => refuseUnread()).toThrow();
  answerTap();
  expect(modal.value?.title).toBe('Boost post');
  modal.set(null);
});
