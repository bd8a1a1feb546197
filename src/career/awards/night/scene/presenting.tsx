/*
 * Leads through the part of the night before the envelope: the welcome, the announcement of a
 * category and its nominees. Each page fills a `Hall` and offers its ways onward in the dock,
 * where the buttons call functions of the ceremony. The pages themselves only read `here`.
 * Elements that appear in turn pass their place in the order to the stylesheet as `--turn`.
 */
import { getPlayerPlatformAvatar } from '../../../../core/player-profile';
import type { SeasonNominee } from '../../../../core/record/stage';
import { inLanguage } from '../../../../i18n/in-language';
import { Avatar } from '../../../../ui/avatar';
import { Figure } from '../../../../ui/figure';
import { artistPortrait } from '../../../../world/artists/account-picture';
import { Face, nameOf, workOf } from '../../pieces/face';
import { Trophy } from '../../pieces/trophy';
import { nominationIn } from '../../season-lists';
import {
  _awardNightGo,
  _awardNightReveal,
  _showNominees,
  _skipEntireCeremony,
  _skipThisCategory,
  skipToOwn,
} from '../ceremony';
import { categoryHere, isOwn, type NightHere, nextOwn, playersNight } from '../night';
import { BigWords } from './big-words';
import { Cue, Hall, Skip } from './hall';
import css from './hall.module.css';

/**
 * No award is under way yet, so `isCounted` is left out and the dock itself offers the way to the
 * final results. A show name of up to 20 characters is set at 50, and a longer one at 38.
 */
export function Intro({ here }: { here: NightHere }) {
  const { show, night } = here;
  return (
    <Hall
      here={here}
      dock={
        <>
          <Cue onClick={_awardNightGo}>Take your seat</Cue>
          <Skip onClick={_skipEntireCeremony}>Skip to final results</Skip>
        </>
      }
    >
      <p class={css.live}>
        <i /> Live ceremony <span>{night.year}</span>
      </p>
      <div>
        <Trophy showId={show.id} size={76} floats />
      </div>
      <p class={`label mt-5 text-(--accent) ${css.rises}`} style={{ '--turn': 2 }}>
        {show.venue || 'Main Stage'}
      </p>
      <div class={`mt-2.5 w-full ${css.rises}`} style={{ '--turn': 3 }}>
        <BigWords size={show.name.length > 20 ? 38 : 50}>{show.name}</BigWords>
      </div>
      <p class={`mt-4 max-w-[300px] text-balance text-ink-2 ${css.rises}`} style={{ '--turn': 4 }}>
        Tonight celebrates the music, performances and artists that defined the year.
      </p>
      <dl class={`${css.facts} ${css.rises}`} style={{ '--turn': 5 }}>
        <Fact name="Your nominations" count={playersNight(here).nominated} />
        <Fact name="Categories tonight" count={show.categories.length} />
      </dl>
    </Hall>
  );
}

/**
 * Renders a `dt` and `dd` pair inside a `div`, so it has to stand directly in a `dl`. The finale
 * uses it as well.
 */
export const Fact = ({ name, count }: { name: string; count: number }) => (
  <div>
    <dt class="small">{name}</dt>
    <dd>
      <Figure size={38}>{count}</Figure>
    </dd>
  </div>
);

/**
 * Announces the current category and needs one to exist. The presenter comes from the night, not
 * from the category, and the portrait is looked up by that name alone.
 */
export function Category({ here }: { here: NightHere }) {
  const { name, desc } = categoryHere(here)!;
  const { presenter } = here.night;
  const isNominated = isOwn(here);
  return (
    <Hall here={here} isCounted dock={<Ways here={here} />}>
      <p class={`label text-(--accent) ${css.rises}`}>The next award</p>
      <div class={`mt-3.5 w-full ${css.rises}`} style={{ '--turn': 1 }}>
        <BigWords size={46}>{inLanguage(name)}</BigWords>
      </div>
      <p class={`mt-4 max-w-[290px] text-balance text-ink-2 ${css.rises}`} style={{ '--turn': 2 }}>
        {desc || 'Recognising an outstanding achievement this year.'}
      </p>
      {isNominated && (
        <p class={`${css.nominated} ${css.rises}`} style={{ '--turn': 3 }}>
          You are nominated
        </p>
      )}
      <p class={`${css.presenter} ${css.rises}`} style={{ '--turn': 4 }}>
        <Avatar name={presenter} picture={artistPortrait('', presenter)} size={48} />
        <span class="min-w-0 text-start">
          <b class="block font-[700]">{presenter}</b>
          <span class="small">Presenting this category</span>
        </span>
      </p>
    </Hall>
  );
}

/** A night has up to 18 awards, so nominees can go on to their own. */
function Ways({ here }: { here: NightHere }) {
  // The way to the player's own nomination appears under two conditions: they aren't nominated in
  // this category, and `nextOwn` gives a number above 0. A player who is nominated here doesn't
  // see it, even with another nomination to come, so they aren't led past their own award.
  return (
    <>
      <Cue onClick={_showNominees}>See the nominees</Cue>
      <div class={css.ways}>
        <Skip onClick={_skipThisCategory}>Skip this category</Skip>
        {!isOwn(here) && nextOwn(here) > 0 && <Skip onClick={skipToOwn}>On to my nomination</Skip>}
      </div>
    </>
  );
}

/**
 * Lists the nominees in their stored order, without marking a winner. "Skip result" calls the same
 * function as "Skip this category" on the page before.
 */
export function Nominees({ here }: { here: NightHere }) {
  const category = categoryHere(here)!;
  const { name, id } = category;
  // Without an avatar, the player is shown with their work.
  const cover = getPlayerPlatformAvatar() ? null : nominationIn(here.show, category, here.night.year)?.img;
  // `cover` goes to every row, but `Face` uses it only for the player and then draws a square
  // picture. With neither avatar nor cover, the player gets the plain user icon.
  return (
    <Hall
      here={here}
      isCounted
      dock={
        <>
          <Cue onClick={_awardNightReveal}>Open the envelope</Cue>
          <Skip onClick={_skipThisCategory}>Skip result</Skip>
        </>
      }
    >
      <p class="label text-(--accent)">Nominees</p>
      <h1 class={`figure ${css.listed}`}>{name}</h1>
      <ol class={css.nominees}>
        {here.season[id]!.map((nominee, place) => (
          <Row key={place} of={nominee} place={place} cover={cover} />
        ))}
      </ol>
    </Hall>
  );
}

/**
 * The turns are 1, 3, 5 and so on, which leaves a gap of one between neighbouring rows. If no work
 * is stored, the player's row says "Your entry" and any other row leaves that line empty.
 */
const Row = ({ of, place, cover }: { of: SeasonNominee; place: number; cover?: string | null }) => (
  <li class={`${css.nominee} ${css.rises}`} data-you={of.isPlayer} style={{ '--turn': 1 + 2 * place }}>
    <Face of={of} size={52} cover={cover} />
    <span class="min-w-0 flex-1">
      <b dir="auto" class="line-clamp-2 font-[720] text-[17px] leading-tight">
        {nameOf(of)}
      </b>
      <span dir="auto" class="small mt-0.5 block">
        {workOf(of) || (of.isPlayer ? inLanguage('Your entry') : '')}
      </span>
    </span>
    {of.isPlayer && <b class={css.you}>You</b>}
  </li>
);
