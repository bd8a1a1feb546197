/** Keep the order: it decides which title a song gets. */
const WORDS = [
  'No Signal',
  'Overtime',
  'Cold Water',
  'Long Way',
  'Blueprint',
  'Static',
  'Homecoming',
  'Rearview',
  'Ceiling',
  'Gold Teeth',
  'Sunday',
  'Paper Cuts',
  'Loose Change',
  'Nightshift',
  'Threadbare',
  'Mile High',
];
const ENDINGS = ['', '', ' (Interlude)', ' pt. 2', ' II', ' (Reprise)'];

/** The title of an artist's first, second or any later track. It is always the same. */
export function rosterTitle(artist: string, place: number): string {
  const text = `${artist}${place}`;
  let hash = 0;
  for (let index = 0; index < text.length; index++) hash = (hash * 31 + text.charCodeAt(index)) % 99_991;
  return `${WORDS[hash % WORDS.length]}${ENDINGS[(hash >> 3) % ENDINGS.length]}`;
}

/** Makes the titles of an album unique, by adding a number to repeated ones. */
export function uniqueTitles(taken: readonly string[]): (title: string) => string {
  const known = new Set(taken.map((title) => title.toLowerCase()));
  return (title) => {
    let free = title;
    for (let number = 2; known.has(free.toLowerCase()); number++) free = `${title} (${number})`;
    known.add(free.toLowerCase());
    return free;
  };
}
