import { Fragment } from 'preact';
import { useState } from 'preact/hooks';
import { untilWeekOfYear } from '../../../common/distance';
import { whyNotPay } from '../../../common/price';
import { awardSeasonYear } from '../../../core/award-year';
import { formatBeside, formatNumber } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { Fold } from '../../../ui/fold';
import { MainButton } from '../../../ui/main-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { SongRow } from '../../../ui/song-row';
import { Tick } from '../../../ui/tick';
import { AWARD_SHOWS, type AwardCategory, type AwardShow } from '../award-shows.data';
import { type Contender, contendersOf } from '../contender';
import { fansWanted } from '../eligibility';
import { entryFee } from '../entries';
import { _aw } from '../palette';
import { strongestFirst } from '../score';
import { _confirmShowSubmission, candidatesFor, type Picks } from '../submissions';
import { type Pages, way } from '../way';
import { bestPicks } from '../worth-entering';
import css from './awards.module.css';
import { Chance } from './chance';

/**
 * Enters the player's works at a show, all of them together. The best chance of each category is ticked, so the player
 * only has to take ticks away.
 */
export function EntryPage({ showId }: Pages['entry']) {
  const show = AWARD_SHOWS.find(({ id }) => id === showId)!;
  const { name, venue, eventWeek, categories } = show;
  const year = awardSeasonYear();
  const contenders = strongestFirst(contendersOf(year));
  const [best] = useState<Picks>(() => bestPicks(show, contenders));
  const [picks, setPicks] = useState<Picks>(best);

  const pick = (category: AwardCategory, { id }: Contender): void => {
    const next = new Map(picks);
    if (sameId(picks.get(category.id), id)) next.delete(category.id);
    else next.set(category.id, id);
    setPicks(next);
  };
  const submit = (): void => {
    if (_confirmShowSubmission(show, picks)) way.begin();
  };

  const open = categories.map((category) => ({
    category,
    candidates: candidatesFor(category, year, contenders),
  }));
  const fitting = open.filter(({ candidates }) => candidates.length > 0);
  const groups = [
    ['Your best chances', fitting.filter(({ category }) => best.has(category.id))],
    ['Also possible', fitting.filter(({ category }) => !best.has(category.id))],
  ] as const;
  const others = open.filter(({ candidates }) => candidates.length === 0);
  const price = entryFee(show);
  return (
    <div style={{ '--accent': _aw(showId).accent }}>
      <ScreenHeader title={name} line={`${venue} · Ceremony ${untilWeekOfYear(eventWeek)}`} />
      <div class="px-edge pt-2">
        <ProgressBar value={picks.size / categories.length} colour="var(--accent)" />
        <p class="small mt-2">
          <b class="text-ink">
            {picks.size}/{categories.length} picked
          </b>{' '}
          · {best.size > 0 ? "Uncheck what you don't want to enter." : 'Choose what you want to enter.'} One
          fee covers everything.
        </p>
        {groups.map(
          ([title, group]) =>
            group.length > 0 && (
              <Fragment key={title}>
                <SectionTitle title={title} />
                {group.map(({ category, candidates }) => (
                  <Category
                    key={category.id}
                    show={show}
                    category={category}
                    candidates={candidates}
                    picked={picks.get(category.id)}
                    onPick={(contender) => pick(category, contender)}
                  />
                ))}
              </Fragment>
            ),
        )}
        {others.length > 0 && (
          <Fold title={sentence`${others.length} you can't enter yet`}>
            {() => (
              <div class="card py-1">
                {others.map(({ category }) => (
                  <SheetRow
                    key={category.id}
                    value={category.name}
                    line={whyNothingFits(category, contenders)}
                  />
                ))}
              </div>
            )}
          </Fold>
        )}
      </div>
      <div class={css.dock}>
        <p class="small mb-2 text-center">
          You have{' '}
          <b class={state.cash >= (price.cash ?? 0) ? 'text-ink' : 'text-down'}>
            {formatBeside(state.cash, price.cash ?? 0)}
          </b>
        </p>
        <div class="rests-first">
          <MainButton
            obstacle={picks.size === 0 ? 'Choose something to enter' : whyNotPay(price)}
            onClick={submit}
          >
            {`Enter ${picks.size === 1 ? '1 category' : `${picks.size} categories`}`}
            {price.cash ? ` · $${formatNumber(price.cash)}` : ''}
          </MainButton>
        </div>
      </div>
    </div>
  );
}

interface CategoryProps {
  show: AwardShow;
  category: AwardCategory;
  /** The best chance first. */
  candidates: readonly Contender[];
  picked: Contender['id'] | undefined;
  onPick: (contender: Contender) => void;
}

/** The work with the best chance, or the one that is picked. The others are a tap away. */
function Category({ show, category, candidates, picked, onPick }: CategoryProps) {
  const [isWhole, showAll] = useState(false);
  const { name, type } = category;
  const chosen = candidates.find(({ id }) => sameId(id, picked));
  const shown = isWhole ? candidates : [chosen ?? candidates[0]!];
  const others = candidates.length - shown.length;
  return (
    <section aria-label={name} class="mb-3">
      <div class="flex min-h-8 items-center justify-between gap-3">
        <h3 class="small min-w-0 font-[640]">{name}</h3>
        {others > 0 && (
          <button
            type="button"
            class="small finger shrink-0 font-[680] text-violet-light"
            onClick={() => showAll(true)}
          >
            {others === 1 ? '1 other' : `${others} others`}
          </button>
        )}
      </div>
      {shown.map((contender) => {
        const isPicked = contender === chosen;
        return (
          <div key={contender.id} class={isPicked ? css.picked : ''}>
            <SongRow
              title={contender.title}
              line={contender.line}
              cover={contender.img}
              isArtist={type === 'artist'}
              isPressed={isPicked}
              onClick={() => onPick(contender)}
              trailing={
                <span class="flex items-center gap-3">
                  <Chance show={show} contender={contender} category={category} />
                  <Tick isOn={isPicked} />
                </span>
              }
            />
          </div>
        );
      })}
    </section>
  );
}

/** The reason why the player has nothing for this category. */
function whyNothingFits(category: AwardCategory, contenders: readonly Contender[]): string {
  const { name, type, genres } = category;
  const fans = fansWanted(category);
  if (state.fans < fans) {
    return sentence`For artists with ${formatNumber(fans)} fans or more. You have ${formatNumber(state.fans)}.`;
  }
  const [genre] = genres ?? [];
  if (genre) return sentence`Release a ${genre} ${type} to become eligible.`;
  const hasReleased = contenders.some((each) => each.type === type);
  if (hasReleased && type === 'artist') {
    return sentence`Your artist profile does not meet the requirements for ${name}.`;
  }
  return hasReleased && type === 'song'
    ? 'You need a song with a guest.'
    : sentence`Only music released in ${awardSeasonYear()} can be submitted.`;
}
