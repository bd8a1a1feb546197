/*
 * Checks how `confirmSheet` and `answer` work together on the shared `question` and `modal`
 * values: defaults, replacement, the card behind a question, and actions that fail. The tests hand
 * `answer` an object they have read from `question.value`, because it accepts only the one that is
 * pending.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { setPage } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { modal, showModal } from './modal';
import { answer, confirmSheet, question } from './question';

afterEach(() => vi.restoreAllMocks());

test('says what it says by default, and is red unless told otherwise', () => {
  // An empty title counts as none, since the default is set with `||`.
  confirmSheet('Sell it?', undefined, { title: '' });
  expect(question.value).toMatchObject({
    title: 'Are you sure?',
    yesLabel: 'Confirm',
    noLabel: 'Cancel',
    danger: true,
  });
  confirmSheet('Sell it?', undefined, { danger: false });
  expect(question.value?.danger).toBe(false);
});

test('takes the place of an older question, whose action can no longer run', () => {
  const [older, newer] = [vi.fn(), vi.fn()];
  confirmSheet('Older', older);
  const asked = question.value!;
  confirmSheet('Newer', newer);
  answer(asked, true);
  expect(question.value?.message).toBe('Newer');

  const latest = question.value!;
  answer(latest, true);
  // The first call has set `question` to null before its first `await`, so this one finds nothing
  // to answer.
  answer(latest, true);
  expect(older).not.toHaveBeenCalled();
  expect(newer).toHaveBeenCalledOnce();
});

test('stands before the card that asks it, which a no leads back to and a yes closes', async () => {
  showModal('Offer', 'Take it?');
  const offer = modal.value;
  confirmSheet('Really?');
  await answer(question.value!, false);
  expect([question.value, modal.value]).toEqual([null, offer]);

  const whenSure = vi.fn(() => showModal('Deal', 'Done.'));
  confirmSheet('Really?', whenSure);
  await answer(question.value!, true);
  expect(modal.value?.title).toBe('Deal');
});

test('an action runs once the question is gone, and may fail', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const toasts: unknown[][] = [];
  setPage({ showToast: (...args) => toasts.push(args) });

  const fault = new Error('no such song');
  confirmSheet('Delete?', () => {
    // If this failed, `answer` would catch it like any other fault. The check of `log` below would
    // notice, as it expects `fault` itself.
    expect(question.value).toBeNull();
    throw fault;
  });
  await answer(question.value!, true);
  expect(log).toHaveBeenCalledWith('confirmSheet action error:', fault);

  confirmSheet('Buy?', async () => {
    throw new Refusal('Broke', 'Not enough cash.');
  });
  await answer(question.value!, true);
  expect(toasts).toEqual([['Broke', 'Not enough cash.', 'error']]);
  // Still the one call from before: a `Refusal` becomes a toast and isn't logged.
  expect(log).toHaveBeenCalledOnce();
});
