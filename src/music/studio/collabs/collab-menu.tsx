/*
 * Lets the player search the pool of artists and ask one to join the song. The page reads the
 * shared session, filters the pool by tier and text, and groups what is left by tier into long
 * lists. Each row works out for itself whether its artist is already added or still out of reach.
 * Tapping an open row leads to the studio session and starts the talks there, while the pen opens
 * the renaming of that artist.
 */
import { useMemo, useState } from 'preact/hooks';
import { searchedBy } from '../../../common/search';
import { CHART_DATA } from '../../../core/chart-world';
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import type { RosterTier } from '../../../data/collab-roster.data';
import { inBothLanguages, inSense } from '../../../i18n/in-language';
import { Avatar } from '../../../ui/avatar';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { Page } from '../../../ui/page';
import { ProgressBar } from '../../../ui/progress-bar';
import { RowText } from '../../../ui/row-text';
import { SearchField } from '../../../ui/search-field';
import { SectionTitle } from '../../../ui/section-title';
import { SignButton } from '../../../ui/sign-button';
import { useLive } from '../../../ui/use-live';
import { collabName } from '../../../world/artists/collab-names';
import { buildFullCollabPool, COLLAB_TIERS, type CollabCandidate } from '../../../world/artists/collab-pool';
import { MOST_GUESTS } from '../../catalog/guest-lists';
import { guestEffect } from '../effect';
import { type Session, session } from '../session';
import { openRenameCollab } from './collab-rename';
import { attemptCollabNegotiation, eagerness } from './collab-talks';

/** The fee that fills the bar. */
const HIGHEST_FEE = 12_000_000;

/**
 * 'All' is no tier of its own, so both the filter and the section headings test for it separately.
 */
const TABS = ['All', ...COLLAB_TIERS] as const;

/** Lets the player choose a guest for the song. */
export function CollabMenu() {
  const made = useLive(session);
  const [search, setSearch] = useState('');
  const [tier, setTier] = useState<RosterTier | 'All'>('All');
  // Some artists name a new fee every time the pool is built, so keep it.
  const pool = useMemo(buildFullCollabPool, [search, tier, state.artistRenames]);
  // Keyed by the name collabName gives, because rows look their artist up by the name shown. It is
  // rebuilt with the pool, so a rename reaches both. An artist outside the chart data has no entry
  // and gets undefined.
  const fans = useMemo(
    () => new Map(CHART_DATA.artists.map(({ name, totalFans }) => [collabName(name), totalFans])),
    [pool],
  );
  // This must stay below the hooks, which have to run in the same order on every drawing, with or
  // without a session.
  if (!made) return null;

  const finds = searchedBy(search);
  const found = pool.filter(
    (artist) =>
      (tier === 'All' || artist.tier === tier) && finds(artist.name, () => inBothLanguages(artist.genre)),
  );
  // Groups keep the order of COLLAB_TIERS, and empty ones are dropped. That way no heading stands
  // over nothing, and no groups at all means that nothing was found.
  const groups = COLLAB_TIERS.map((name) => ({
    name,
    artists: found.filter((artist) => artist.tier === name),
  })).filter(({ artists }) => artists.length > 0);

  // Rounds to one decimal: 2.34 becomes 23.4, then 23, then 2.3. A gain of 0.04 ends as 0, and the
  // note about quality is then hidden.
  const gain = Math.round(guestEffect(made).quality * 10) / 10;
  // The count of available artists is that of the whole pool, not of the search result. Rows are
  // keyed by origName, so a renamed artist keeps the same key.
  return (
    <Page
      title="Featured Artists"
      trailing={
        <span class="whitespace-nowrap">
          {made.collabs.length}/{MOST_GUESTS} added
        </span>
      }
      top={
        <>
          <p class="small mb-3 text-center">
            {pool.length} artists available
            {gain > 0 && (
              <>
                {' · '}
                <span class="text-up">+{gain} quality</span> each
              </>
            )}
          </p>
          <SearchField label="Search by name or genre..." value={search} onInput={setSearch} />
          <div class="side-scroll mt-2">
            {TABS.map((name) => (
              <Chip key={name} isOn={name === tier} onClick={() => setTier(name)}>
                {inSense(name, 'of artists')}
              </Chip>
            ))}
          </div>
        </>
      }
      list={`${tier} ${search}`}
    >
      {groups.length === 0 && <EmptyState icon="user-slash" title="No artists found" />}
      {groups.map(({ name, artists }) => (
        <section key={name}>
          {tier === 'All' && <SectionTitle title={inSense(name, 'of artists')} aside={artists.length} />}
          <LongList
            items={artists}
            rowHeight={80}
            keyOf={({ origName }) => origName}
            label={name}
            row={(artist) => <Candidate artist={artist} made={made} fans={fans.get(artist.name)} />}
          />
        </section>
      ))}
    </Page>
  );
}

interface CandidateProps {
  artist: CollabCandidate;
  /**
   * Tells the row whether its artist is already a guest.
   */
  made: Session;
  /** They will hear the song, too, so this is what the fee buys. */
  fans: number | undefined;
}

function Candidate({ artist, made, fans }: CandidateProps) {
  // The row shows and compares name, but renaming starts from origName.
  const { name, origName, price, requiredBuzz, genre, pic } = artist;
  const isAdded = made.collabs.some((guest) => guest.name === name);
  // Reaching the mark is enough: at 50 buzz an artist who requires 50 is open, at 49 locked.
  const isLocked = state.buzz < requiredBuzz;
  // Changes to the session page before the talks start, so what they bring up is not followed by a
  // change of page.
  const ask = () => {
    open('studio-session');
    attemptCollabNegotiation(artist);
  };
  // An added or locked artist gets no click handler, so ask cannot run for them. A fee above the
  // player's cash only dims the figure and leaves the row tappable. The bar shows the fee as a
  // share of HIGHEST_FEE, so 3,000,000 fills a quarter of it. Without known fans, or with 0, the
  // line ends after the genre.
  return (
    <div class="relative flex h-full items-center gap-3">
      <span class="relative shrink-0 leading-none">
        <Avatar name={name} picture={pic} size={46} class={isLocked ? 'opacity-45' : ''} />
        {isAdded && <Badge>ADDED</Badge>}
        {isLocked && <Badge>LOCKED</Badge>}
      </span>
      <RowText onClick={isAdded || isLocked ? undefined : ask}>
        <span
          dir="auto"
          class={`block truncate font-[640] leading-[1.2] large-text:line-clamp-2 large-text:whitespace-normal ${isLocked ? 'text-ink-2' : ''}`}
        >
          {name}
        </span>
        <span class="small block truncate">
          {genre}
          {isLocked ? ` · ${requiredBuzz} Buzz needed` : fans ? ` · ${formatCompact(fans)} fans` : ''}
        </span>
        {/* The fee stands beside its bar, which says how high it is among all fees. */}
        <span class="mt-1 flex items-center gap-2 text-[13px] leading-none">
          <ProgressBar
            value={price / HIGHEST_FEE}
            label={inSense('Fee', 'of an artist')}
            class="h-1 max-w-16"
          />
          <b class={`font-[640] ${price > state.cash ? 'text-ink-3' : ''}`}>{formatMoney(price)}</b>
        </span>
      </RowText>
      <span class="row-end bar-text">
        <Hype of={eagerness(artist)} />
      </span>
      <SignButton
        icon="pen"
        label={`Rename ${name}`}
        class="finger -mr-2 size-8 text-[13px] text-ink-3 active:text-ink"
        onClick={() => openRenameCollab(origName)}
      />
    </div>
  );
}

/**
 * Placed absolutely, so it needs a parent with relative position, which here is the span around
 * the avatar.
 */
function Badge({ children }: { children: string }) {
  return (
    <span class="bar-text -bottom-1.5 -translate-x-1/2 absolute left-1/2 rounded-full bg-riser px-1.5 py-[3px] font-bold text-[8px] text-ink-2 leading-none tracking-wider ring-2 ring-night">
      {children}
    </span>
  );
}

function Hype({ of }: { of: number }) {
  // Checked from the top down, so each limit belongs to the better colour: 85 is the best, 84 and
  // 65 are gold, 64 and 45 modest, and 44 the lowest.
  const colour =
    of >= 85 ? 'text-up' : of >= 65 ? 'text-gold' : of >= 45 ? 'text-verdict-modest' : 'text-down';
  return (
    <span class="small block whitespace-nowrap">
      <b class={colour}>{of}</b> hype
    </span>
  );
}
