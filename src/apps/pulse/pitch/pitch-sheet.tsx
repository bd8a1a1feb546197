import { useState } from 'preact/hooks';
import { chanceText, roughly } from '../../../common/likely';
import { effort, inOneLine } from '../../../common/price';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { whyNot } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { bestOf, SongToPick } from '../../../music/catalog/pick-song';
import { closeModal } from '../../../shell/overlays/modal';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Fold } from '../../../ui/fold';
import { LongList } from '../../../ui/long-list';
import { PlainButton } from '../../../ui/plain-button';
import { RowText } from '../../../ui/row-text';
import { SONG_ROWS } from '../../../ui/song-row';
import { WideButton } from '../../../ui/wide-button';
import { PULSE_PLAYLISTS, type PulsePlaylist, pulsePlaylistWith } from '../playlists.data';
import look from '../pulse.module.css';
import { bestPlaylistFor, chanceOn, isOnList, objectionsTo } from './odds';
import { checkPitch, GAIN, PITCH, pitchableSongs, submitPulsePitch } from './pitch';
import css from './pitch.module.css';

export interface PitchWish {
  /** What is selected at first. By default, the newest song and the playlist that would most probably take it. */
  songId?: Song['id'];
  playlistId?: string;
}

/**
 * Offers the song to the playlist with the best chance, and says what a place there brings. Every playlist brings the
 * same, so the others are folded away.
 */
export function PitchSheet({ songId, playlistId }: PitchWish) {
  const songs = pitchableSongs();
  const wanted = playlistId === undefined ? undefined : pulsePlaylistWith(playlistId);
  const [chosen, choose] = useState({ songId, playlist: wanted });
  const [isChoosing, setChoosing] = useState(false);
  const open = wanted ? songs.filter((song) => !isOnList(wanted, song)) : songs;
  const song = songs.find(({ id }) => id === chosen.songId) ?? firstToPitch(open.length > 0 ? open : songs);
  if (!song) return <NothingToPitch />;

  if (isChoosing) {
    const pick = (id: Song['id']) => {
      choose({ ...chosen, songId: id });
      setChoosing(false);
    };
    return (
      <div class={`text-ink ${look.look}`}>
        <LongList
          items={songs}
          {...SONG_ROWS}
          keyOf={({ id }) => id}
          label="Songs to pitch"
          row={(each) => (
            <SongToPick
              song={each}
              line={factsOf(each)}
              chosen={each === song}
              onClick={() => pick(each.id)}
            />
          )}
        />
      </div>
    );
  }

  const playlist =
    chosen.playlist && !isOnList(chosen.playlist, song) ? chosen.playlist : bestPlaylistFor(song);
  const pitch = () => {
    submitPulsePitch(playlist!, song.id);
    closeModal();
  };
  return (
    <div class={`text-ink ${look.look}`}>
      <div class={css.song}>
        <Cover src={song.coverArt} size={56} radius={0} />
        <RowText onClick={songs.length > 1 ? () => setChoosing(true) : undefined}>
          <b dir="auto" class="block truncate font-[700] text-[17px]">
            {song.title}
          </b>
          <span class="block text-ink-2 text-small">{factsOf(song)}</span>
        </RowText>
        {songs.length > 1 && <span class={css.change}>Change</span>}
      </div>
      {playlist && (
        <>
          <div class={`mt-2 ${css.list} ${css.chosen}`}>
            <About playlist={playlist} song={song} />
          </div>
          <Fold title="Other playlists">
            {() => (
              <ul aria-label="Playlists">
                {PULSE_PLAYLISTS.filter((each) => each !== playlist).map((each) => (
                  <li key={each.id} class={css.list}>
                    <About
                      playlist={each}
                      song={song}
                      onClick={() => choose({ songId: song.id, playlist: each })}
                    />
                  </li>
                ))}
              </ul>
            )}
          </Fold>
        </>
      )}
      <div class="sheet-dock">
        {playlist ? (
          <WideButton
            // A sure no isn't what a bright button should lead to.
            look={chanceOn(playlist, song) > 0 ? look.button! : look.plain!}
            obstacle={whyNot(checkPitch)}
            onClick={pitch}
          >
            {inOneLine(...promise(playlist, song), effort(PITCH.energy))}
          </WideButton>
        ) : (
          <p class="py-3 text-center">It's already on all six playlists.</p>
        )}
      </div>
    </div>
  );
}

/** "Pulse Hits · +58K streams". Nothing is promised where the answer will be no. */
function promise(playlist: PulsePlaylist, song: Song): [name: string, brings: string] {
  const { name } = playlist;
  if (chanceOn(playlist, song) === 0) return [sentence`Pitch to ${name}`, chanceText(0)];
  const listeners = roughly(GAIN.listeners);
  return [name, isReleased(song) ? sentence`+${listeners} streams` : sentence`+${listeners} waiting for it`];
}

/** A song that people can hear profits at once, so it comes before those in the vault. */
function firstToPitch(songs: readonly Song[]): Song | undefined {
  return songs.find(isReleased) ?? bestOf(songs);
}

const factsOf = (song: Song): string =>
  inOneLine(`Quality ${song.quality}`, song.genre, isReleased(song) ? '' : 'Not out yet');

interface AboutProps {
  playlist: PulsePlaylist;
  song: Song;
  onClick?: () => void;
}

/** A playlist with the chance that it takes the song, and what speaks against it. */
function About({ playlist, song, onClick }: AboutProps) {
  const isOn = isOnList(playlist, song);
  const chance = chanceOn(playlist, song);
  const [objection] = chance < 1 ? objectionsTo(playlist, song) : [];
  return (
    <>
      <img src={playlist.img} alt="" class={css.art} />
      <RowText disabled={isOn} onClick={onClick}>
        <b class="block font-[700]">{playlist.name}</b>
        <span class="block text-ink-2 text-small leading-snug">
          {isOn ? 'Your song is on it' : (objection?.fact ?? playlist.desc)}
        </span>
      </RowText>
      <span class={`${css.chance} ${chance > 0 ? '' : 'text-ink-3'}`}>{isOn ? '✓' : chanceText(chance)}</span>
    </>
  );
}

const NothingToPitch = () => (
  <EmptyState icon="music" title="Nothing to pitch">
    <p>Songs can be pitched until four weeks after their release.</p>
    <PlainButton
      onClick={() => {
        closeModal();
        open('showUnreleasedScreen');
      }}
    >
      Open the vault
    </PlainButton>
  </EmptyState>
);
