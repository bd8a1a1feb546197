/** A letter to players who have lost a career. The last line is the signature. */
export const APOLOGY_LETTER: readonly string[] = [
  'To everybody who opened the game and found a career missing,',
  'I am sorry. You had put weeks into that artist, and it was my job to keep them safe.',
  'The game used to believe that a career was saved as soon as it had asked your phone to save it. When the phone closed the game a moment too early, or when the game was open twice, the newest weeks could be lost.',
  'Now it waits until the phone confirms what was written, and only the game you opened last can write. Under Save & Backup in the settings you can also take a copy with you, and I hope you never need it.',
  'What was lost before that cannot be brought back. I wish I had better news.',
  'Thank you for telling me, for your patience, and for starting over.',
  'The developer of Corvanta',
];
