/*
 * Sums up the player's screen career: totals over all films, the filmography, the latest auditions
 * and the best relationships. The figures are worked out from the state at each drawing, so no
 * separate total has to be kept in step. The two helpers below cut long records down to a few rows
 * and can leave out their headings when there is nothing to show.
 */
import { formatMoney } from '../../../core/format';
import { sumOf } from '../../../core/numbers';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { Avatar } from '../../../ui/avatar';
import { FactList } from '../../../ui/fact-list';
import { FigureTile } from '../../../ui/figure-tile';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { FilmRow, Row, score } from './pieces';

export function ProfilePage() {
  const { movies, name, avatar, actingSkill, cinemaCareer } = state;
  // Counted over the films themselves, so an award shows here once it is entered on its film.
  const wins = sumOf(movies, ({ awardWins }) => awardWins);
  const nominations = sumOf(movies, ({ awardNominations }) => awardNominations);
  // In a filmography line a film without a year loses that part and its dot, because empty parts
  // are filtered out before joining. The kicker tries `role` first and then `roleName`, the other
  // way round from the production page, and skips empty strings as well.
  return (
    <>
      <ScreenHeader title="Profile" />
      <div class="px-edge">
        <div class="mt-2 mb-5 flex flex-col items-center text-center">
          <Avatar name={name} picture={avatar} size={104} ring />
          <h2 dir="auto" class="figure mt-4 max-w-full break-words text-[26px]">
            {name || 'Artist'}
          </h2>
          <p class="small mt-1.5">Actor / Director</p>
        </div>
        <div class="grid grid-cols-3 gap-2">
          <FigureTile label="Acting" figure={Math.round(actingSkill)} />
          <FigureTile label="Films" figure={movies.length} />
          <FigureTile label="Box Office" figure={formatMoney(sumOf(movies, ({ boxOffice }) => boxOffice))} />
        </div>
        <SectionTitle title="Awards" />
        <SheetRow
          icon="trophy"
          colour="var(--color-gold)"
          value="Film Awards"
          line={`${wins} wins · ${nominations} nominations`}
          chevron
          onClick={() => open('openVideoAwards')}
        />
        <SectionTitle title="Filmography" />
        {movies.length === 0 && (
          <p class="small">No screen credits yet. Audition for a role or produce your first film.</p>
        )}
        <Row>
          {movies.map((film) => (
            <FilmRow
              key={film.id}
              film={film}
              kicker={film.role || film.roleName || 'Screen credit'}
              line={[film.year || '', formatMoney(film.boxOffice), `${film.criticScore}/100`]
                .filter(Boolean)
                .join(' · ')}
            />
          ))}
        </Row>
        <RecentAuditions />
        <SectionTitle title="Industry Relationships" />
        <Known title="Directors" known={cinemaCareer.relationships.directors}>
          Complete a production to build relationships.
        </Known>
        <Known title="Studios" known={cinemaCareer.relationships.studios} />
      </div>
    </>
  );
}

function RecentAuditions() {
  // Takes the first five as they are stored, without sorting. They are the recent ones as long as
  // new auditions are put at the front of the history.
  const latest = state.cinemaCareer.auditionHistory.slice(0, 5);
  // Drops the heading along with the list, so a player who has not auditioned sees no empty
  // section.
  if (latest.length === 0) return null;
  // Just `offer` counts as landed; whatever else the result holds reads PASSED.
  return (
    <>
      <SectionTitle title="Recent Auditions" />
      <ul class="divide-y divide-line">
        {latest.map(({ id, title, result, week }) => (
          <li key={id} class="flex items-center justify-between gap-3 py-3">
            <span class="min-w-0">
              <b dir="auto" class="block break-words font-[640]">
                {title || 'Untitled'}
              </b>
              <span class="small">Week {week}</span>
            </span>
            <b class={`label ${result === 'offer' ? 'text-up' : ''}`}>
              {result === 'offer' ? 'LANDED' : 'PASSED'}
            </b>
          </li>
        ))}
      </ul>
    </>
  );
}

interface KnownProps {
  title: string;
  /**
   * Names as keys, with the strength of each relationship as the number. It is shown through
   * `score`, so 64.5 reads 65/100.
   */
  known: Record<string, number>;
  /** Stands there while the player is a stranger. */
  children?: string;
}

/** The four who know the player best. */
function Known({ title, known, children }: KnownProps) {
  // `Object.entries` makes a new array, so sorting leaves the record in the state untouched.
  // Values of 20, 65 and 40 come out as 65, 40, 20, and a fifth name is dropped.
  const best = Object.entries(known)
    .sort(([, one], [, other]) => other - one)
    .slice(0, 4);
  // An empty record hides the heading too, unless there is a text to stand in for it. The
  // directors come with one and the studios do not, so a newcomer sees the hint once.
  if (best.length === 0 && !children) return null;
  return (
    <>
      <h3 class="label mt-3 mb-2">{title}</h3>
      {best.length === 0 ? (
        <p class="small">{children}</p>
      ) : (
        <FactList facts={best.map(([name, value]) => [name, score(value)])} />
      )}
    </>
  );
}
