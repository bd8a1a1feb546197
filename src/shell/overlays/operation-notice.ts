import { live } from '../../core/live';

export interface OperationNotice {
  title: string;
  message: string;
  status: 'working' | 'success' | 'error';
}

/** The progress of a long operation. There is one card for all of them. */
export const currentOperation = live<OperationNotice | null>(null);

export function operationNotice(title: string, message: string, status: OperationNotice['status']): void {
  currentOperation.set({ title, message, status });
}

export function dismissOperationNotice(): void {
  currentOperation.set(null);
}
