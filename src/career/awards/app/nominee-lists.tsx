/*
 * Lists the nominees of one show and year by category, and presents the same lists as winners once
 * the ceremony has produced them. NomineeLists settles for the whole show whether it is over,
 * drops the categories without nominees and passes the rest to Category. Each Category picks one
 * face for its closed state and draws the full list of rows only while it is open.
 */
import { useState } from 'preact/hooks';
import { awardSeasonYear } from '../../../core/award-year';
import type { SeasonNominee } from '../../../core/record/stage';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { WholeParts } from '../../../ui/whole-parts';
import { WholeWords } from '../../../ui/whole-words';
import type { AwardCategory, AwardShow } from '../award-shows.data';
import { Face, nameOf } from '../pieces/face';
import { hasWinners, nominationIn, seasonOf, winnerOf } from '../season-lists';
import css from './awards.module.css';

/** The nominees of a show and, after the ceremony, the winners. */
export function NomineeLists({ show, year = awardSeasonYear() }: { show: AwardShow; year?: number }) {
  // One answer for the whole show. It changes the titles, decides whether the categories look for
  // a winner, and takes away the player's own cover picture.
  const isOver = hasWinners(show, year);
  // Filters and pairs in a single pass: a category returns either one pair or an empty array,
  // which flatMap removes. If the second of three categories has no nominees, two lists remain, in
  // the order of the show. Category relies on this, since it takes the first nominee without
  // checking.
  const lists = show.categories.flatMap((category) => {
    const nominees = seasonOf(show, year)[category.id];
    return nominees?.length ? [{ category, nominees }] : [];
  });
  return (
    <section class={css.lists}>
      <img src={show.img} alt="" class={css.listsTrophy} decoding="async" draggable={false} />
      <p class="label text-(--accent)">
        {show.shortName || show.name} {year}
      </p>
      <h2 class="figure mt-2 pr-[76px] text-[26px] leading-[1.04]!">
        {isOver ? 'THE WINNERS' : 'THE NOMINEES'}
      </h2>
      <p class="small mt-2 mb-4 max-w-[230px] leading-snug">
        {isOver
          ? 'Congratulations to the winners of the season.'
          : 'The nominees for this season have been announced.'}
      </p>
      {lists.length === 0 && <p class="small">No nominees generated yet.</p>}
      <Growing onePhone={7}>
        {lists.map(({ category, nominees }) => (
          <Category
            key={category.id}
            showId={show.id}
            category={category}
            nominees={nominees}
            // Until the night, the player stands there with their work.
            cover={isOver ? null : nominationIn(show, category, year)?.img}
            isOver={isOver}
          />
        ))}
      </Growing>
    </section>
  );
}

/** A line may end after it. */
const SLASH = '/\u200B';

interface CategoryProps {
  showId: string;
  category: AwardCategory;
  nominees: SeasonNominee[];
  /**
   * Null once the show is over, and undefined if the player has no nomination in this category.
   */
  cover?: string | null;
  isOver: boolean;
}

function Category({ showId, category, nominees, cover, isOver }: CategoryProps) {
  // Each category keeps its own state, so opening one doesn't close another.
  const [isOpen, setOpen] = useState(false);
  // Stays undefined until the show is over, and the closed card then shows the name of the
  // category and the number of nominees instead of a winner.
  const winner = isOver ? winnerOf(nominees) : undefined;
  // Chooses whose face stands for the category: the winner, otherwise the player, otherwise the
  // first nominee. With nominees A, the player and C, the card shows the player before the
  // ceremony, and C afterwards if C has won. The assertion holds because NomineeLists leaves out
  // empty categories.
  const featured = winner ?? nominees.find(({ isPlayer }) => isPlayer) ?? nominees[0]!;
  // Ties the button to its list for screen readers. It contains the show as well as the category,
  // so that two shows with equal category ids don't clash. The list element stays in the page
  // while closed, so the id always has a target, but its rows are only created on opening.
  const panel = `awardcat-${showId}-${category.id}`;
  return (
    <div class={css.list}>
      <button
        type="button"
        aria-expanded={isOpen}
        aria-controls={panel}
        class={css.listHead}
        onClick={() => setOpen(!isOpen)}
      >
        <span class={css.award}>
          <span class="small block">Category</span>
          <b class="flex items-center justify-center gap-0.5">
            <Laurel />
            <WholeWords>
              <bdi>{inLanguage(category.name).toUpperCase().replace('/', SLASH)}</bdi>
            </WholeWords>
            <Laurel isRight />
          </b>
          <span aria-hidden="true" class="block text-(--accent)">
            ★ ★ ★
          </span>
        </span>
        <Face of={featured} size={40} cover={cover} class={winner ? css.honoured : ''} />
        <span class="min-w-0 flex-1">
          <b dir="auto" class="block break-words font-[700] text-[14px] leading-tight">
            {winner ? winner.title || nameOf(winner) : inLanguage(category.name)}
          </b>
          <span
            dir="auto"
            class={`small block break-words ${winner ? '' : 'text-[12px] [font-stretch:84%]'}`}
          >
            {winner ? (
              nameOf(winner)
            ) : (
              <WholeParts of={sentence`${nominees.length} nominees · tap to view`} />
            )}
          </span>
          {featured.isPlayer && <b class={css.mine}>★ You</b>}
          {winner && <Winner />}
        </span>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} class="text-[12px] text-ink-3" />
      </button>
      <ol id={panel} class={isOpen ? 'pb-3' : 'hidden'}>
        {isOpen && nominees.map((nominee, place) => <Row key={place} of={nominee} cover={cover} />)}
      </ol>
    </div>
  );
}

/**
 * Shared by the closed card and the rows, so a winner is marked the same way in both.
 */
const Winner = () => (
  <b class="small whitespace-nowrap text-(--accent)">
    <Icon name="crown" /> Winner
  </b>
);

/** Half a laurel wreath. */
const Laurel = ({ isRight }: { isRight?: boolean }) => (
  <svg
    viewBox="0 0 10 24"
    aria-hidden="true"
    class="h-6 w-2.5 shrink-0 fill-(--accent)"
    style={isRight ? { scale: '-1 1' } : undefined}
  >
    <path d="M9 23C3 20 1 15 2 9l1 .3C2.6 15 4.5 19 9.5 22z" />
    {[4, 9, 14, 19].map((y, place) => (
      <ellipse
        key={y}
        cx={[5, 2.5, 2, 4][place]}
        cy={y}
        rx="1.5"
        ry="3"
        transform={`rotate(${[35, 12, -14, -38][place]} ${[5, 2.5, 2, 4][place]} ${y})`}
      />
    ))}
  </svg>
);

/**
 * A nominee without a title, such as an artist nominated in person, has the name moved up to the
 * bold line. The second line is then left out, as it would only repeat that name.
 */
const Row = ({ of, cover }: { of: SeasonNominee; cover?: string | null }) => (
  <li class={css.nominee} data-won={of.winner}>
    <Face of={of} size={34} cover={cover} />
    <span class="min-w-0 flex-1">
      <b dir="auto" class="block font-[650] leading-tight">
        {of.title || nameOf(of)}
      </b>
      {of.title && (
        <span dir="auto" class="small block">
          {nameOf(of)}
        </span>
      )}
    </span>
    {of.isPlayer && <b class={css.mine}>You</b>}
    {of.winner && <Winner />}
  </li>
);
