import type { ComponentChildren } from 'preact';
import { live } from '../../core/live';
import { showToast } from '../../core/page';
import { Refusal } from '../../core/refusal';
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
export const question = live<PendingQuestion | null>(null);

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
  } catch (error) {
    if (error instanceof Refusal) showToast(error.title, error.message, 'error');
    else console.error('confirmSheet action error:', error);
  }
}
