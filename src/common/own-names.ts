import type { Career } from '../core/record/career';
import { recordLists, valueLists } from '../core/record/career-lists';
import { state } from '../core/state';
import { OWN_NAMES } from '../data/own-names.data';
import type { JsonRecord } from '../platform/store/json';

/** Texts that may mention companies but no artists. Renaming an artist leaves them alone. */
const OTHER_TEXTS: Readonly<Partial<Record<keyof Career, readonly string[]>>> = {
  emails: ['sender', 'subject', 'body'],
  alerts: ['title', 'msg'],
  myAwards: ['category'],
  awardHistory: ['category'],
  activeNominations: ['catName'],
  projects: ['distributorName', 'labelName', 'label'],
};

/** Careers of earlier versions mention real companies. This replaces them with the game's own names. */
export function callThingsByOwnNames(): void {
  const renamed = renaming();
  const rewrite = (record: object | null | undefined, ...fields: readonly string[]) => {
    for (const field of fields) {
      const text = (record as JsonRecord | null | undefined)?.[field];
      if (typeof text === 'string') (record as JsonRecord)[field] = renamed(text);
    }
  };
  for (const { name, rules, read } of recordLists) {
    const others = OTHER_TEXTS[name as keyof Career] ?? [];
    for (const record of read(state)) {
      rewrite(record, ...(rules.names ?? []), ...(rules.texts ?? []), ...others);
    }
  }
  for (const post of state.posts) {
    rewrite(post, 'handle', 'replyToHandle');
    rewrite(post.quotedPost, 'user', 'handle', 'text');
  }
  for (const { rules, read, write } of valueLists) {
    if (rules.holds === 'handles')
      write(state, [...new Set(read(state).map((handle) => renamed(`${handle}`)))]);
  }
  state.chirpRelations = Object.fromEntries(
    Object.entries(state.chirpRelations).map(([handle, relation]) => [renamed(handle), relation]),
  );
  rewrite(state.label, 'name');
}

/** Returns the function that replaces the names. Titles and names that the player chose are left alone. */
function renaming(): (text: string) => string {
  const titles = new Set([...state.songs, ...state.projects].map(({ title }) => title));
  const names = Object.keys(OWN_NAMES).filter((name) => !titles.has(name) && name !== state.name);
  const known = new RegExp(`(?<![\\p{L}\\p{N}])(?:${names.join('|')})(?![\\p{L}\\p{N}])`, 'gu');
  return (text) => text.replace(known, (name) => OWN_NAMES[name as keyof typeof OWN_NAMES]);
}
