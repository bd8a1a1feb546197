/*
 * Draws the page of songs made with others: two totals on top, then one row for each song, or an
 * invitation to record if there are none. The songs come from collaborations(), and each row asks
 * isGuestVerse which side the player is on and partnersOf whom to name. Nothing is stored here;
 * each drawing reads the career anew.
 */
import { isGuestVerse } from '../../../common/credits';
import { formatCompact } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import { asNamed } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { Figure } from '../../../ui/figure';
import { LongList } from '../../../ui/long-list';
import { Page } from '../../../ui/page';
import { SectionTitle } from '../../../ui/section-title';
import { RowFigure, SONG_ROWS } from '../../../ui/song-row';
import { OwnSong } from '../own-song';
import { streamsOf } from '../song-totals';
import { RecordSong } from '../way-on';
import { collaborations, partnersOf } from './discography';
import { Tag } from './shown';

/** Everybody with whom the player has made music. */
export function FeatureHistory() {
  // Both totals and the list use this one array, so they agree. It includes songs that are not
  // out, and the first total counts songs, not people: three songs with the same partner make 3.
  const songs = collaborations();
  return (
    <Page title="Collaborations" id="feature-history-content">
      <div class="card grid grid-cols-2 gap-4">
        <p>
          <Figure size={34}>{songs.length}</Figure>
          <span class="small mt-1.5 block">Total Features</span>
        </p>
        <p>
          <Figure size={34}>{formatCompact(streamsOf(songs))}</Figure>
          <span class="small mt-1.5 block">Collab Streams</span>
        </p>
      </div>
      <SectionTitle title="Track Record" />
      {songs.length === 0 ? (
        <EmptyState isFramed icon="user-group" title="You haven't collaborated yet.">
          Hire features in the studio or accept requests!
          <RecordSong />
        </EmptyState>
      ) : (
        <LongList
          items={songs}
          {...SONG_ROWS}
          keyOf={({ id }) => id}
          label="Track Record"
          above={70}
          row={(song) => <Together song={song} />}
        />
      )}
    </Page>
  );
}

/**
 * Guest and host rows share this mark; the tag and the line of text tell them apart.
 */
const MICROPHONE = { sign: 'microphone', ground: 'bg-violet-light' };

function Together({ song }: { song: Song }) {
  // Decides the tag, its colour and the wording together. As a guest the player is on somebody
  // else's song, so the partner is shown as the main artist; as host, the partners follow "ft.".
  const isGuest = isGuestVerse(song);
  return (
    <OwnSong
      song={song}
      isDim={false}
      mark={MICROPHONE}
      tag={<Tag class={isGuest ? 'text-[#60a5fa]' : 'text-violet-light'}>{isGuest ? 'Guest' : 'Host'}</Tag>}
      line={
        isGuest
          ? sentence`Main Artist: ${asNamed(partnersOf(song))}`
          : sentence`ft. ${asNamed(partnersOf(song))}`
      }
      trailing={<RowFigure figure={song.streams} unit="Plays" />}
    />
  );
}
