/*
 * Holds the cards that frame a Wrap: the opening, the total of plays, the poster of the year and
 * the closing with its buttons. Each takes the saved snapshot and draws it inside a Poster, with
 * fallback words where a name or genre is empty. Only the closing card acts: it leaves the story
 * and may pass the snapshot on to one of the share functions.
 */
import { asNamed } from '../../../i18n/in-language';
import { goBack } from '../../../shell/router/path';
import { useCountUp } from '../../../ui/count-up';
import { WholeWords } from '../../../ui/whole-words';
import { postWrappedToInsta, postWrappedToSocial } from '../share';
import type { WrapSnapshot } from '../wrap';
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

export function Opening({ wrap: { year, artistName } }: CardProps) {
  return (
    <Poster tone="intro" tag="Soundify presents" year={year}>
      <Heading text={'YOUR\nWRAP.'} size={18} />
      <p class={css.year}>
        <Fitted text={shownYear(year)} most={46} />
      </p>
      <p class={common.copy}>
        <bdi>{artistName || 'Your artist'}</bdi>, this is what your music sounds like to the world.
      </p>
      <p class={common.note}>Swipe or tap the edges to explore →</p>
    </Poster>
  );
}

/** All plays, in groups of three digits, one below the other: a billion is a tower. */
export function Plays({ wrap: { year, totalStreams } }: CardProps) {
  // Counts the groups of the final figure, not of the running one, so the tower has its full
  // measure from the start. 1,234,567 makes three floors even while the counter still shows 980.
  const floors = plain(totalStreams).split(',').length;
  const counted = plain(useCountUp({ to: totalStreams, duration: 1_800 })).split(',');
  // The keys count from the bottom up. When the counter grows from 999 to 1,000, the lowest group
  // keeps key 1 and a new floor with key 2 is added above it. Screen readers get the final figure
  // as the label of the image.
  return (
    <Poster tone="coral" tag="Your music, everywhere" year={year}>
      <i class={css.grooves} />
      <Heading text={'TOTAL\nPLAYS.'} size={14} />
      <div role="img" aria-label={plain(totalStreams)} class={css.tower} style={{ '--floors': floors }}>
        {counted.map((group, place) => (
          <span key={counted.length - place} class={css.floor}>
            {group}
            {place < counted.length - 1 && ','}
          </span>
        ))}
      </div>
      <p class={common.copy}>Streams across your released catalog.</p>
      <p class={common.note}>Career total at the end of {shownYear(year)} — not just this year's plays.</p>
    </Poster>
  );
}

/** The poster of the year, as it would hang in the street. */
export function YearPoster({ wrap }: CardProps) {
  const { year, artistName, topSongs, topAlbums, totalStreams, genre, yearTitle } = wrap;
  // Capitals are applied before titleSize measures the name, so the size fits the text that is
  // shown. Only a real artist name goes through asNamed, not the fallback.
  const name = (artistName || 'Your artist').toUpperCase();
  // The mosaic always has four tiles: the best song, the best album, then the second and third
  // songs. A missing work reaches Art as undefined and still keeps its tile.
  return (
    <Poster tone="black" tag="Your wrap poster" year={year}>
      <h1 class={`line-clamp-4 ${css.name}`} style={{ '--size': titleSize(name) }}>
        <WholeWords>{artistName ? asNamed(name) : name}</WholeWords>
      </h1>
      <div class={css.mosaic}>
        {[topSongs[0], topAlbums[0], topSongs[1], topSongs[2]].map((work, place) => (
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

export function Closing({ wrap }: CardProps) {
  const { year, artistName } = wrap;
  // Goes back first, because both share functions open another app. In the other order the step
  // back could hit that app instead of the story. The Instapic function takes no parameter and
  // simply ignores the snapshot.
  const leaveAnd = (share: (wrap: WrapSnapshot) => void) => () => {
    goBack();
    share(wrap);
  };
  return (
    <Poster tone="intro" tag="That was your story" year={year}>
      <Heading text={'KEEP\nMAKING\nNOISE.'} size={16} />
      <hr class={css.rule} />
      <p class={common.copy}>
        <bdi>{artistName || 'Your artist'}</bdi> · {shownYear(year)} Soundify Wrap
      </p>
      <div class={css.buttons}>
        <button type="button" id="sfy-wrap-share" onClick={leaveAnd(postWrappedToSocial)}>
          Share to social
        </button>
        <button type="button" id="sfy-wrap-done" onClick={goBack}>
          Done
        </button>
        <button type="button" class={css.quietButton} onClick={leaveAnd(postWrappedToInsta)}>
          Add to your Instapic story
        </button>
      </div>
    </Poster>
  );
}
