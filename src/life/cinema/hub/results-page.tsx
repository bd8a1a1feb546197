/*
 * Shows as a full page how a film was received: a marquee with the review, the reception figures,
 * and the fans, buzz and pay that it brought. The film is looked up by id, and the result goes to
 * `useLeaveIfGone` as well, so a missing film is dealt with there while nothing is drawn here. The
 * button passes the same id on to the `film` page.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { FactList } from '../../../ui/fact-list';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { filmWith } from '../after-release';
import css from './cinema.module.css';
import { isLead, Marquee, Reception } from './pieces';
import { type Pages, way } from './way';

/** How the player's new film was received. */
export function ResultsPage({ id }: Pages['results']) {
  const film = filmWith(id);
  // Stays above the early return, because hooks must run in the same order on each render, also
  // without a film.
  useLeaveIfGone(film);
  if (!film) return null;
  return (
    <>
      <ScreenHeader title={<bdi>{film.title}</bdi>} line="RELEASE RESULTS" />
      <Marquee film={film} isStar={isLead(film)}>
        <blockquote class={css.quote}>{film.review}</blockquote>
      </Marquee>
      <div class="px-edge">
        <div class="mt-5">
          <Reception film={film} />
        </div>
        <SectionTitle title="Career Impact" />
        <FactList
          facts={[
            ['New fans', `+${formatCompact(film.fanGain)}`],
            ['Buzz', `+${formatCompact(film.buzzGain)}`],
            ['Your payout', formatMoney(film.playerPay)],
          ]}
        />
        <div class="mt-5">
          <MainButton onClick={() => way.visit('film', { id })}>VIEW FULL FILM DETAILS</MainButton>
        </div>
      </div>
    </>
  );
}
