/*
 * Removes the traces of songs that are gone from the career state, led by the rules of each record
 * list. One function drops whole records that are about such a song. The other keeps the records
 * and empties only the ids and links in them.
 */
import { type GoneSongs, isAboutGone } from '../../../common/gone-songs';
import { recordLists, songNamedIn, type ValueList, valueLists } from '../../../core/record/career-lists';
import { state } from '../../../core/state';

/** Deletes posts, videos and reviews about these songs. */
export function dropWhatIsAbout(gone: GoneSongs): void {
  for (const { rules, read, write } of recordLists) {
    if (!rules.aboutSong) continue;
    const stays = read(state).filter((record) => {
      const named = songNamedIn(record, rules);
      return !named || !isAboutGone(named, gone);
    });
    write(state, stays);
  }
}

/** Clears links to these songs in records that stay. */
export function dropWaysTo({ ids }: GoneSongs): void {
  // Ids in records may be numbers or strings, and the set is asked for text.
  const isGone = (id: unknown) => ids.has(String(id));
  if (isGone(state._returnToTrackDetail)) state._returnToTrackDetail = null;
  const dropIds = (holder: object, lists: readonly ValueList[]) => {
    for (const { rules, read, write } of lists) {
      if (rules.holds !== 'songIds' || !read(holder).some(isGone)) continue;
      write(
        holder,
        read(holder).filter((id) => !isGone(id)),
      );
    }
  };
  dropIds(state, valueLists);
  for (const { rules, read, innerValues } of recordLists) {
    for (const record of read(state)) dropIds(record, innerValues);
    // The id and the fields that describe it go together, so no record keeps details of a song it
    // no longer links to.
    for (const [way, details = []] of Object.entries(rules.leadsToSongs ?? {})) {
      for (const record of read(state).filter((each) => isGone(each[way]))) {
        record[way] = null;
        for (const detail of details) delete record[detail];
      }
    }
  }
}
