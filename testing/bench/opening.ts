import '../../src/ui/first.css';

// Like the launcher, the first script holds nothing of the game.
Object.assign(globalThis, { screens: await import('./open-screens') });
