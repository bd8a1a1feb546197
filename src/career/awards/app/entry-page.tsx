import { useState } from 'preact/hooks';
import { untilWeekOfYear } from '../../../common/distance';
import { whyNotPay } from '../../../common/price';
import { awardSeasonYear } from '../../../core/award-year';
import { formatBeside, formatNumber } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { Fold } from '../../../ui/fold';
import { Growing } from '../../../ui/growing';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { SheetRow } from '../../../ui/sheet-row';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { Tick } from '../../../ui/tick';
import { AWARD_SHOWS, type AwardCategory } from '../award-shows.data';
import { type Contender, contendersOf } from '../contender';
import { fansWanted } from '../eligibility';
import { entryFee } from '../entries';
import { _aw } from '../palette';
import { _confirmShowSubmission, candidatesFor, type Picks } from '../submissions';
import { type Pages, way } from '../way';
import css from './awards.module.css';

/** Enters the player's works at a show, all of them together. */
export function EntryPage({ showId }: Pages['entry']) {
  const show = AWARD_SHOWS.find(({ id }) => id === showId)!;
  const { name, venue, eventWeek, categories } = show;
  const year = awardSeasonYear();
  const contenders = contendersOf(year);
  const [picks, setPicks] = useState<Picks>(new Map());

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
          · One fee covers everything.
        </p>
        <p class="small mt-2 mb-4">
          Pick one entry per category. You don't have to enter every category — leave any blank to skip it.
        </p>
        <Growing onePhone={2}>
          {fitting.map(({ category, candidates }) => (
            <Category
              key={category.id}
              category={category}
              candidates={candidates}
              picked={picks.get(category.id)}
              onPick={(contender) => pick(category, contender)}
            />
          ))}
        </Growing>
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
  category: AwardCategory;
  candidates: readonly Contender[];
  picked: Contender['id'] | undefined;
  onPick: (contender: Contender) => void;
}

const Category = ({ category: { name, type }, candidates, picked, onPick }: CategoryProps) => (
  <section aria-label={name} class="mb-3">
    <h3 class="small font-[640]">{name}</h3>
    <LongList
      items={candidates}
      {...SONG_ROWS}
      keyOf={({ id }) => id}
      row={(contender) => {
        const isPicked = sameId(contender.id, picked);
        return (
          <div class={isPicked ? css.picked : ''}>
            <SongRow
              title={contender.title}
              line={contender.line}
              cover={contender.img}
              isArtist={type === 'artist'}
              isPressed={isPicked}
              onClick={() => onPick(contender)}
              trailing={<Tick isOn={isPicked} />}
            />
          </div>
        );
      }}
    />
  </section>
);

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
