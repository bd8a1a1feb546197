/*
 * Tells a finished life with the same story player and posters as the yearly Wrap. The mourned
 * life is turned into one set of figures, cardsFor picks the cards that have something to show,
 * and Story receives both. Closing early and reaching the end lead to the same summary. Each card
 * gets the years of the life where a Wrap would show a single year.
 */
import type { ComponentType } from 'preact';
import { leaveStory, mourned } from '../../../life/death/death';
import { Avatar } from '../../../ui/avatar';
import { type LifeTold, lifeTold } from '../life-told';
import { PosterName, PosterTitle, Tower } from './frame-cards';
import css from './life-story.module.css';
import { Shrinking } from './music-cards';
import { Crowd } from './people-cards';
import { Art, compact, Heading, Metric, Poster } from './pieces';
import { Story } from './story';
import common from './story.module.css';

interface CardProps {
  life: LifeTold;
}

/** The end of a life: some cards of the Wrap, with the figures of all years. Its summary comes after them. */
export function LifeStory() {
  const dead = mourned.value;
  if (!dead) return null;
  // Part of this comes from the record of the dead and part from the current state, namely the
  // songs and the avatar. It therefore has to run while state still holds that same life.
  const life = lifeTold(dead);
  return (
    <Story
      cards={cardsFor(life)}
      about={{ life }}
      progress="Progress"
      close="Life Summary"
      onClose={() => leaveStory('recap')}
      onEnd={() => leaveStory('recap')}
    />
  );
}

/** A life without songs or fans has fewer cards. Everybody gets a poster. */
function cardsFor({ plays, songs, mostFans }: LifeTold): ComponentType<CardProps>[] {
  // The order here is the order on screen. A failed condition leaves false in the list, which the
  // filter removes: no plays, no songs and 120 fans give Fans and then LastPoster.
  const cards = [plays > 0 && Plays, songs.length > 0 && Songs, mostFans > 0 && Fans, LastPoster];
  return cards.filter((card) => card !== false);
}

const Plays = ({ life: { plays, years } }: CardProps) => (
  <Poster tone="coral" tag="Your music, everywhere" year={years}>
    <Tower figure={plays} />
    <p class={common.copy}>That's how often the world pressed play.</p>
    <p class={common.note}>Swipe or tap the edges to explore →</p>
  </Poster>
);

/**
 * Only chosen when there is a song, so it needs no wording for an empty list.
 */
const Songs = ({ life: { songs, years } }: CardProps) => (
  <Poster tone="violet" tag="The songs that stay" year={years}>
    <Heading text={'TOP\nSONGS.'} size={14} />
    <Shrinking songs={songs} />
  </Poster>
);

const Fans = ({ life: { mostFans, years } }: CardProps) => (
  <Poster tone="red" tag="Your audience" year={years}>
    <Crowd fans={mostFans}>Fans at your peak.</Crowd>
  </Poster>
);

/** The poster that stays on the wall. The portrait hangs among the songs, or alone. */
function LastPoster({ life: { name, portrait, years, level, genre, plays, songs } }: CardProps) {
  // One or two songs give one cover, three or more give three. With the portrait the wall holds
  // one, two or four pictures, never three.
  const covers = songs.slice(0, songs.length < 3 ? 1 : 3);
  // An empty portrait falls back to an Avatar made from the name. The number of covers is passed
  // to the stylesheet as data-covers.
  return (
    <Poster tone="black" tag="In loving memory" year={years}>
      <PosterName>{name}</PosterName>
      <div class={css.wall} data-covers={covers.length}>
        <span class={css.portrait}>
          {portrait ? <img src={portrait} alt="" /> : <Avatar name={name} size={160} square />}
        </span>
        {covers.map((song) => (
          <span key={song.id}>
            <Art of={song} />
          </span>
        ))}
      </div>
      <PosterTitle>{level}</PosterTitle>
      <dl class={common.metrics}>
        {plays > 0 && <Metric figure={compact(plays)}>Catalog streams</Metric>}
        <Metric figure={genre || 'Music'}>Your sound</Metric>
      </dl>
    </Poster>
  );
}
