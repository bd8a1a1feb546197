import { accountKey, canonicalChirpHandle, handleOf } from '../../common/accounts';
import { valueLists } from '../../core/record/career-lists';
import { state } from '../../core/state';
import type { JsonRecord } from '../../platform/store/json';
import { renameOnCharts } from '../charts/artists-on-charts';

/**
 * Replaces the name of an artist where the industry and the apps speak of them. It doesn't check whether another artist
 * already has the new name, because the player may be swapping two names.
 */
export function updateNameGlobally(oldName: string, newName: string): void {
  if (!oldName || !newName || oldName === newName) return;

  const whole = (records: Records, ...fields: readonly string[]) =>
    change(records, fields, (text) => (text === oldName ? newName : text));
  const inside = (records: Records, ...fields: readonly string[]) =>
    change(records, fields, (text) => withNewName(text, oldName, newName));

  const { posts, news, instapicPosts, tiktokVideos, reviews, fanReviews, songs, label } = state;
  renameAccount(oldName, newName);
  renameOnCharts(oldName, newName);
  whole(posts, 'user', 'author');
  inside(posts, 'text', 'caption');
  inside(news, 'headline', 'body');
  whole(instapicPosts, 'user');
  whole(tiktokVideos, 'user', 'artist');
  inside([...instapicPosts, ...tiktokVideos], 'caption');
  whole(reviews, 'artist');
  whole(fanReviews, 'artistName', 'reviewer');
  inside(songs, 'artist', 'artistName');
  inside(
    songs.map(({ collabArtist }) => collabArtist),
    'name',
  );
  whole(label.mates, 'name');
}

/**
 * Renames the Chirp account of an artist in all posts and in everything the player has stored about it, such as
 * follows.
 */
function renameAccount(oldName: string, newName: string): void {
  const oldKey = accountKey(oldName);
  const newHandle = canonicalChirpHandle(newName);
  const renamed = (handle: string): string => (accountKey(handle) === oldKey ? newHandle : handle);

  for (const post of state.posts) {
    const { quotedPost, replyToHandle } = post;
    if (!post.isPlayer) post.handle = renamed(post.handle);
    if (replyToHandle) post.replyToHandle = renamed(replyToHandle);
    if (quotedPost?.handle && !quotedPost.isPlayer) quotedPost.handle = renamed(quotedPost.handle);
  }
  for (const { rules, read, write } of valueLists) {
    if (rules.holds === 'handles')
      write(
        state,
        read(state).map((handle) => renamed(String(handle))),
      );
  }
  state.chirpRelations = Object.fromEntries(
    Object.entries(state.chirpRelations).map(([handle, relation]) => [renamed(handle), relation]),
  );
}

type Records = readonly (object | null | undefined)[];

function change(records: Records, fields: readonly string[], rewritten: (text: string) => string): void {
  for (const record of records as readonly (JsonRecord | null | undefined)[]) {
    for (const field of fields) {
      const text = record?.[field];
      if (record && typeof text === 'string') record[field] = rewritten(text);
    }
  }
}

/** Scripts without spaces between words. */
const UNSPACED =
  /[\p{sc=Han}\p{sc=Hiragana}\p{sc=Katakana}\p{sc=Thai}\p{sc=Lao}\p{sc=Khmer}\p{sc=Myanmar}ー]/u;
const LETTER = /[\p{L}\p{M}\p{N}]/u;

/**
 * Replaces a name within a text. "Vex" is replaced in "Vex's song" and "Vexの新曲", but not in "Vexation". A handle such
 * as "@Vex" becomes the new handle.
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

/** Whether two neighbouring characters belong to the same word. */
const runsOn = (...pair: (string | undefined)[]): boolean =>
  pair.every((character = ' ') => LETTER.test(character) && !UNSPACED.test(character));
