/** A letter to players who have lost a career. The last line is the signature. */
export const APOLOGY_LETTER: readonly string[] = [
  'To everyone who opened the game and found a career missing,',
  "I'm sorry. You'd put weeks into that artist, and it was my job to keep them safe.",
  'The game used to think a career was saved as soon as it had asked your phone to save it. If the phone closed the game a moment too early, or if the game was open twice, your latest weeks could be lost.',
  "Now it waits until your phone confirms the save, and if the game is open twice, only the one you opened last can save. You can also export a copy under Save & Backup in the settings. I hope you'll never need it.",
  "I can't bring back what was lost before that. I wish I had better news.",
  'Thank you for telling me, for your patience, and for starting over.',
  'The developer of Corvanta',
];
