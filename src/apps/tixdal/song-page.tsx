/*
 * Draws the page of one of the player's songs, with controls, credits and suggestions. `songWith`
 * finds the song for the `id`, and the player's name from `state` stands as the artist throughout,
 * also for the suggested songs. `isPlaying` is shared between the cover's look and
 * `PlayerControls`, which changes it through `setPlaying`. Skipping hands the new id to
 * `way.turnTo`, and a suggestion opens through `visit`. The bars keep random heights of their own
 * until the id changes.
 */
import { useState } from 'preact/hooks';
import { creditName } from '../../common/credits';
import { uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { textOrName } from '../../i18n/in-language';
import { songWith } from '../../music/catalog/find';
import { playedAround } from '../../music/catalog/played-around';
import { releaseLabelOf } from '../../music/catalog/release-label';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { PlayerControls } from '../../shell/phone/player-controls';
import { FALLBACK_COVER } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { SignButton } from '../../ui/sign-button';
import { textSize } from '../../ui/text-size';
import css from './listening.module.css';
import { Facts, Row, Section, TopBar } from './pieces';
import { suggestedAfter } from './plays';
import look from './tixdal.module.css';
import { type Pages, visit, way } from './way';

/**
 * The delays grow by 0.1 seconds from bar to bar, from 0 for the first to 1.9 for the last.
 */
const BARS = 20;

/**
 * Takes the `id` and not the song itself, so each drawing looks the song up again and shows its
 * present title, cover and streams.
 */
export function SongPage({ id }: Pages['song']) {
  const song = songWith(id);
  // Starts paused. The state belongs to this page, not to the song, and nothing here resets it
  // when the `id` changes.
  const [isPlaying, setPlaying] = useState(false);
  // Gets the song even when it is missing, since that is the case it waits for. It has to stay
  // above the return below: hooks must run in the same order at each drawing.
  useLeaveIfGone(song);
  // From here on the song is known to exist, which the reading of its fields relies on.
  if (!song) return null;
  const { title, coverArt, streams } = song;
  // With `||` an empty string falls back too, where `??` would leave the image without a source.
  const cover = coverArt || FALLBACK_COVER;
  // The first three songs of the career other than this one: of A, B, C, D and E, the page of C
  // suggests A, B and D. With a single song the list is empty, and the whole section is left out.
  const others = suggestedAfter(song);
  // Read while drawing, so a changed name shows at the next one.
  const { name } = state;
  return (
    <>
      <TopBar icon="chevron-down" end={['More', 'ellipsis']}>
        Playing from Artist
      </TopBar>
      <div class={`${css.art} ${isPlaying ? css.playing : ''}`}>
        <img src={cover} alt="" draggable={false} />
      </div>
      <div class={css.mirror} aria-hidden="true">
        <img src={cover} alt="" draggable={false} />
      </div>
      <div class="px-edge">
        <p class="flex gap-2">
          <span class={look.tag}>MASTER</span>
          <span class={look.tag}>9216 kbps</span>
        </p>
        <div class="mt-3 flex items-start gap-2">
          <h1
            dir="auto"
            class={`min-w-0 flex-1 ${look.thin}`}
            style={{ fontSize: textSize(title.length > 28 ? 28 : 38) }}
          >
            {title}
          </h1>
          <SignButton icon={<Icon name="far fa-heart" class="text-[20px]" />} label="Like" />
        </div>
        <p dir="auto" class="mt-2 text-[17px]">
          {name}
        </p>
        <p dir="auto" class="mt-0.5 text-[13px] text-ink-2">
          {textOrName(releaseLabelOf(song))}
        </p>
        <Bars key={id} />
        <div class={css.progress}>
          <span />
        </div>
        <p class="mt-2 flex justify-between text-[12px] text-ink-2">
          <span>1:12</span>
          <span>3:45</span>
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
            ['Performed by', name],
            ['Written by', name],
            ['Produced by', creditName(song.producer) || 'Unknown'],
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
              line={name}
              cover={other.coverArt}
              onClick={() => visit('song', { id: other.id })}
            />
          ))}
        </Section>
      )}
    </>
  );
}

/** A picture of the sound, another one each time. */
function Bars() {
  // The function given to `useState` runs only when the component is mounted, so pausing or
  // playing doesn't throw the heights again. That is why the page sets `key={id}`: another id
  // mounts new bars, while without the key a skip would keep those of the song before. The numbers
  // run from 0 to 100 and serve as percentages as they are.
  const [heights] = useState(() => Array.from({ length: BARS }, () => uniform(0, 100)));
  return (
    <div class={css.bars} aria-hidden="true">
      {heights.map((height, place) => (
        <i key={place} style={{ height: `${height}%`, animationDelay: `${place / 10}s` }} />
      ))}
    </div>
  );
}
