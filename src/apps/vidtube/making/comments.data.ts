/** The first comments under a new video: who writes, what, and their likes for each view. */
export const COMMENTS = [
  ['@latebus', 'This is incredible.', 0.00001],
  ['@velvetfern', 'The visuals matched the vibe perfectly.', 0.000008],
  ['@ohnomarlo', 'Been on repeat since it dropped.', 0.000006],
  ['@tapehiss_', 'Production quality is insane.', 0.000005],
  ['@junipr', 'The chorus hits different every time.', 0.000004],
  ['@penandmoss', 'The writing on this is on another level.', 0.000003],
  ['@northpierkid', 'This deserves way more plays.', 0.000002],
  ['@sofasecond', 'Playing this at every pre-game forever.', 0.000002],
] as const;
