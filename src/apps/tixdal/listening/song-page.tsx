/*
 * Draws the page of one song, from its cover and controls down to credits and suggestions. The
 * `id` leads to the song through `songWith`, and what is shown of the song is worked out again at
 * each drawing, so the only state kept here is whether it plays. `PlayerControls` reports back
 * through `setPlaying` and `onSkip`; a skip goes through `way.turnTo`, a tap on a suggestion
 * through `visit`. The bars are seeded with the same `id`, which keeps them steady between
 * drawings.
 */
import { useState } from 'preact/hooks';
import { songArtists } from '../../../common/credits';
import { seeded } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { formatVideoDuration } from '../../../data/video-formats';
import { textOrName } from '../../../i18n/in-language';
import { songWith } from '../../../music/catalog/find';
import { playedAround } from '../../../music/catalog/played-around';
import { releaseLabelOf } from '../../../music/catalog/release-label';
import { producersOf, writersOf } from '../../../music/catalog/song-facts';
import { songLength, songSeconds } from '../../../music/catalog/song-length';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { PlayerControls } from '../../../shell/phone/player-controls';
import { FALLBACK_COVER } from '../../../ui/cover';
import { textSize } from '../../../ui/text-size';
import { Facts, Row, Section, TopBar } from '../pieces/pieces';
import { suggestedAfter } from '../plays';
import look from '../tixdal.module.css';
import { type Pages, visit, way } from '../way';
import css from './listening.module.css';

/**
 * Each bar starts its animation a tenth of a second after the one before, so with 20 bars the last
 * starts after 1.9 seconds.
 */
const BARS = 20;
/** As the line shows it. */
const PLAYED = 0.35;

/**
 * Both hooks run before the early return, because hooks must be called in the same order at each
 * drawing, also when the song is gone. An empty `coverArt` gets the fallback just as null does.
 * Titles of up to 28 characters are set at 38, longer ones at 28. The time on the left is `PLAYED`
 * times the length: 70 seconds for a song of 200. It doesn't move with `isPlaying`, which only
 * changes the look of the cover and the controls.
 */
export function SongPage({ id }: Pages['song']) {
  const song = songWith(id);
  const [isPlaying, setPlaying] = useState(true);
  useLeaveIfGone(song);
  if (!song) return null;
  const { title, coverArt, streams } = song;
  const cover = coverArt || FALLBACK_COVER;
  const others = suggestedAfter(song);
  const artist = songArtists(song);
  return (
    <>
      <TopBar icon="chevron-down">Playing from Artist</TopBar>
      <div class={`${css.art} ${isPlaying ? css.playing : ''}`}>
        <img src={cover} alt="" draggable={false} />
      </div>
      <div class={css.mirror} aria-hidden="true">
        <img src={cover} alt="" draggable={false} />
      </div>
      <div class={`px-edge ${css.words}`}>
        <p class="flex gap-2">
          <span class={look.tag}>MASTER</span>
          <span class={look.tag}>9216 kbps</span>
        </p>
        <h1
          dir="auto"
          class={`mt-3 ${look.thin}`}
          style={{ fontSize: textSize(title.length > 28 ? 28 : 38) }}
        >
          {title}
        </h1>
        <p dir="auto" class="mt-2 text-[17px]">
          {artist}
        </p>
        <p dir="auto" class="mt-0.5 text-[13px] text-ink-2">
          {textOrName(releaseLabelOf(song))}
        </p>
        <Bars of={id} />
        <div class={css.progress}>
          <span />
        </div>
        <p class="mt-2 flex justify-between text-[12px] text-ink-2">
          <span>{formatVideoDuration(PLAYED * songSeconds(song))}</span>
          <span>{songLength(song)}</span>
        </p>
        <PlayerControls
          isPlaying={isPlaying}
          onPlay={setPlaying}
          song={id}
          songs={playedAround(song).map((each) => each.id)}
          onSkip={(to) => way.turnTo('song', { id: Number(to) })}
          look={css.playRing}
          class={css.controls}
        />
      </div>
      <Section title="Credits">
        <Facts
          facts={[
            ['Performed by', artist],
            ['Written by', writersOf(song)],
            ['Produced by', producersOf(song) || 'Unknown'],
            ['Total Streams', formatCompact(streams)],
            ['Source', 'Studio Master (Full Grain)'],
          ]}
        />
      </Section>
      {others.length > 0 && (
        <Section title="Suggested Tracks">
          {others.map((other) => (
            <Row
              key={other.id}
              title={other.title}
              line={songArtists(other)}
              cover={other.coverArt}
              onClick={() => visit('song', { id: other.id })}
            />
          ))}
        </Section>
      )}
    </>
  );
}

/** A picture of the sound, always the same for the same song. */
function Bars({ of }: { of: number }) {
  // `seeded` returns a function that gives the next number at each call. It is made anew at each
  // drawing, so the row starts over and pausing the song doesn't change the heights. Kept outside
  // the component, it would run on and give other bars each time. A number of 0.374 becomes a
  // height of 37%.
  const height = seeded(`Tixdal ${of}`);
  return (
    <div class={css.bars} aria-hidden="true">
      {Array.from({ length: BARS }, (_, place) => (
        <i
          key={place}
          style={{ height: `${Math.round(100 * height())}%`, animationDelay: `${place / 10}s` }}
        />
      ))}
    </div>
  );
}
