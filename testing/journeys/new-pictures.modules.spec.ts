/*
 * Gives a stored album a new cover, leaves half a second later and measures the pictures once the
 * career is open again. The setup runs inside the page on the game's own modules, so `state` there
 * is the live career. `returnTo` then opens the career afresh, and the covers read after it must
 * have been stored in time.
 */
import { expect, test } from './journey';
import { openCareer, returnTo } from './player';

const MODULES = {
  state: '/src/core/state.ts',
  project: '/src/core/record/project.ts',
  song: '/src/core/record/song.ts',
  edit: '/src/music/album-page/edit-album.ts',
};

test.use({ haste: 1 });

test('the covers of an album are there again if the page ends half a second after they were saved', async ({
  page,
}) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(async (modules) => {
    const [{ state }, { makeProject }, { makeSong }, { editAlbum }] = await Promise.all(
      [modules.state, modules.project, modules.song, modules.edit].map((path) => import(path)),
    );
    const photo = (of: number) => `data:image/jpeg;base64,${String(of).repeat(200_000)}`;
    const tracks = [1, 2, 3, 4, 5, 6].map((id) =>
      makeSong({
        id,
        title: `${id}`,
        quality: 70,
        genre: 'Pop',
        artist: state.name,
        coverArt: null,
        project: 7,
      }),
    );
    state.songs.unshift(...tracks);
    state.projects.unshift(
      makeProject({
        id: 7,
        title: 'Undertow',
        type: 'EP',
        genre: 'Pop',
        coverArt: null,
        songs: [1, 2, 3, 4, 5, 6],
      }),
    );
    // Time for the album, so that only the covers are new.
    await new Promise((saved) => setTimeout(saved, 4_000));
    // The album and its six songs start with `coverArt: null`, so this one edit has to reach seven
    // records.
    editAlbum(7, { title: 'Undertow', cover: photo(9) });
    await new Promise((ended) => setTimeout(ended, 500));
  }, MODULES);
  await returnTo(page, 'Ida Marlow');
  const covers = await page.evaluate(async (path) => {
    const { state } = await import(path);
    return [state.projects[0], ...state.songs.slice(0, 6)].map(({ coverArt }) => coverArt?.length);
  }, MODULES.state);
  // One album and six songs make seven covers. Each has the 23 characters of
  // `data:image/jpeg;base64,` plus 200,000 nines; a lost cover would give undefined.
  expect(covers).toEqual(Array(7).fill(200_023));
});
