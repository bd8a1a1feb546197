/** Captions for the posts of other artists in the home feed. */
export const CAPTIONS = [
  'Living my best life! ✨ #music #vibes',
  'Studio until the sun comes up 🌙',
  'New hair, same me',
  'Someone take my phone away',
  'Found this on the camera roll 📸',
  'Home for two days. It will have to do',
  'Call time was 5 a.m. 😴',
  'Guess the city',
  'No caption could help this one',
] as const;
