/*
 * Builds the start page of the award season: one featured show, a card for each show of the year
 * and, when there is something to submit, a button fixed to the page. Dates, states and the choice
 * of the featured show come from the calendar module, and this page only turns them into text and
 * colours. Both the featured banner and the cards lead to a show through openAwardShow with its
 * id. Nothing is stored here, so the page reflects the game as it was at the last render.
 */
import { awardSeasonYear } from '../../../core/award-year';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import type { AwardShow } from '../award-shows.data';
import {
  cardStatus,
  editionOf,
  featuredShow,
  featuredStatus,
  SHOWS_OF_THE_YEAR,
  seasonDates,
} from '../calendar';
import { isEntered } from '../entries';
import { openAwardShow } from '../open-show';
import { _aw } from '../palette';
import { isSubmissionOpen } from '../phase';
import { Trophy } from '../pieces/trophy';
import { openAwardSubmission } from '../way';
import css from './awards.module.css';
import { AwardsHeader } from './awards-header';

/** This year's award shows. The most important one is at the top. */
export function SeasonPage() {
  // True while at least one show takes submissions and has no entry from the player. With two
  // shows open and one of them entered, the button stays. Once both are entered, the whole dock
  // goes away.
  const isWaited = SHOWS_OF_THE_YEAR.some((show) => isSubmissionOpen(show) && !isEntered(show));
  return (
    <>
      <AwardsHeader current="season" />
      <Featured show={featuredShow()} />
      <p class="figure mt-8 px-edge text-[30px] leading-[1.05]">
        Every Ceremony.
        <br />
        <span class="text-ink-3">One Season.</span>
      </p>
      <p class="mt-3 px-edge text-ink-2 leading-snug">
        Submit your best work, earn nominations,
        <br />
        and chase the night that defines a career.
      </p>
      <div class={css.shows}>
        <Growing onePhone={4}>
          {SHOWS_OF_THE_YEAR.map((show) => (
            <ShowCard key={show.id} show={show} />
          ))}
        </Growing>
      </div>
      {isWaited && (
        <div class={css.dock}>
          <div class="rests-first">
            <MainButton icon="arrow-right" onClick={openAwardSubmission}>
              Submit your music
            </MainButton>
          </div>
        </div>
      )}
    </>
  );
}

function Featured({ show }: { show: AwardShow }) {
  // The name also decides its own type size: a run of ten characters without a space gets the
  // class for long names. Two words of six letters don't, because the space between them lets the
  // line break.
  const { id, name, desc, img } = show;
  // The text itself selects the colour further down, by comparison with "Ceremony tonight". If
  // that wording changes in the calendar module, it has to change here too, or the line stays gold
  // on the night.
  const status = featuredStatus(show);
  // The year of the award season. The number of the edition and the date line both use it, so they
  // can't disagree.
  const year = awardSeasonYear();
  return (
    <button
      type="button"
      class={css.featured}
      style={{ '--light': _aw(id).accent }}
      onClick={() => openAwardShow(id)}
    >
      <img src={img} alt="" class={css.featuredTrophy} decoding="async" draggable={false} />
      <span class="label text-ink-2">{editionOf(year)} Annual</span>
      <b class={`figure ${css.featuredName} ${/\S{10}/.test(name) ? css.longName : ''}`}>
        {name.toUpperCase()}
        <span class="text-gold">.</span>
      </b>
      <span class="small mt-2.5 block max-w-[188px] leading-snug">{desc}</span>
      <span class="small mt-3 block font-[680] text-ink">
        {seasonDates(show)} · {year}
      </span>
      <span
        class={`small mt-1 block font-[680] ${status === 'Ceremony tonight' ? 'text-down' : 'text-gold'}`}
      >
        <span aria-hidden="true">●</span> {status}
      </span>
    </button>
  );
}

/** On the cards, each show has a colour of its own. */
const COLOURS: Readonly<Record<string, string>> = {
  grammy: '#a86a10',
  vma: '#7a35e8',
  billboard: '#0b74c9',
  bet: '#b3261c',
  ama: '#0c8f86',
  ihart: '#c01f6a',
};

/**
 * Takes its light from COLOURS, whereas the featured banner uses the accent of the palette, so the
 * same show can look different in the two places. A show without an entry in COLOURS simply leaves
 * the variable unset.
 */
function ShowCard({ show }: { show: AwardShow }) {
  const { id, name, desc } = show;
  // For the colour of the status, tonight takes precedence over being on. The small mark before
  // the text depends on isOn alone.
  const { text, isOn, isTonight } = cardStatus(show);
  // Looks for a win at this show in the current season, so a win from last year doesn't bring the
  // tick back. The year is converted first, because a year stored as text would never strictly
  // equal a number.
  const hasWon = state.myAwards.some((win) => win.id === id && Number(win.year) === awardSeasonYear());
  return (
    <button
      type="button"
      class={css.show}
      style={{ '--light': COLOURS[id] }}
      onClick={() => openAwardShow(id)}
    >
      {hasWon && (
        <span class={css.won}>
          <span class="sr-only">Won this year</span>
          <Icon name="check" />
        </span>
      )}
      <Trophy showId={id} size={54} />
      <b class={css.showName}>{name.toUpperCase()}</b>
      <span class="small line-clamp-3 text-[11px]">{desc}</span>
      <span class={css.explore}>
        {inSense('Explore', 'an award show')} <Icon name="arrow-right" />
      </span>
      <span class={`${css.status} ${isTonight ? 'text-down' : isOn ? 'text-ink' : 'text-ink-3'}`}>
        {isOn && <i />}
        {text}
      </span>
    </button>
  );
}
