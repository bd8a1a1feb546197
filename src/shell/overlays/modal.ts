import type { ComponentChildren } from 'preact';
import { live } from '../../core/live';

/** The one modal, while it is open. */
export const modal = live<{ title: string; content: ComponentChildren } | null>(null);

type ShowModal = (title: string, content: ComponentChildren) => void;

const onScreen: ShowModal = (title, content) => modal.set({ title, content });
let destination = onScreen;

/** Shows details, choices or a result on a card in front of everything; replaces what the card showed. */
export const showModal: ShowModal = (title, content) => destination(title, content);

export function closeModal(): void {
  modal.set(null);
}

/** While `work` runs, what it would show in the modal goes to `elsewhere`. */
export function withModalsIn<Result>(elsewhere: ShowModal, work: () => Result): Result {
  const before = destination;
  destination = elsewhere;
  try {
    return work();
  } finally {
    destination = before;
  }
}
