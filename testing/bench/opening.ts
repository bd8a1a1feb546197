import '../../src/ui/first.css';

// Loaded separately, so that the first script contains nothing of the game, as in the launcher.
void import('./open-screens').then((screens) => Object.assign(globalThis, { screens }));
