/*
 * Draws the search page and, once the details of a result are loaded, its review instead. Neither
 * component keeps search state of its own: both read finder through useLive, while typing,
 * switching tabs and submitting call functions that replace that state. What is drawn therefore
 * follows from finder alone.
 */
import { useEffect, useRef } from 'preact/hooks';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { LongList } from '../../ui/long-list';
import { Page } from '../../ui/page';
import { Pill } from '../../ui/pill';
import { SearchField } from '../../ui/search-field';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { backToMatches, closeFinder, finder, leaveFinder, search, selectKind, typeQuery } from './finder';
import { Match } from './match';
import { Review } from './review';

const KINDS = [
  ['song', 'Songs'],
  ['album', 'Albums'],
] as const;

/** The search for a real song or album. */
export function AutoMusic() {
  const { kind, chosen, tapped, matches, status, isBusy, isFruitless } = useLive(finder);
  // The effect returns leaveFinder as its cleanup, so it runs when the page goes away, and an
  // answer that arrives later changes nothing.
  useEffect(() => leaveFinder, []);
  // Past this line, a tapped result is either still loading or has failed. Loading shows an empty
  // list. A failure shows just that row, so that another tap tries again, and the pill leads back
  // to the matches.
  if (chosen) return <Review item={chosen} />;
  // While details load, nothing else can be chosen.
  const shown = !tapped ? matches : isBusy ? [] : [tapped];
  return (
    <Page
      title="Auto Music"
      closes="Close Auto Music"
      onBack={closeFinder}
      top={
        <>
          <SegmentedTabs label="What to look for" tabs={KINDS} current={kind} onChange={selectKind} />
          <SearchForm />
          <div role="status" class="small mt-3 flex min-h-5 items-center justify-center gap-2 text-center">
            {isBusy && <Icon name="circle-notch" class="animate-spin text-violet-light" />}
            {isFruitless ? <EmptyState icon="magnifying-glass" title={status} /> : status}
          </div>
        </>
      }
      list={`${kind} ${tapped?.id}`}
    >
      {tapped && !isBusy && (
        <Pill class="mb-2" onClick={backToMatches}>
          ← Search results
        </Pill>
      )}
      <LongList
        items={shown}
        rowHeight={80}
        keyOf={({ id }) => id}
        label="Matches"
        row={(item) => <Match item={item} />}
      />
    </Page>
  );
}

function SearchForm() {
  const { kind, query } = useLive(finder);
  const form = useRef<HTMLFormElement>(null);
  // Runs once, when the form first appears, so that the player can type at once. Later changes of
  // the query don't move the focus.
  useEffect(() => form.current?.querySelector('input')?.focus(), []);
  return (
    <form
      ref={form}
      class="mt-2.5 flex gap-2"
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and load the page anew.
        event.preventDefault();
        // Closes the keyboard, which would hide the results.
        form.current?.querySelector('input')?.blur();
        // Nothing waits for the result, because search turns a failed request into a status line.
        void search();
      }}
    >
      <SearchField
        id="am-query"
        class="min-w-0 flex-1"
        label={kind === 'song' ? 'Search songs or artists' : 'Search albums or artists'}
        value={query}
        onInput={typeQuery}
      />
      <button
        type="submit"
        aria-label="Search catalogue"
        class="grid size-12 shrink-0 place-items-center rounded-tile bg-violet text-white active:opacity-70"
      >
        <Icon name="magnifying-glass" class="text-[18px]" />
      </button>
    </form>
  );
}
