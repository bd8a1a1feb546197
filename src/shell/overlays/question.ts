import type { ComponentChildren } from 'preact';
import { answerThrown } from '../../core/refusal';
import { careerMemory } from '../../core/this-career';
import { liesInFront } from './front';
import { LEVEL } from './levels';
import { closeModal } from './modal';

export interface QuestionOptions {
  title?: string;
  yesLabel?: string;
  noLabel?: string;
  /** The confirm button is red unless this is false. */
  danger?: boolean;
}

export interface PendingQuestion extends Required<QuestionOptions> {
  message: ComponentChildren;
  onConfirm?: () => unknown;
}

/** The question that waits for an answer. A newer one replaces it. */
export const question = careerMemory<PendingQuestion | null>(() => null);
liesInFront(() => {
  const asked = question.value;
  return asked && { level: LEVEL.question, close: () => answer(asked, false) };
});

export function confirmSheet(
  message: ComponentChildren,
  onConfirm?: () => unknown,
  options: QuestionOptions = {},
): void {
  // The modal stands in front of the question and would hide it.
  closeModal();
  question.set({
    message,
    onConfirm,
    title: options.title || 'Are you sure?',
    yesLabel: options.yesLabel || 'Confirm',
    noLabel: options.noLabel || 'Cancel',
    danger: options.danger !== false,
  });
}

/** A question can be answered once, and no longer when another has taken its place. */
export async function answer(asked: PendingQuestion, isConfirmed: boolean): Promise<void> {
  if (question.value !== asked) return;
  question.set(null);
  if (!isConfirmed) return;
  try {
    await asked.onConfirm?.();
  } catch (thrown) {
    if (!answerThrown(thrown)) console.error('confirmSheet action error:', thrown);
  }
}
