/*
 * Lists the songs on offer for the album's format, with a search and separate groups for released
 * and unreleased songs. The search text is local, but the picks live in the draft: a tap changes
 * the draft, and the track numbers and the star are worked out from the `album` passed in.
 */
import { useMemo, useState } from 'preact/hooks';
import { qualityText } from '../../common/quality-text';
import { searchedBy } from '../../common/search';
import { sameId } from '../../core/ids';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { EmptyState } from '../../ui/empty-state';
import { LongList } from '../../ui/long-list';
import { SectionTitle } from '../../ui/section-title';
import { SONG_ROWS } from '../../ui/song-row';
import { ChosenPlace } from '../../ui/tick';
import { ListSearch } from '../catalog/list-search';
import { OwnSong } from '../catalog/own-song';
import type { ProjectDraft } from './draft';
import { LeadStar } from './lead-star';
import { songsOnOffer, toggleAlbumCreatorSong } from './picks';

/** All songs that the format allows. A tap adds a song at the end of the album, or removes it. */
export function SongChoice({ album }: { album: ProjectDraft }) {
  const { albumType, songs, leadSingleId } = album;
  const [search, setSearch] = useState('');
  // Goes through the whole catalogue again only if the format or the number of songs changes, not
  // at each letter typed in the search. Both hooks must stay above the early return below, because
  // hooks have to run in the same order at each render.
  const offered = useMemo(() => songsOnOffer(albumType), [albumType, state.songs.length]);
  if (offered.length === 0) {
    return <EmptyState icon="music" title="No songs yet. Create tracks in the Studio first." />;
  }

  // A Map doesn't match 7 with "7", so ids are made strings both here and at the lookup. Picks of
  // [12, 5] give "12" → 1 and "5" → 2. Counting from 1 leaves 0 free for songs that aren't chosen.
  const places = new Map(songs.map((id, place) => [String(id), place + 1]));
  const albums = new Map(state.projects.map(({ id, title }) => [String(id), title]));
  // A song whose album isn't found has no title here, and `filter` drops the gap, so no stray dot
  // is left at the end.
  const lineOf = ({ quality, genre, project }: Song) =>
    [qualityText(quality), genre, albums.get(String(project))].filter(Boolean).join(' · ');
  const finds = searchedBy(search);
  const found = offered.filter(({ title }) => finds(title));
  // Empty groups are removed. As `offered` has songs at this point, having no groups means that
  // the search found nothing.
  const groups = [
    { name: inSense('Released', 'several'), songs: found.filter(isReleased) },
    { name: 'Unreleased', songs: found.filter((song) => !isReleased(song)) },
  ].filter((group) => group.songs.length > 0);

  return (
    <div id="project-song-grid">
      <ListSearch label="Search your songs" among={offered.length} query={search} onSearch={setSearch} />
      {groups.length === 0 && <EmptyState icon="magnifying-glass" title="No songs found" />}
      {groups.map((group) => (
        <section key={group.name}>
          <SectionTitle title={group.name} aside={group.songs.length} />
          <LongList
            items={group.songs}
            {...SONG_ROWS}
            keyOf={({ id }) => id}
            label={group.name}
            row={(song) => {
              // The one value behind the row's look: above 0 it gives the violet background, the
              // pressed state and the star.
              const place = places.get(String(song.id)) ?? 0;
              return (
                <div class={`-mx-2 rounded-tile px-2 ${place > 0 ? 'bg-violet-soft' : ''}`}>
                  <OwnSong
                    song={song}
                    line={lineOf(song)}
                    isDim={place === 0}
                    isPressed={place > 0}
                    trailing={
                      <span class="flex items-center gap-3">
                        {place > 0 && <LeadStar song={song} isLead={sameId(song.id, leadSingleId)} />}
                        <ChosenPlace place={place} />
                      </span>
                    }
                    onClick={() => toggleAlbumCreatorSong(song.id)}
                  />
                </div>
              );
            }}
          />
        </section>
      ))}
    </div>
  );
}
