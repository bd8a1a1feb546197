/*
 * Draws the last two sections of the article, awards and statistics. Awards takes its totals from
 * the award history and its table from the awards kept in the state. Statistics takes songs and
 * earnings from the career facts, which arrive already sorted, and money from the state. Both
 * sections end a block with a source button that leaves Webpedia for the place where the figures
 * can be seen in full.
 */
import { getAwardTotals } from '../../career/awards/award-history';
import { AWARD_SHOWS } from '../../career/awards/award-shows.data';
import { formatCompact, formatMoney } from '../../core/format';
import { count } from '../../core/numbers';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { openApp } from '../../shell/phone/open-app';
import type { CareerFacts } from './career-facts';
import { Heading, Source } from './page';
import css from './webpedia.module.css';

export function Awards() {
  // The two totals are not counted from the table below. That table lists entries of
  // state.myAwards, and each of its rows is a win, so nominations appear only as a number.
  const { wins, nominations } = getAwardTotals();
  // An award whose show is not in AWARD_SHOWS, or has an empty short name, is still listed, with
  // the bare id in place of the name.
  const showOf = (id: string): string => AWARD_SHOWS.find((show) => show.id === id)?.shortName || id;
  return (
    <section>
      <Heading>Awards & Nominations</Heading>
      <div class={`${css.card} grid grid-cols-2 gap-4 text-center font-sans`}>
        <h3 class="col-span-2 font-[700]">Award Summary</h3>
        <p>
          <b class="block text-[30px]">{wins}</b> Total Wins
        </p>
        <p>
          <b class="block text-[30px]">{nominations}</b> Nominations
        </p>
      </div>
      {state.myAwards.length > 0 ? (
        <table class={`mt-3 ${css.table}`}>
          <thead>
            <tr>
              <th>Award</th>
              <th>Year</th>
              <th>Result</th>
            </tr>
          </thead>
          <tbody>
            {state.myAwards.map(({ uniqueId, category, id, year }) => (
              <tr key={uniqueId}>
                <td>
                  {category || 'Award'} <span class="small">({showOf(id)})</span>
                </td>
                <td>{year || '—'}</td>
                <td class="font-[700] text-up">Won</td>
              </tr>
            ))}
          </tbody>
        </table>
      ) : (
        <p class="mt-3 italic">No award entries yet.</p>
      )}
      <Source name="Source: Awards archive" go={() => openApp('Awards')} />
    </section>
  );
}

/**
 * Shows the five strongest songs as bars and the money as a list. Without songs the heading and
 * the bars vanish, but the financial part stays.
 */
export function Statistics({ facts }: { facts: CareerFacts }) {
  // This relies on the order made by careerFacts, the most streamed first. A career with fewer
  // than five songs just gives a shorter list.
  const top = facts.songs.slice(0, 5);
  // The most streamed song sets the full width of the bars: with 800 streams at the top, a song
  // with 200 gets 25%. The minimum of 1 keeps the division valid when there are no streams yet,
  // and all bars are then 0% wide.
  const most = Math.max(1, count(top[0]?.song.streams));
  // Net worth and cash are read from the state, while the revenue is the sum of the earnings of
  // released songs only.
  const rows = [
    ['Estimated Net Worth', state.netWorth],
    ['Cash on Hand', state.cash],
    ['Total Music Revenue', facts.earnings],
  ] as const;
  return (
    <section>
      <Heading>Statistics</Heading>
      {top.length > 0 && <h3 class={css.subheading}>Top Tracks by Streams</h3>}
      {top.map(({ song: { id, title, streams } }) => (
        <div key={id} class="mb-3 font-sans text-[14px]">
          <p class="flex justify-between gap-3">
            <span dir="auto" class="min-w-0 truncate">
              "{title}"
            </span>
            <b>{formatCompact(streams)}</b>
          </p>
          <div class={css.bar100}>
            <span style={{ width: `${Math.round((100 * count(streams)) / most)}%` }} />
          </div>
        </div>
      ))}
      <Source name="Source: Chart history" go={() => open('billboard')} />
      <div class={`mt-2 ${css.card}`}>
        <h3 class="font-[700]">Financial Overview</h3>
        <dl class="mt-1 font-sans text-[14px]">
          {rows.map(([name, amount]) => (
            <div key={name} class="flex justify-between gap-3 border-line border-t py-2">
              <dt>{name}</dt>
              <dd class="font-[700]">{formatMoney(amount)}</dd>
            </div>
          ))}
        </dl>
      </div>
    </section>
  );
}
