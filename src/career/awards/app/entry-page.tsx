/*
 * Lets the player fill in a whole entry form for one show, with at most one work for each
 * category, and submits it in one go. EntryPage owns the picks and works out the contenders of the
 * season. Each Category only gets its candidates and the current pick, and reports taps back
 * through onPick. Nothing leaves the page's own state until the submit button passes the picks to
 * _confirmShowSubmission.
 */
import { useState } from 'preact/hooks';
import { awardSeasonYear } from '../../../core/award-year';
import { firstLetters, formatMoney, withArticle } from '../../../core/format';
import { sameId } from '../../../core/ids';
import type { AwardedWork } from '../../../core/record/stage';
import { state } from '../../../core/state';
import { inLanguage, inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Growing } from '../../../ui/growing';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { Tick } from '../../../ui/tick';
import { WholeParts } from '../../../ui/whole-parts';
import { AWARD_SHOWS, type AwardCategory } from '../award-shows.data';
import { type Contender, contendersOf } from '../contender';
import { _aw } from '../palette';
import { _confirmShowSubmission, candidatesFor, type Picks } from '../submissions';
import { type Pages, way } from '../way';
import css from './awards.module.css';

/** Enters the player's works at a show, all of them together. */
export function EntryPage({ showId }: Pages['entry']) {
  // The assertion relies on the route carrying the id of a show in AWARD_SHOWS. With an unknown
  // id, the destructuring on the next line would throw.
  const show = AWARD_SHOWS.find(({ id }) => id === showId)!;
  const { name, venue, eventWeek, categories, cost } = show;
  const year = awardSeasonYear();
  // Collected once per render and shared by all categories, so candidatesFor only has to narrow
  // the same list down for each of them.
  const contenders = contendersOf(year);
  // Maps the id of a category to the id of the chosen contender. A skipped category has no key at
  // all, so the size of the map is the number of filled categories: 3 keys out of 12 categories
  // fill a quarter of the progress bar.
  const [picks, setPicks] = useState<Picks>(new Map());

  const pick = (category: AwardCategory, { id }: Contender): void => {
    // A copy, because the state setter compares by reference. Changing the old map and setting it
    // again would not draw the page anew.
    const next = new Map(picks);
    // A second tap on the same work takes the pick back, while a tap on another one replaces it.
    // If a category holds work 7, tapping 7 removes the key and tapping 9 sets it to 9, so there
    // is never more than one pick per category.
    if (sameId(picks.get(category.id), id)) next.delete(category.id);
    else next.set(category.id, id);
    setPicks(next);
  };
  const submit = (): void => {
    // Has to come before the navigation: if it throws, the next line isn't reached, and the page
    // stays open with the picks intact.
    _confirmShowSubmission(show, picks);
    way.begin();
  };

  // Used here for the balance and its colour. Cash equal to the fee counts as enough.
  const { cash } = state;
  return (
    <div style={{ '--accent': _aw(showId).accent }}>
      <ScreenHeader
        title={name}
        line={`${venue} · Ceremony Wk ${eventWeek}`}
        trailing={
          <span class="text-right leading-tight">
            <b class="block text-ink">{formatMoney(cost)}</b>
            {inSense('Entry Fee', 'an award')}
          </span>
        }
      />
      <div class="px-edge pt-2">
        <ProgressBar value={picks.size / categories.length} colour="var(--accent)" />
        <p class="small mt-2 font-[680] text-ink">
          {picks.size}/{categories.length} picked
        </p>
        <p class="small mt-2 mb-4">
          Pick one entry per category. You don't have to enter every category — leave any blank to skip it.
        </p>
        <Growing onePhone={2}>
          {categories.map((category) => (
            <Category
              key={category.id}
              category={category}
              candidates={candidatesFor(category, year, contenders)}
              picked={picks.get(category.id)}
              onPick={(contender) => pick(category, contender)}
            />
          ))}
        </Growing>
      </div>
      <div class={css.dock}>
        <p class="small mb-2 flex justify-between">
          <span>
            Balance: <b class={cash >= cost ? 'text-up' : 'text-down'}>{formatMoney(cash)}</b>
          </span>
          <span>
            Fee: <b class="text-ink">{formatMoney(cost)}</b>
          </span>
        </p>
        <div class="rests-first">
          <MainButton onClick={submit}>Submit Entry Package</MainButton>
        </div>
      </div>
    </div>
  );
}

interface CategoryProps {
  category: AwardCategory;
  candidates: readonly Contender[];
  /**
   * The id only, not the contender. Undefined while nothing is picked for this category.
   */
  picked: Contender['id'] | undefined;
  onPick: (contender: Contender) => void;
}

/**
 * The word shown to the player for each type of work. A project is presented as an album, although
 * the code and the data keep calling it a project.
 */
const TYPES: Record<AwardedWork, string> = {
  song: 'Song',
  project: 'Album',
  video: 'Video',
  artist: 'Artist',
};

function Category({ category, candidates, picked, onPick }: CategoryProps) {
  const { name, type, desc } = category;
  // Turns the picked id back into a contender to get at its title. If no candidate matches, the
  // result is undefined and the heading says that nothing is picked.
  const choice = candidates.find(({ id }) => sameId(id, picked));
  return (
    <section aria-label={name} class="mb-6">
      <div class="flex items-center gap-3">
        <span class="min-w-0 flex-1">
          <h3 class="font-[680]">{name}</h3>
          <span class="small block">
            {inLanguage(TYPES[type])} · {inLanguage(desc)}
          </span>
        </span>
        <span dir="auto" class={`small shrink-0 font-[680] ${choice ? 'text-(--accent)' : ''}`}>
          {choice ? `✓ ${shortened(choice.title)}` : inLanguage('Not picked')}
        </span>
      </div>
      {candidates.length === 0 && <Nothing category={category} />}
      <LongList
        items={candidates}
        {...SONG_ROWS}
        keyOf={({ id }) => id}
        row={(contender) => {
          // Comparing the objects themselves is enough, since the choice was found in the same
          // array that supplies the rows.
          const isPicked = contender === choice;
          return (
            <div class={`${css.candidate} ${isPicked ? css.picked : ''}`}>
              <SongRow
                title={contender.title}
                line={<WholeParts of={contender.line} />}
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
}

function shortened(title: string): string {
  // Comparing the result with the full title tells whether anything was cut off. Only a title that
  // really lost letters gets the ellipsis, and one that comes back unchanged is shown as it is.
  const start = firstLetters(title, 16);
  return start === title ? title : `${start}…`;
}

/** What the player needs for a category that none of their works fits. */
function Nothing({ category: { type, name, genres = [] } }: { category: AwardCategory }) {
  // The first genre serves as the example in the advice, while the line above it names them all.
  // With the genres Rap and Trap, the first line says "Rap/Trap" and the advice asks for Rap
  // alone. Without genres this is undefined, and both lines fall back to their general wording.
  const [genre] = genres;
  return (
    <p class="small mt-2">
      {genre
        ? sentence`No eligible ${genres.join('/')} ${`${type}s`} for this award year.`
        : sentence`No eligible ${`${type}s`} for this award year.`}
      <br />
      {type === 'artist'
        ? sentence`Your artist profile does not meet the requirements for ${name}.`
        : genre
          ? sentence`Release ${withArticle(genre)} ${type} to become eligible.`
          : sentence`Only music released in ${awardSeasonYear()} can be submitted.`}
    </p>
  );
}
