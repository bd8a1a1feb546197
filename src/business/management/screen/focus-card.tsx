/*
 * Shows which release the manager works on and to what end, and lets the player change both.
 * FocusCard reads the current target from focus and the goal from the state, and writes them with
 * setFocus and setGoal. Tapping the release opens FocusPicker in a sheet, which saves the chosen
 * key and closes itself. The main button asks for a plan and moves on to the decisions.
 */
import { useState } from 'preact/hooks';
import { searchedBy } from '../../../common/search';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { inLanguage, inSense } from '../../../i18n/in-language';
import { ListSearch } from '../../../music/catalog/list-search';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { RowText } from '../../../ui/row-text';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { Tick } from '../../../ui/tick';
import type { ManagerGoal } from '../record';
import { canWorkOn, focus, nameOf, targets } from '../work/campaign-target';
import { askForPlan, setFocus, setGoal } from '../work/plan';
import { CardTitle, SmallChoice } from './pieces';
import { showTab } from './shown';

const GOALS: readonly (readonly [ManagerGoal, string])[] = [
  ['balanced', 'Balanced'],
  ['hype', 'Build hype'],
  ['community', 'Community engagement'],
];

/** Lets the player choose the release and the goal of the manager's work. */
export function FocusCard() {
  // Can be undefined when there is nothing to work on. The row then has no click handler, no arrow
  // and a text in place of the title, so the picker can't be opened from it.
  const target = focus();
  // The plan is asked for before the tab changes, so the decisions tab can already list what this
  // call adds.
  const prepare = () => {
    askForPlan();
    showTab('tasks');
  };
  // A target may exist that the current manager can't work on. It stays visible as the focus, with
  // a warning below it, rather than being swapped for another release.
  return (
    <section class="card">
      <CardTitle title="Campaign focus" badge="YOUR CHOICE" />
      <div class="relative mt-3 flex items-center gap-3">
        <Cover src={target?.work.coverArt} size={56} />
        <RowText onClick={target && (() => openSheet('Song or album', FocusPicker))}>
          <span class="small block">Song or album</span>
          <span dir="auto" class="line-clamp-2 break-words font-[680] text-[17px] leading-tight">
            {target ? nameOf(target) : inLanguage('Nothing to work on yet')}
          </span>
        </RowText>
        {target && <Icon name="chevron-down" class="text-ink-3 text-small" />}
      </div>
      {target && !canWorkOn(target) && (
        <p class="small mt-3 flex gap-2 text-verdict-modest">
          <Icon name="triangle-exclamation" class="pt-0.5" />
          Your manager can’t work on albums. No campaigns or posts are prepared until you choose a song.
        </p>
      )}
      <p class="small mt-4 mb-1.5">Goal</p>
      <SmallChoice label="Goal" choices={GOALS} chosen={state.management.goal} onChoose={setGoal} fills />
      <p class="small mt-3.5 mb-3">Campaign work is included in salary. Award entry fees are separate.</p>
      <MainButton onClick={prepare}>Prepare this week’s plan</MainButton>
    </section>
  );
}

/**
 * The query lives in this component and is separate from the search of the management page.
 */
function FocusPicker() {
  const [query, setQuery] = useState('');
  // Releases that the manager can't work on are left out. If the current focus is one of them, no
  // row is ticked until the player chooses another.
  const all = targets().filter(canWorkOn);
  const now = focus()?.key;
  const finds = searchedBy(query);
  const found = all.filter(({ work }) => finds(work.title));
  const choose = (key: string) => {
    setFocus(key);
    closeBottomSheet();
  };
  // ListSearch gets the number of releases before the search, so typing doesn't change that
  // number. Rows are matched to the focus by key, because two releases may have the same title.
  return (
    <>
      <ListSearch label="Search your releases" among={all.length} query={query} onSearch={setQuery} />
      <LongList
        items={found}
        {...SONG_ROWS}
        keyOf={({ key }) => key}
        label="Song or album"
        row={({ key, type, work }) => (
          <SongRow
            title={work.title}
            line={`${type} · ${isReleased(work) ? inSense('out', 'released') : 'not out yet'}`}
            cover={work.coverArt}
            isPressed={key === now}
            trailing={<Tick isOn={key === now} />}
            onClick={() => choose(key)}
          />
        )}
      />
    </>
  );
}
