import { handleOf } from '../../common/accounts';
import { CHART_DATA } from '../../core/chart-world';
import { state } from '../../core/state';
import { renameAccount } from './rename-account';

/**
 * The career speaks of an artist by another name from now on. Who has that name is not changed here: two artists may be
 * swapping theirs.
 */
export function updateNameGlobally(oldName: string, newName: string): void {
  if (!oldName || !newName || oldName === newName) return;

  const whole = <Field extends string>(records: Records<Field>, ...fields: Field[]) =>
    change(records, fields, (text) => (text === oldName ? newName : text));
  const inside = <Field extends string>(records: Records<Field>, ...fields: Field[]) =>
    change(records, fields, (text) => withNewName(text, oldName, newName));

  const { hot100, top200, artists } = state.chartHistory;
  renameAccount(oldName, newName);
  const quotes = state.posts.map(({ quotedPost }) => quotedPost);
  whole([...state.posts, ...quotes], 'user');
  inside([...state.posts, ...quotes], 'text');
  inside(state.news, 'headline', 'body');
  whole(CHART_DATA.songs, 'artist');
  whole(CHART_DATA.albums, 'artist');
  for (const week of [...hot100, ...top200]) whole(week, 'artist');
  for (const week of artists) whole(week, 'name');
  whole(state.instapicPosts, 'user');
  inside(state.instapicPosts, 'caption');
  whole(state.tiktokVideos, 'user');
  inside(state.tiktokVideos, 'caption');
  whole(state.reviews, 'artist');
  whole(state.fanReviews, 'artistName', 'reviewer');
  inside(state.songs, 'artist', 'artistCredit');
  const listed = (names: string[]) => {
    const place = names.indexOf(oldName);
    if (place >= 0) names[place] = newName;
  };
  for (const { collabArtist, collabs, featureArtists } of state.songs) {
    whole([collabArtist, ...collabs], 'name');
    listed(featureArtists);
  }
  for (const { collabArtist, jointArtists = [], participatingArtists } of state.projects) {
    whole([collabArtist], 'name');
    listed(jointArtists);
    listed(participatingArtists);
  }
  whole(state.label.mates, 'name');
}

type Records<Field extends string> = readonly (Partial<Record<Field, unknown>> | null | undefined)[];

function change<Field extends string>(
  records: Records<Field>,
  fields: readonly Field[],
  rewritten: (text: string) => string,
): void {
  if (!Array.isArray(records)) return;
  for (const record of records) {
    for (const field of fields) {
      const text = record?.[field];
      if (typeof text === 'string') record[field] = rewritten(text);
    }
  }
}

/** Scripts that write words without a space between them. */
const UNSPACED =
  /[\p{sc=Han}\p{sc=Hiragana}\p{sc=Katakana}\p{sc=Thai}\p{sc=Lao}\p{sc=Khmer}\p{sc=Myanmar}ー]/u;
const LETTER = /[\p{L}\p{M}\p{N}]/u;

/**
 * "Vex" is renamed in "Vex's song" and in "Vexの新曲", but not in "Vexation". Where the name is a handle, as in "@Vex",
 * the new one is written as a handle.
 */
export function withNewName(text: string, oldName: string, newName: string): string {
  const oldHandle = handleOf(oldName);
  const named = replaceWord(text, oldName, newName);
  return oldHandle === oldName ? named : replaceWord(named, `@${oldHandle}`, `@${handleOf(newName)}`);
}

function replaceWord(text: string, oldName: string, newName: string): string {
  return text.replaceAll(oldName, (_, at: number) => {
    const before = [...text.slice(Math.max(0, at - 2), at)].at(-1);
    const [after] = text.slice(at + oldName.length);
    const isWord = !runsOn(before, oldName[0]) && !runsOn(oldName.at(-1), after);
    if (!isWord) return oldName;
    return before === '@' ? handleOf(newName) : newName;
  });
}

/** Whether two characters that follow each other belong to one word. */
const runsOn = (...pair: (string | undefined)[]): boolean =>
  pair.every((character = ' ') => LETTER.test(character) && !UNSPACED.test(character));
