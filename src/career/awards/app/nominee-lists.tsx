import { useState } from 'preact/hooks';
import { awardSeasonYear } from '../../../core/award-year';
import type { SeasonNominee } from '../../../core/record/stage';
import { inLanguage } from '../../../i18n/in-language';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import type { AwardCategory, AwardShow } from '../award-shows.data';
import { Face, Nominee, nameOf, workOf } from '../pieces/face';
import { hasWinners, seasonOf, winnerOf } from '../season-lists';
import css from './awards.module.css';

/** The nominees of a show and, after the ceremony, the winners. */
export function NomineeLists({ show, year = awardSeasonYear() }: { show: AwardShow; year?: number }) {
  const isOver = hasWinners(show, year);
  const lists = show.categories.flatMap((category) => {
    const nominees = seasonOf(show, year)[category.id];
    return nominees?.length ? [{ category, nominees }] : [];
  });
  return (
    <section class={css.lists}>
      <img src={show.img} alt="" class={css.listsTrophy} decoding="async" draggable={false} />
      <p class="label text-(--accent)">
        {show.shortName || show.name} · {year}
      </p>
      <h2 class="figure mt-2 text-[28px]">{isOver ? 'THE WINNERS' : 'THE NOMINEES'}</h2>
      <p class="small mt-2 mb-4 max-w-[230px] leading-snug">
        {isOver
          ? 'Congratulations to the winners of the season.'
          : 'The nominees for this season have been announced.'}
      </p>
      {lists.length === 0 && <p class="small">No nominees generated yet.</p>}
      <Growing onePhone={7}>
        {lists.map((list) => (
          <Category key={list.category.id} {...list} />
        ))}
      </Growing>
    </section>
  );
}

function Category({ category, nominees }: { category: AwardCategory; nominees: SeasonNominee[] }) {
  const [isOpen, setOpen] = useState(false);
  const winner = winnerOf(nominees);
  const featured = winner ?? nominees.find(({ isPlayer }) => isPlayer) ?? nominees[0]!;
  const panel = `awardcat-${category.id}`;
  return (
    <div class={css.list}>
      <button
        type="button"
        aria-expanded={isOpen}
        aria-controls={panel}
        class="flex w-full items-center gap-3 py-3 text-start"
        onClick={() => setOpen(!isOpen)}
      >
        <Face of={featured} size={46} class={winner ? css.honoured : ''} />
        <span class="min-w-0 flex-1">
          <span class="label block break-words">{category.name}</span>
          <b dir="auto" class="mt-0.5 block font-[700] leading-tight">
            {winner ? nameOf(winner) : inLanguage(`${nominees.length} nominees`)}
          </b>
          {winner && (
            <span dir="auto" class="small block">
              {workOf(winner)}
            </span>
          )}
        </span>
        {featured.isPlayer && <b class={css.mine}>★ You</b>}
        {winner && <Icon name="crown" class="text-(--accent)" />}
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} class="text-[12px] text-ink-3" />
      </button>
      <ol id={panel} class={isOpen ? 'pb-3' : 'hidden'}>
        {isOpen && nominees.map((nominee) => <Row key={nominee.artist} of={nominee} />)}
      </ol>
    </div>
  );
}

const Row = ({ of }: { of: SeasonNominee }) => (
  <li class="flex min-h-12 items-center gap-3 ps-2 text-[14px]">
    <Nominee of={of} size={34} />
    {of.isPlayer && <b class={css.mine}>You</b>}
    {of.winner && (
      <b class="small shrink-0 text-(--accent)">
        <Icon name="crown" /> Winner
      </b>
    )}
  </li>
);
