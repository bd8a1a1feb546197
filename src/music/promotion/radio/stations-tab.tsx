/*
 * Draws the radio screen's list of stations, with a decorative frequency dial above it and, when
 * there is one, the song playing now. That song comes from the shared tunedIn store, so redrawing
 * the tab doesn't draw a new one. What is on air and what could be pitched is worked out again
 * from the career at each render. The "View" button leaves by switchRadioTab, which changes the
 * same store.
 */
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { RADIO_STATIONS } from '../../../data/radio-stations';
import { Cover } from '../../../ui/cover';
import { Below, Growing } from '../../../ui/growing';
import { Pill } from '../../../ui/pill';
import { SectionTitle } from '../../../ui/section-title';
import { useLive } from '../../../ui/use-live';
import { MOST_ON_AIR, songsOnAir } from './on-air';
import css from './radio.module.css';
import { isOpenToPlayer, StationCard } from './station-card';
import { type PlayedSong, switchRadioTab, tunedIn } from './tuned-in';

export function StationsTab() {
  const { playing } = useLive(tunedIn);
  const onAir = songsOnAir().length;
  // A song is free when it is out and has no rotation yet. One free song is enough for the cards
  // to take pitches, as long as fewer than MOST_ON_AIR songs are on air.
  const hasFreeSong = state.songs.some((song) => isReleased(song) && !song.radioRotation);
  // Closed stations are small.
  const onePhone = RADIO_STATIONS.filter(isOpenToPlayer).length > 1 ? 2 : 3;
  // The hint to release a song needs both conditions: with a song on air, the green box above
  // takes its place.
  return (
    <>
      <Scanner />
      {playing && <NowPlaying song={playing} />}
      {onAir > 0 && (
        <div class="mt-3 flex items-center gap-3 rounded-tile border border-up/35 bg-up/10 p-3">
          <span class={css.live} />
          <p class="min-w-0 flex-1">
            <b class="block">
              {onAir} {onAir === 1 ? 'Song' : 'Songs'} On Air
            </b>
            <span class="small">Tap "On Air" tab to manage</span>
          </p>
          <Pill onClick={() => switchRadioTab('airplay')}>View</Pill>
        </div>
      )}
      {!hasFreeSong && onAir === 0 && (
        <p class="small mt-4 text-center">Release a song to pitch it to stations.</p>
      )}
      <SectionTitle title="Stations & Directors" />
      <ul class="grid grid-cols-1 gap-3">
        <Growing onePhone={onePhone}>
          {RADIO_STATIONS.map((station) => (
            <li key={station.id}>
              <StationCard station={station} takesPitches={hasFreeSong && onAir < MOST_ON_AIR} />
            </li>
          ))}
        </Growing>
      </ul>
    </>
  );
}

/** The frequencies on the dial in MHz: the lowest one and the range. */
const DIAL = { from: 87, width: 22 };
const MARKS = [88, 91, 96, 100, 102, 105, 107];
/**
 * Turns a frequency into a distance from the left edge: 98 MHz gives (98 - 87) / 22 = 50%. Values
 * below 87 or above 109 would land outside the dial.
 */
const onDial = (mhz: number) => ({ left: `${((mhz - DIAL.from) / DIAL.width) * 100}%` });

const Scanner = () => (
  <section class={css.scanner} aria-label="Frequency Scanner">
    <p class="flex items-center justify-between">
      <span class="label">Frequency Scanner</span>
      <span class="label flex items-center gap-1.5 text-up">
        <span class={css.live} />
        Live
      </span>
    </p>
    <div class={`sign ${css.dial}`} aria-hidden="true">
      {MARKS.map((mark) => (
        <span key={mark} class={css.mark} style={onDial(mark)}>
          {mark}
        </span>
      ))}
      {RADIO_STATIONS.map(({ id, freq, accent }) => (
        <i key={id} class={css.station} style={{ ...onDial(Number(freq)), background: accent }} />
      ))}
      <span class={css.sweep} />
    </div>
  </section>
);

/**
 * Multiplying by 37 and keeping the remainder of 100 scatters the delays, so neighbouring bars
 * don't move as a wave. Bars 0 to 3 wait about 0, 0.53, 1.06 and 0.16 seconds. It is computed
 * once, so a redraw keeps the rhythm.
 */
const BARS = Array.from({ length: 16 }, (_, bar) => ({ animationDelay: `${((bar * 37) % 100) / 70}s` }));

const NowPlaying = ({ song: { title, artist, cover } }: { song: PlayedSong }) => (
  <section class="card mt-3 flex items-center gap-3 p-3" aria-label="Now Playing">
    <Cover src={cover} size={56} />
    <div class="min-w-0 flex-1">
      <p class="label">Now Playing</p>
      <b dir="auto" class="mt-0.5 block truncate font-[680]">
        {title}
      </b>
      <span dir="auto" class="small block truncate">
        {artist}
      </span>
    </div>
    <span class={css.equaliser} aria-hidden="true">
      <Below>
        {BARS.map((beat, bar) => (
          <i key={bar} style={beat} />
        ))}
      </Below>
    </span>
  </section>
);
