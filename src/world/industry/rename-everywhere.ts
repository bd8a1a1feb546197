import { handleOf } from '../../common/accounts';
import { recordLists } from '../../core/record/career-lists';
import type { AwardSeasonResult } from '../../core/record/stage';
import { state } from '../../core/state';
import type { JsonRecord } from '../../platform/store/json';
import { renameAccount } from '../artists/rename-account';
import { renameOnCharts } from '../charts/artists-on-charts';

/**
 * Replaces the name of an artist in the whole career. It doesn't check whether another artist already has the new name,
 * because the player may be swapping two names.
 */
export function updateNameGlobally(oldName: string, newName: string): void {
  if (!oldName || !newName || oldName === newName) return;

  const whole = (records: Records, ...fields: readonly string[]) =>
    change(records, fields, (text) => (text === oldName ? newName : text));
  const inside = (records: Records, ...fields: readonly string[]) =>
    change(records, fields, (text) => withNewName(text, oldName, newName));

  renameAccount(oldName, newName);
  renameOnCharts(new Map([[oldName, newName]]));
  for (const { rules, read, inner } of recordLists) {
    const records = read(state);
    whole(records, ...(rules.names ?? []));
    inside(records, ...(rules.texts ?? []));
    for (const { rules, read } of inner) {
      if (rules.texts) for (const record of records) inside(read(record), ...rules.texts);
    }
  }
  const seasons: (AwardSeasonResult | null)[] = Object.values(state.awardSeason);
  const nominees = seasons.flatMap((season) => Object.values(season ?? {}).flat());
  // Where artists are nominated rather than works, the title is the artist, too.
  const theirs = nominees.filter((nominee) => nominee?.artist === oldName);
  whole(theirs, 'artist', 'name', 'title');
  const quotes = state.posts.map(({ quotedPost }) => quotedPost);
  whole(quotes, 'user');
  inside(quotes, 'text');
  const listed = (names: string[]) => {
    const place = names.indexOf(oldName);
    if (place >= 0) names[place] = newName;
  };
  for (const { collabArtist, collabs, featureArtists } of state.songs) {
    whole([collabArtist, ...collabs], 'name');
    listed(featureArtists);
  }
  for (const album of state.projects) {
    const { collabArtist, jointArtists = [], participatingArtists, mateApprovals: answers } = album;
    whole([collabArtist], 'name');
    whole([album], 'mateApprovalName');
    inside([album], 'artistCredit');
    if (answers?.[oldName]) {
      answers[newName] = answers[oldName];
      delete answers[oldName];
    }
    listed(jointArtists);
    listed(participatingArtists);
  }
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
