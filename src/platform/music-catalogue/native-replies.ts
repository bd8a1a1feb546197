import { onNativeResponse } from './catalogue';
import { onCoverResponse } from './covers';

/** Registers the function that native shells call with their answers. */
export function listenToShells(): void {
  Object.assign(globalThis, { CVTAutoMusic: { onNativeResponse, onCoverResponse } });
}
