/*
 * Draws the part of the dashboard with the top songs, a record and the hype of the artist.
 * TopTracks reads the shared state on rendering, and open leads from a row or a button to another
 * page. While no song has ever been released, FirstSong adds a card with the next step towards
 * one, which NextStep lays out.
 */
import type { ComponentChildren } from 'preact';
import { untilWeek } from '../../common/distance';
import { formatNumber } from '../../core/format';
import { open } from '../../core/page';
import { canComeOut, isScheduled, wasReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { STUDIO_TIME } from '../../music/studio/session';
import { Cover } from '../../ui/cover';
import { Pill } from '../../ui/pill';
import { ProgressBar } from '../../ui/progress-bar';
import { ProgressRing } from '../../ui/progress-ring';
import { SectionTitle } from '../../ui/section-title';
import { SongRow } from '../../ui/song-row';
import css from './dashboard.module.css';
import { hypeProgress, topTracks } from './figures';

/** The most streamed songs, and the first of them on a record. The ring and the bar show the hype. */
export function TopTracks() {
  const tracks = topTracks(state.songs);
  // Undefined while there are no tracks; the disc then shows a plain label instead of a cover.
  const cover = tracks[0]?.coverArt;
  // The ring and the bar both take this one value, so they can't disagree.
  const hype = hypeProgress(state.buzz);
  // Serves as the visible caption and as the label of the bar. The caption is hidden from screen
  // readers, so they don't read the same word twice.
  const name = inSense('Hype', 'an artist');
  return (
    <>
      <SectionTitle title="Top tracks" />
      <div id="db-top-tracks" class={css.tracks}>
        {tracks.map((song, place) => (
          <SongRow
            key={song.id}
            cover={song.coverArt}
            title={song.title}
            line={`${formatNumber(song.streams)} streams`}
            tag={
              place === 0 && (
                <span class={css.playing} aria-hidden="true">
                  <i />
                  <i />
                  <i />
                </span>
              )
            }
            isMine={place === 0}
            isPlaying={place === 0}
            onClick={() => open('showSongDetails', { id: song.id })}
          />
        ))}
      </div>
      {!state.songs.some(wasReleased) && <FirstSong />}
      <div class={css.record}>
        <div id="buzz-ring-wrapper">
          <ProgressRing size={190} thickness={4} parts={[{ share: hype, colour: 'var(--color-hype)' }]} />
        </div>
        <div class={`vinyl ${css.disc}`} id="db-vinyl">
          {cover ? <Cover src={cover} size={52} round /> : <span class={css.label} />}
        </div>
      </div>
      <p class="label mt-4 mb-2" aria-hidden="true">
        {name}
      </p>
      <ProgressBar id="db-hype-bar" label={name} value={hype} colour="var(--color-hype)" />
    </>
  );
}

/** Stands where the top tracks will be, and leads to what the player needs next: money, a song, its release. */
function FirstSong() {
  // The checks run from the furthest step back to the first, and the earliest match wins. A song
  // with a date comes first because the player only has to wait for it, so its card has no button.
  const planned = state.songs.find(isScheduled);
  if (planned) {
    // Without a stored week the current one stands in, so the distance is still a number.
    const when = untilWeek(planned.scheduledReleaseWeek ?? state.week);
    return <NextStep line={sentence`${<bdi>{planned.title || 'Untitled'}</bdi>} comes out ${when}.`} />;
  }
  // Recorded but without a date: the button opens the song itself, where the other cards lead to a
  // general page.
  const recorded = state.songs.find(canComeOut);
  if (recorded) {
    return (
      <NextStep
        line={sentence`Nobody can hear ${<bdi>{recorded.title || 'Untitled'}</bdi>} until you release it.`}
        icon="arrow-up-from-bracket"
        name="Release it"
        onClick={() => open('showSongDetails', { id: recorded.id })}
      />
    );
  }
  // Cash that exactly equals the price is enough.
  if (state.cash >= STUDIO_TIME) {
    return (
      <NextStep
        line="No released music yet. Create a track to get started."
        icon="microphone"
        name="Record a Song"
        onClick={() => open('openSongCreator', {})}
      />
    );
  }
  // From here on the cash is too low to record. With a job the money comes in by itself, so this
  // card has no button either; without one, the last card leads to the job center.
  if (state.job) {
    return <NextStep line="Your first song will cost $5,000 to record, and your job pays for it." />;
  }
  return (
    <NextStep
      line="Your first song will cost $5,000 to record, and a job pays for it."
      icon="briefcase"
      name="Find a job"
      onClick={() => open('renderJobCenter', { tab: 'avail' })}
    />
  );
}

/**
 * The name decides whether there is a button at all. An icon or onClick passed without a name has
 * no effect.
 */
interface NextStepProps {
  line: ComponentChildren;
  icon?: string;
  name?: string;
  onClick?: () => void;
}

const NextStep = ({ line, icon, name, onClick }: NextStepProps) => (
  <div class="card flex flex-wrap items-center gap-3">
    <p class="min-w-40 flex-1 text-[14px] leading-snug">{line}</p>
    {name && (
      <Pill icon={icon} onClick={onClick}>
        {name}
      </Pill>
    )}
  </div>
);
