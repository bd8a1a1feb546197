/*
 * Lets the player choose a song to offer to one playlist. The songs are gathered before the modal
 * opens, so the card can count on having at least one. A tap on a row closes the card and hands
 * the playlist and the song's id to the pitch module, which takes the energy and arranges the
 * answer.
 */
import { showToast } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import type { SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { sentence } from '../../../i18n/sentence';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { editorialCover, soundifyDesignedArt } from '../pieces/designed-art';
import { DesignedCover } from '../pieces/designed-cover';
import { TRACK_HEIGHT, TrackRow } from '../pieces/track-row';
import look from '../soundify.module.css';
import { industryTracks, myTracks } from '../tracks';
import css from './editorial.module.css';
import { gradeOf } from './editorial-playlist';
import { PITCH, pitchableSongs, submitPitch } from './pitch';

export function pitchSongModal(playlist: SoundifyPlaylist): void {
  // Holds scheduled songs and those out for less than 4 weeks, or 2 for "friday" and 5 for
  // "radar", without the ones already on this playlist. The selection is made once and passed on
  // to the card.
  const songs = pitchableSongs(playlist);
  if (songs.length > 0) showModal(sentence`Pitch to ${playlist.name}`, PitchCard, { playlist, songs });
  else showToast('Error', 'No new or recent songs to pitch!', 'error');
}

/** What the editors of a playlist expect, and the songs that can be offered to them. A tap on one sends it. */
function PitchCard({ playlist, songs }: { playlist: SoundifyPlaylist; songs: readonly Song[] }) {
  const art = soundifyDesignedArt(playlist, [...myTracks(), ...industryTracks()]);
  // Only the id is passed on, because the answer comes 2 seconds later and the song is looked up
  // again then.
  const pitch = ({ id }: Song) => {
    // Closing comes first, since paying throws when the energy is short, and the card would
    // otherwise stay open.
    closeModal();
    submitPitch(playlist, id);
  };
  return (
    <div class={`text-ink ${look.look}`}>
      <div class="flex items-center gap-3">
        <div class="w-16 shrink-0">
          {art ? (
            <DesignedCover art={art} />
          ) : (
            <Cover src={editorialCover(playlist.id)} size={64} radius={6} />
          )}
        </div>
        <div class="min-w-0">
          <b class="block">{playlist.name}</b>
          <p class="text-[14px] text-ink-2 leading-snug">{playlist.desc}</p>
        </div>
      </div>
      <dl class={css.terms}>
        <div>
          <dt>Standards</dt>
          <dd style={{ color: gradeOf(playlist).colour }}>{playlist.difficulty}/100</dd>
        </div>
        <div>
          <dt>Energy Cost</dt>
          <dd>
            {PITCH.energy} <Icon name="bolt" label="Energy" class="text-[15px] text-gold" />
          </dd>
        </div>
      </dl>
      <p class="mb-1 font-[620] text-small">Pick a track to pitch</p>
      <div class="max-h-[40dvh] overflow-y-auto [--spacing-edge:0px]">
        <LongList
          items={songs}
          rowHeight={TRACK_HEIGHT}
          label="Songs to pitch"
          row={(song) => (
            <TrackRow
              title={song.title}
              line={`${song.quality}% Quality`}
              cover={song.coverArt}
              onClick={() => pitch(song)}
            />
          )}
        />
      </div>
    </div>
  );
}
