/*
 * Sums up the night once all awards are settled. The number of the player's wins decides the
 * title, the ticker, the light, the trophy or mask, and the confetti. The list below takes the
 * show's categories in their order and looks up the winner of each in the season. Both buttons
 * leave through `goHome`, which is handed the page to open next.
 */
import { open } from '../../../../core/page';
import { getPlayerPlatformName } from '../../../../core/player-profile';
import { inLanguage, inSense, textOrName } from '../../../../i18n/in-language';
import { Icon } from '../../../../ui/icon';
import { Confetti } from '../../pieces/confetti';
import { nameOf, workOf } from '../../pieces/face';
import { Trophy } from '../../pieces/trophy';
import { winnerOf } from '../../season-lists';
import { goHome } from '../ceremony';
import { type NightHere, playersNight } from '../night';
import { BigWords } from './big-words';
import { Cue, Hall, Skip } from './hall';
import css from './hall.module.css';
import { Fact } from './presenting';

/** The last page of the ceremony, with the results. */
export function Finale({ here }: { here: NightHere }) {
  const { show, night, season } = here;
  const { won, nominated } = playersNight(here);
  // One win gives "1 Award Tonight!" and three give "3 Awards Tonight!". No win but two
  // nominations gives "Great Run", and neither gives "Night Concluded". The number is already part
  // of the text when `inLanguage` receives it.
  const title =
    won > 0 ? `${won} Award${won > 1 ? 's' : ''} Tonight!` : nominated > 0 ? 'Great Run' : 'Night Concluded';
  // These three texts are rendered twice in a row, making six spans. Since each text then occurs
  // twice, the spans are keyed by place and not by text. The strip is hidden from screen readers,
  // which would otherwise read everything double.
  const news = [
    won > 0
      ? `${getPlayerPlatformName().toUpperCase()} WINS ${won}x`
      : `${show.name.toUpperCase()} ${night.year}`,
    show.venue.toUpperCase(),
    'CEREMONY CONCLUDED',
  ];
  // `isCounted` is left out because the index may now equal the number of categories: after 18
  // awards the heading would say "19 of 18".
  return (
    <Hall
      here={here}
      light={won > 0 ? 1 : 0.4}
      dock={
        <>
          <Cue onClick={() => goHome(() => open('openTrophyCabinet'))}>View Trophy Room</Cue>
          <Skip onClick={() => goHome(() => open('world'))}>Back to World</Skip>
        </>
      }
    >
      <div aria-hidden="true" class={css.ticker}>
        <p>
          {[...news, ...news].map((each, place) => (
            <span key={place}>{each}</span>
          ))}
        </p>
      </div>
      <div class="mt-5">
        {won > 0 ? (
          <Trophy showId={show.id} size={84} floats />
        ) : (
          <Icon name="masks-theater" class={css.mask} />
        )}
      </div>
      <p class="label mt-4 text-(--accent)">
        {show.name} · {night.year}
      </p>
      <div class="mt-3 w-full">
        <BigWords size={44}>{inLanguage(title)}</BigWords>
      </div>
      <p dir="auto" class="mt-3 text-balance text-ink-2">
        {textOrName(night.headline)}
      </p>
      <dl class={css.facts}>
        <Fact name="Wins" count={won} />
        <Fact name={inSense('Nominated', 'how often')} count={nominated} />
        <Fact name="Categories" count={show.categories.length} />
      </dl>
      <section class="mt-8 w-full text-start">
        <h2 class="title mb-2">Tonight's Results</h2>
        <ol>
          {show.categories.map((category) => {
            // Unlike on the result page, a winner isn't taken for granted here. Without one the
            // row shows a dash, no work and no trophy. In artist categories the work is left out
            // even when there is a winner.
            const winner = winnerOf(season[category.id]);
            return (
              <li key={category.id} class={css.result} data-you={winner?.isPlayer}>
                <span class="min-w-0 flex-1">
                  <span class="label block">{category.name}</span>
                  <b dir="auto" class={css.resultName}>
                    {winner ? nameOf(winner) : '—'}
                  </b>
                  <span dir="auto" class="small block">
                    {winner && category.type !== 'artist' && `“${workOf(winner)}”`}
                  </span>
                </span>
                {winner?.isPlayer && <Icon name="trophy" class="text-(--accent)" />}
              </li>
            );
          })}
        </ol>
      </section>
      {won > 0 && <Confetti />}
    </Hall>
  );
}
