import type { ComponentChildren } from 'preact';
import { answerThrown } from '../../core/refusal';
import { careerMemory } from '../../core/this-career';
import { liesInFront } from './front';
import { LEVEL } from './levels';
import { closeModal, type ModalCard, modal } from './modal';

export interface QuestionOptions {
  title?: string;
  yesLabel?: string;
  noLabel?: string;
  /** The confirm button is red unless this is false. */
  danger?: boolean;
  /** Asked in a light room: dark letters on white. */
  isLight?: boolean;
  /** For a question that doesn't belong to what is open. */
  level?: number;
}

export interface PendingQuestion extends Required<QuestionOptions> {
  message: ComponentChildren;
  onConfirm?: () => unknown;
  level: number;
  /** The card that was open when the question was asked. "Yes" closes it, "no" leaves it as it was. */
  card: ModalCard | null;
}

/** The open question. A newer one replaces it. */
export const question = careerMemory<PendingQuestion | null>(() => null);
/** Going back doesn't answer it. */
liesInFront(() => question.value && { level: question.value.level, close() {}, runsToItsEnd: true });

export function confirmSheet(
  message: ComponentChildren,
  onConfirm?: () => unknown,
  options: QuestionOptions = {},
): void {
  const card = modal.value;
  question.set({
    card,
    level: options.level ?? (card ? LEVEL.questionOfModal : LEVEL.question),
    message,
    onConfirm,
    title: options.title || 'Are you sure?',
    yesLabel: options.yesLabel || 'Confirm',
    noLabel: options.noLabel || 'Cancel',
    danger: options.danger !== false,
    isLight: options.isLight === true,
  });
}

/** A question can only be answered once, and not after it was replaced. */
export async function answer(asked: PendingQuestion, isConfirmed: boolean): Promise<void> {
  if (question.value !== asked) return;
  question.set(null);
  if (!isConfirmed) return;
  if (asked.card && modal.value === asked.card) closeModal();
  try {
    await asked.onConfirm?.();
  } catch (thrown) {
    if (!answerThrown(thrown)) console.error('confirmSheet action error:', thrown);
  }
}
