import type { ComponentChildren } from 'preact';
import { live } from '../../core/live';

/** The one bottom sheet, while it is open. */
export const sheet = live<{ title: string; content: ComponentChildren } | null>(null);

/** Raises pickers and lists of options from the bottom edge. Without a title the content brings its own header. */
export function openSheet(title: string, content: ComponentChildren): void {
  sheet.set({ title, content });
}

export function closeBottomSheet(): void {
  sheet.set(null);
}
