import { useState } from 'preact/hooks';
import { untilWeekOfYear } from '../../../common/distance';
import { whyNotPay } from '../../../common/price';
import { awardSeasonYear } from '../../../core/award-year';
import { formatBeside, formatMoney, formatNumber } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { state } from '../../../core/state';
import { MainButton } from '../../../ui/main-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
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
import { likelyPicks } from '../worth-entering';
import css from './awards.module.css';
import { Chance } from './chance';

/** Lets the player choose a work for each category of a show, and enter all of them together. */
export function EntryPage({ showId }: Pages['entry']) {
  const show = AWARD_SHOWS.find(({ id }) => id === showId)!;
  const { name, venue, eventWeek, cost, categories } = show;
  const contenders = strongestFirst(contendersOf(awardSeasonYear()));
  const [picks, setPicks] = useState<Picks>(() => likelyPicks(show, contenders));

  const pick = (category: AwardCategory, { id }: Contender): void => {
    const next = new Map(picks);
    if (sameId(picks.get(category.id), id)) next.delete(category.id);
    else next.set(category.id, id);
    setPicks(next);
  };
  const submit = (): void => {
    if (_confirmShowSubmission(show, picks)) way.begin();
  };

  return (
    <div style={{ '--accent': _aw(showId).accent }}>
      <ScreenHeader
        title={name}
        line={`${venue} · Ceremony ${untilWeekOfYear(eventWeek)}`}
        trailing={
          <span class="text-right">
            <b class="block text-[14px] text-ink">{formatMoney(cost)}</b>
            Entry Fee
          </span>
        }
      />
      <div class="px-edge pt-2">
        <ProgressBar value={picks.size / categories.length} colour="var(--accent)" />
        <p class="small mt-2">
          <b class="text-ink">
            {picks.size}/{categories.length} picked
          </b>{' '}
          · Pick one entry per category. You don't have to enter every category — leave any blank to skip it.
        </p>
        {categories.map((category) => (
          <Category
            key={category.id}
            show={show}
            category={category}
            candidates={candidatesFor(category, awardSeasonYear(), contenders)}
            picked={picks.get(category.id)}
            onPick={(contender) => pick(category, contender)}
          />
        ))}
      </div>
      <div class={css.dock}>
        <p class="small mb-2 flex justify-between">
          <span>
            Balance:{' '}
            <b class={state.cash >= cost ? 'text-up' : 'text-down'}>{formatBeside(state.cash, cost)}</b>
          </span>
          <span>
            Fee: <b class="text-ink">{formatBeside(cost, state.cash)}</b>
          </span>
        </p>
        <div class="rests-first">
          <MainButton
            obstacle={picks.size === 0 ? 'Pick an entry first' : whyNotPay(entryFee(show))}
            onClick={submit}
          >
            Submit Entry Package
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

const TYPES = { song: 'Song', project: 'Album', video: 'Video', artist: 'Artist' } as const;
/** In a long career, only the strongest works are shown at first. */
const AT_FIRST = 4;

function Category({ show, category, candidates, picked, onPick }: CategoryProps) {
  const [isWhole, showAll] = useState(false);
  const { name, type, desc } = category;
  const chosen = candidates.find(({ id }) => sameId(id, picked));
  const shown = isWhole ? candidates : candidates.slice(0, AT_FIRST);
  return (
    <section aria-label={name} class="mt-7">
      <div class="flex items-baseline gap-3">
        <h2 class="min-w-0 flex-1 font-[720] text-[17px] leading-tight">{name}</h2>
        <span class={`small shrink-0 ${chosen ? 'font-[680] text-(--accent)' : ''}`}>
          {chosen ? `✓ ${shortTitle(chosen.title)}` : 'Not picked'}
        </span>
      </div>
      <p class="small mt-0.5 mb-2">
        {TYPES[type]} · {desc}
      </p>
      {candidates.length === 0 && <NothingFits category={category} />}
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
                  <Chance show={show} contender={contender} />
                  <Tick isOn={isPicked} />
                </span>
              }
            />
          </div>
        );
      })}
      {candidates.length > shown.length && (
        <button
          type="button"
          class="small -mb-4 min-h-11 font-[680] text-violet-light"
          onClick={() => showAll(true)}
        >
          {candidates.length - shown.length} more
        </button>
      )}
    </section>
  );
}

const shortTitle = (title: string): string => (title.length > 16 ? `${title.slice(0, 16)}…` : title);

function NothingFits({ category }: { category: AwardCategory }) {
  const { type, genres } = category;
  const fans = fansWanted(category);
  if (state.fans < fans) {
    return (
      <p class="small mt-2 rounded-tile bg-stage p-3">
        For artists with {formatNumber(fans)} fans or more.
        <br />
        {formatNumber(state.fans)} know you so far.
      </p>
    );
  }
  const kind = genres ? `${genres.join('/')} ${type}` : type;
  return (
    <p class="small mt-2 rounded-tile bg-stage p-3">
      No eligible {kind}s for this award year.
      <br />
      {genres
        ? `Release a ${genres[0]} ${type} to become eligible.`
        : `Only music released in ${awardSeasonYear()} can be submitted.`}
    </p>
  );
}
