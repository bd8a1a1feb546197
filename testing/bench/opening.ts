import '../../src/ui/first.css';

// Loaded separately, so that the first script contains nothing of the game, as in the launcher.
Object.assign(globalThis, { screens: await import('./open-screens') });
