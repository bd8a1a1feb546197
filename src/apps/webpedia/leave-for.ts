import { closeApp } from '../../shell/phone/open-app';

/** Closes the encyclopedia before another screen of the game opens. */
export function leaveFor(go: () => unknown): void {
  closeApp();
  void go();
}
