/*
 * Builds suspense before an award is given and then shows who has won it. Both pages find the
 * current category through `categoryHere` and take its nominees from the season in `here`. The
 * countdown derives its picture, light and pulse from the seconds left, so it keeps no progress of
 * its own. The result page expects a winner to be marked in the list already. The speech of a
 * winning player goes to `_awardNightNext` when the main button is pressed.
 */
import { useEffect } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../../core/format';
import type { SeasonNominee } from '../../../../core/record/stage';
import { inLanguage } from '../../../../i18n/in-language';
import { vibrate } from '../../../../platform/vibrate';
import { Icon } from '../../../../ui/icon';
import { TextField } from '../../../../ui/text-field';
import { useLive } from '../../../../ui/use-live';
import { useTyped } from '../../../../ui/use-typed';
import { Confetti } from '../../pieces/confetti';
import { Face, nameOf, workOf } from '../../pieces/face';
import { Trophy } from '../../pieces/trophy';
import { winnerOf } from '../../season-lists';
import { _awardNightNext, SUSPENSE, secondsLeft } from '../ceremony';
import { categoryHere, isOwn, type NightHere } from '../night';
import { BigWords } from './big-words';
import { Cue, Hall } from './hall';
import css from './hall.module.css';

/** The countdown. It shows a different nominee every second, the player last, while the hall gets darker. */
export function Envelope({ here }: { here: NightHere }) {
  const left = useLive(secondsLeft);
  // At the end of a night the index equals the number of categories, and no category is current.
  // The assertions here rely on this page being opened only while there is one, with a list of
  // nominees.
  const { id } = categoryHere(here)!;
  const nominees = here.season[id]!;
  const waiting = [...nominees.filter(({ isPlayer }) => !isPlayer), ...nominees.filter(isPlayerOf)];
  // With `left` equal to `SUSPENSE` the index is 1 - 1 = 0, and it grows by one each second. Given
  // three nominees it goes 0, 1, 2 and then stays at 2, because `Math.min` stops at the list's
  // length. The player, sorted to the end, therefore stays in view if time remains.
  const seen = waiting[Math.min(waiting.length, SUSPENSE - left + 1) - 1]!;
  // Depends on `left`, so the pulse repeats with each new second. For a category without the
  // player, 0 is passed instead of the pattern.
  useEffect(() => vibrate(isOwn(here) ? HEARTBEAT : 0), [left]);
  // The light falls by 1 / `SUSPENSE` per second and reaches 0 when `left` is 1. The keys on
  // `left` further down make Preact build new elements for every second, so nothing carries over
  // from the previous face or figure.
  return (
    <Hall here={here} light={(left - 1) / SUSPENSE}>
      <h1 class={css.line}>
        {here.show.shortName === 'Gramophones' ? '“And the Gramophone goes to…”' : '“And the Award goes to…”'}
      </h1>
      <div class={css.suspense}>
        <div key={left} class={css.closeUp} data-you={seen.isPlayer}>
          <Face of={seen} size={216} />
          <p dir="auto">{nameOf(seen)}</p>
        </div>
        <div role="timer" aria-live="polite" class={css.count}>
          <b key={left} class="figure">
            {left}
          </b>
        </div>
      </div>
      <p class={css.hush}>The crowd holds its breath…</p>
    </Hall>
  );
}
const isPlayerOf = ({ isPlayer }: SeasonNominee): boolean => isPlayer;
const HEARTBEAT = [18, 130, 26];

/**
 * Shows the winner and, if it is the player, also the trophy, the bonus, the speech field and the
 * confetti. The bonus is only displayed here, not paid.
 */
export function Result({ here }: { here: NightHere }) {
  const { show, night, season } = here;
  const category = categoryHere(here)!;
  const { text: speech, change } = useTyped({ text: '' });
  const nominees = season[category.id]!;
  const winner = winnerOf(nominees)!;
  const { isPlayer } = winner;
  // `currentIdx` counts from 0: with 18 categories, 17 is the last one and changes the button's
  // text.
  const isLast = night.currentIdx + 1 >= show.categories.length;
  const { buzz, cash, fans } = show.winBonus;
  // The empty list limits this to once per opened page. Typing a speech renders the page again and
  // must not repeat the vibration.
  useEffect(() => vibrate(isPlayer ? 90 : 0), []);
  return (
    <Hall
      here={here}
      isCounted
      light={isPlayer ? 1 : 0.55}
      dock={<Cue onClick={() => _awardNightNext(speech)}>{isLast ? 'Wrap Up Night' : 'Next Category'}</Cue>}
    >
      <p class="label text-(--accent)">{inLanguage(category.name).toUpperCase()}</p>
      <div class={css.winner}>
        <Face of={winner} size={isPlayer ? 124 : 148} class={css.portrait} />
        {isPlayer && <Trophy showId={show.id} size={84} />}
      </div>
      <div class={css.name} data-you={isPlayer}>
        <BigWords size={54}>{isPlayer ? nameOf(winner).toUpperCase() : nameOf(winner)}</BigWords>
      </div>
      {isPlayer ? (
        <p class="mt-3 font-[680] text-(--accent)">
          +{buzz} Buzz · +{formatMoney(cash)} · +{formatCompact(fans)} fans
        </p>
      ) : (
        <>
          <p class="mt-2.5 text-ink-2">wins {category.name}</p>
          <p class="small mt-2 italic">“It's an honour just to be nominated.”</p>
        </>
      )}
      <section class="mt-8 w-full text-start">
        <h2 class="label mb-1">All Nominees</h2>
        <ol>
          {nominees.map((nominee, place) => (
            <Standing key={place} of={nominee} isArtist={category.type === 'artist'} />
          ))}
        </ol>
      </section>
      {isPlayer && (
        <div class="mt-7 w-full text-start">
          <TextField
            id="award-speech"
            label="Say something to the crowd"
            placeholder="Thank you… I want to dedicate this to…"
            rows={2}
            longest={5_000}
            value={speech}
            onChange={(text) => change({ text })}
          />
        </div>
      )}
      {isPlayer && <Confetti />}
    </Hall>
  );
}

/**
 * In an artist category the nominee is the artist, so the line with the work is left out.
 */
const Standing = ({ of, isArtist }: { of: SeasonNominee; isArtist: boolean }) => (
  <li class={css.standing} data-won={of.winner}>
    <Face of={of} size={38} />
    <span class="min-w-0 flex-1">
      <b dir="auto" class="block font-[650] leading-tight">
        {nameOf(of)}
      </b>
      {!isArtist && (
        <span dir="auto" class="small block">
          “{workOf(of) || inLanguage('Your Entry')}”
        </span>
      )}
    </span>
    {of.winner && (
      <b class="small shrink-0 text-(--accent)">
        <Icon name="trophy" /> Winner
      </b>
    )}
  </li>
);
