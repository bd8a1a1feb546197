import { onNativeResponse } from './catalogue';
import { onCoverResponse } from './covers';

/** Under this name the native shells answer. */
export function listenToShells(): void {
  Object.assign(globalThis, { CVTAutoMusic: { onNativeResponse, onCoverResponse } });
}
