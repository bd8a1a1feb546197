/*
 * Draws the section about the artist and lets other parts of the page scroll to it. Both halves
 * share the id in `ABOUT`, so the section must be on the page before `scrollToAbout` can find it.
 */
import { counted } from '../../../common/counted';
import { typedOr } from '../../../core/blank';
import { formatCompact } from '../../../core/format';
import { sumOf } from '../../../core/numbers';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { textOrName } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { leadTo } from '../../../ui/focus';
import { own } from '../catalogue';
import css from './profile.module.css';

const ABOUT = 'about-the-artist';

/**
 * Does nothing while the section isn't drawn.
 */
export function scrollToAbout(): void {
  const about = document.getElementById(ABOUT);
  if (about) leadTo(about);
}

/** Who the artist is, in their own words. */
export function About() {
  const songs = own();
  // The total covers the same songs as the count beside it, so both lines of figures agree.
  // Without songs both are based on an empty list.
  const streams = sumOf(songs, (song) => song.streams);
  return (
    <section id={ABOUT} class={css.about}>
      <h2>{sentence`About ${<bdi>{getPlayerPlatformName()}</bdi>}`}</h2>
      <p dir="auto" class={css.bio}>
        {typedOr(state.bio ?? '') || textOrName('Your music. Your story. Your catalogue.')}
      </p>
      <p class="small">{[state.genre, state.country].filter(Boolean).join(' · ')}</p>
      <p class="small">
        {sentence`${counted(songs.length, 'released song')} · ${formatCompact(streams)} Tunix streams`}
      </p>
    </section>
  );
}
