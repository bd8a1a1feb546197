/*
 * Lists the songs now on the radio, one card each, or a hint to pitch when there are none.
 * `songsOnAir` picks the songs, and each card reads the level, the station and the weeks left from
 * the song's rotation. The cards change nothing themselves: their button opens the request screen
 * by name, with the ids of the song and the station.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { ROTATIONS, stationWith, weeklyPlays } from '../../../data/radio-stations';
import { asNamed, inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Pill } from '../../../ui/pill';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { requestPrice } from './listener-request';
import { MOST_ON_AIR, songsOnAir } from './on-air';
import { Figures, LEVEL_COLOURS } from './pieces';
import css from './radio.module.css';
import { switchRadioTab } from './tuned-in';

export function OnAirTab() {
  const songs = songsOnAir();
  if (songs.length === 0) {
    return (
      <EmptyState icon="tower-broadcast" title="Nothing On Air">
        Pitch a track to a station to start generating radio streams every week.
        <Pill onClick={() => switchRadioTab('stations')}>Go to Stations</Pill>
      </EmptyState>
    );
  }
  // The list isn't cut to `MOST_ON_AIR`, so with three songs in rotation the title reads 3/2.
  return (
    <>
      <SectionTitle title={sentence`Active Rotations (${songs.length}/${MOST_ON_AIR})`} />
      <ul class="grid grid-cols-1 gap-3">
        {songs.map((song) => (
          <li key={song.id}>
            <RotationCard song={song} />
          </li>
        ))}
      </ul>
    </>
  );
}

function RotationCard({ song }: { song: Song }) {
  const { id, title, coverArt, quality, radioRotation } = song;
  // The `!` relies on `songsOnAir`, which only returns songs with a rotation. A song from
  // elsewhere could crash here.
  const { level, weeksLeft, id: stationId } = radioRotation!;
  const station = stationWith(stationId);
  // If the id matches no station, the list item stays empty, though the title still counts the
  // song.
  if (!station) return null;
  // The full length of a rotation at this level. The bar shows the part already used: with 6 of 8
  // weeks left it stands at 2 / 8, or 0.25.
  const { weeks } = ROTATIONS[level];
  // Elements inside the card inherit `--tint`, which is how the progress bar gets the colour of
  // the level.
  return (
    <article class="card" style={{ '--tint': LEVEL_COLOURS[level] }} aria-label={asNamed(title)}>
      <header class="flex items-center gap-3">
        <span class="relative shrink-0">
          <Cover src={coverArt} size={60} />
          <span class={`${css.live} absolute -top-1 -right-1`} />
        </span>
        <div class="min-w-0 flex-1">
          <h3 dir="auto" class="title line-clamp-2 break-words text-[17px]">
            {title}
          </h3>
          <p class="small mt-0.5" style={{ color: station.accent }}>
            {station.name} — {station.freq} FM
          </p>
        </div>
        <p class={css.rotation}>
          <b>{inSense(level, 'rotation')}</b>
          Rotation
        </p>
      </header>
      <Figures
        of={[
          ['Est. Streams/Wk', formatCompact(Math.floor(weeklyPlays(station, level)))],
          ['Weeks Left', weeksLeft],
          ['Quality', `${quality}%`],
        ]}
      />
      <p class="mt-3.5 mb-2 flex items-baseline justify-between gap-3">
        <span class="label">Rotation Timeline</span>
        <span class="small text-right">
          {weeksLeft} / {weeks} weeks remaining
        </span>
      </p>
      <ProgressBar value={(weeks - weeksLeft) / weeks} colour="var(--tint)" label="Rotation Timeline" />
      <button
        type="button"
        class={`${css.action} mt-3.5 w-full`}
        onClick={() => open('boostListenerRequests', { songId: id, stationId: station.id })}
      >
        {sentence`Listener Request Campaign — ${formatMoney(requestPrice(station).cash)}`}
      </button>
    </article>
  );
}
