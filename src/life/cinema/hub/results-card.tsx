/*
 * Sums up on one card how a film did: its poster and review, then box office, profit and scores,
 * then what the player gained. The film is looked up by id on each render. The rows that
 * `afterCosts` returns are appended to the career facts, and the button leads from here to the
 * film's details.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { closeModal } from '../../../shell/overlays/modal';
import { FactList } from '../../../ui/fact-list';
import { FigureTile } from '../../../ui/figure-tile';
import { MainButton } from '../../../ui/main-button';
import { filmWith } from '../after-release';
import css from './cinema.module.css';
import { afterCosts, inCompact, isLead, signed } from './pieces';
import { FilmPoster } from './poster';

/** How the player's new film was received. */
export function ResultsCard({ id }: { id: string }) {
  const film = filmWith(id);
  // The fields below are read without further checks, so a missing film has to end here with an
  // empty card.
  if (!film) return null;
  const { review, boxOffice, profit, criticScore, audienceScore, fanGain, buzzGain, playerPay } = film;
  const details = () => {
    // The modal closes before the details open, so that it doesn't cover them.
    closeModal();
    open('openFilmDetails', { id });
  };
  // A profit of 0 counts with the gains: it gets the `text-up` tone and the note "above its
  // budget".
  return (
    <div>
      <div class={css.premiere}>
        <FilmPoster film={film} isStar={isLead(film)} width="var(--poster)" class="shrink-0" />
        <blockquote class={css.quote}>“{review}”</blockquote>
      </div>
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="Worldwide" figure={inCompact(boxOffice)} />
        <FigureTile
          label="Profit"
          figure={signed(profit)}
          tone={profit >= 0 ? 'text-up' : 'text-down'}
          note={profit >= 0 ? 'above its budget' : 'below its budget'}
        />
        <FigureTile label="Critics" figure={`${criticScore}/100`} />
        <FigureTile label="Audience" figure={`${audienceScore}/100`} />
      </div>
      <p class="label mt-5 mb-2">Career Impact</p>
      <FactList
        facts={[
          ['New fans', `+${formatCompact(fanGain)}`],
          ['Buzz', `+${formatCompact(buzzGain)}`],
          ['Your payout', formatMoney(playerPay)],
          ...afterCosts(film),
        ]}
      />
      <div class="mt-4">
        <MainButton onClick={details}>View full film details</MainButton>
      </div>
    </div>
  );
}
