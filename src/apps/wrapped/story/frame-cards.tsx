import { refuseUnlessFreeToPost } from '../../../common/chirp-account';
import { whyNot } from '../../../core/refusal';
import { openApp } from '../../../shell/phone/open-app';
import { goBack } from '../../../shell/router/path';
import { useCountUp } from '../../../ui/count-up';
import { WholeWords } from '../../../ui/whole-words';
import { postWrappedToInsta, postWrappedToSocial } from '../share';
import css from './frame-cards.module.css';
import {
  Art,
  type CardProps,
  compact,
  Fitted,
  Heading,
  Metric,
  Poster,
  plain,
  shownYear,
  titleSize,
} from './pieces';
import common from './story.module.css';

const ECHOES = 5;

/** The year is printed again and again, and every line moves on its own. */
export function Opening({ wrap: { year, artistName } }: CardProps) {
  const shown = shownYear(year);
  return (
    <Poster tone="intro" tag="Soundify presents" year={year}>
      <div class={css.echoes}>
        {Array.from({ length: ECHOES }, (_, line) => (
          <p key={line} data-main={line === 2} data-echo={line === 2 ? '' : `${shown} ${shown} ${shown}`}>
            {line === 2 && shown}
          </p>
        ))}
      </div>
      <Heading text={'YOUR\nWRAP.'} size={18} />
      <p class={common.copy}>
        <bdi>{artistName || 'Your artist'}</bdi>, this is what your music sounds like to the world.
      </p>
      <p class={common.note}>Swipe or tap the edges to explore →</p>
    </Poster>
  );
}

/** All plays, in groups of three digits, one below the other: a billion is a tower. */
export function Plays({ wrap: { year, totalStreams } }: CardProps) {
  const floors = plain(totalStreams).split(',').length;
  const counted = plain(useCountUp({ to: totalStreams, duration: 1_800 })).split(',');
  return (
    <Poster tone="coral" tag="Your music, everywhere" year={year}>
      <i class={css.grooves} />
      <Heading text={'TOTAL\nPLAYS.'} size={14} />
      <p class={css.tower} style={{ '--floors': floors }}>
        {counted.map((group, place) => (
          <span key={counted.length - place} class={css.floor}>
            {group}
            {place < counted.length - 1 && ','}
          </span>
        ))}
      </p>
      <p class={common.copy}>Streams across your released catalog.</p>
      <p class={common.note}>Career total at the end of {shownYear(year)} — not just this year's plays.</p>
    </Poster>
  );
}

/** The poster of the year, as it would hang in the street. */
export function YearPoster({ wrap }: CardProps) {
  const { year, artistName, topSongs, topAlbums, topEps, totalStreams, genre, yearTitle } = wrap;
  const name = (artistName || 'Your artist').toUpperCase();
  return (
    <Poster tone="black" tag="Your wrap poster" year={year}>
      <h1 class={css.name} style={{ '--size': titleSize(name, 17) }}>
        <WholeWords>{name}</WholeWords>
      </h1>
      <div class={css.mosaic}>
        {[topSongs[0], topAlbums[0] ?? topEps[0], topSongs[1], topSongs[2]].map((work, place) => (
          <span key={place} class={css.picture} style={{ '--turn': place }}>
            <Art of={work} />
          </span>
        ))}
      </div>
      {yearTitle && (
        <p class={css.yearTitle}>
          <Fitted text={yearTitle} most={9} />
        </p>
      )}
      <dl class={common.metrics}>
        <Metric figure={compact(totalStreams)}>Catalog streams</Metric>
        <Metric figure={genre || 'Music'}>Your sound</Metric>
      </dl>
    </Poster>
  );
}

/** The heights of a sound wave, in percent. It is the line between the heading and the buttons. */
const WAVE = [
  18, 30, 22, 46, 70, 38, 58, 92, 64, 40, 76, 100, 82, 54, 34, 62, 88, 48, 26, 52, 74, 36, 20, 42, 28, 14,
];

export function Closing({ wrap }: CardProps) {
  const { year, artistName, isShared, isInStory } = wrap;
  const obstacle = whyNot(refuseUnlessFreeToPost);
  return (
    <Poster tone="intro" tag="That was your story" year={year}>
      <Heading text={'KEEP\nMAKING\nNOISE.'} size={16} />
      <div aria-hidden="true" class={css.wave}>
        {WAVE.map((height, place) => (
          <i key={place} style={{ height: `${height}%`, '--turn': place }} />
        ))}
      </div>
      <p class={common.copy}>
        <bdi>{artistName || 'Your artist'}</bdi> · {shownYear(year)} Soundify Wrap
      </p>
      <div class={css.buttons}>
        {isShared ? (
          <button type="button" id="sfy-wrap-share" data-done="true" onClick={() => openApp('Chirp')}>
            On Chirp ✓
          </button>
        ) : (
          <button
            type="button"
            id="sfy-wrap-share"
            data-done={obstacle !== null}
            onClick={() => postWrappedToSocial(wrap)}
          >
            {obstacle ?? 'Share on Chirp'}
          </button>
        )}
        <button type="button" id="sfy-wrap-done" onClick={goBack}>
          Done
        </button>
        {!isInStory && (
          <button type="button" class={css.quietButton} onClick={() => postWrappedToInsta(wrap)}>
            Add to your Instapic story
          </button>
        )}
      </div>
    </Poster>
  );
}
