/*
 * Builds the player's profile page from the state, the rich list and the texts of profile-facts.
 * ProfileView asks for the place once and hands it to the header, the editor's notes and, through
 * the header, the text to share, so all three name the same number. The wealth history and the
 * quote have their own sources, and only the history keeps something of its own: which point was
 * tapped. Changing the quote happens in a sheet, which writes to the state and asks for an update
 * of the page.
 */
import { useState } from 'preact/hooks';
import { now } from '../../core/clock';
import { orZero } from '../../core/numbers';
import { showToast } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { copyText } from '../../platform/share';
import { openPaperSheet } from '../../shell/overlays/sheet';
import { Avatar } from '../../ui/avatar';
import { FactList } from '../../ui/fact-list';
import { SignButton } from '../../ui/sign-button';
import { inMillions, onCurve, onProfile } from './amounts';
import css from './forbs.module.css';
import { didYouKnow, editorsNotes, releasedProjects, totalStreams, weeklyChange } from './profile-facts';
import { quote } from './quote';
import { QuoteEditor } from './quote-editor';
import { ageOfPlayer, homeOfPlayer, richList } from './rich-list';
import { Trend } from './trend';
import { wealthHistory } from './wealth-history';
import { WealthLine } from './wealth-line';

/** The magazine's profile of the player. */
export function ProfileView() {
  const { name, avatar, week } = state;
  // The place is known even when the player isn't printed, so the page can say #73 although the
  // list ends at 50.
  const { place } = richList();
  return (
    <>
      {avatar ? (
        <img src={avatar} alt="" class={css.portrait} draggable={false} />
      ) : (
        <div class="grid place-items-center bg-riser py-12">
          <Avatar name={name} size={160} />
        </div>
      )}
      <Worth place={place} />

      <Part title="From the Editor" isMarked>
        <p class="small mt-1">Last Updated Week {week || 1}</p>
        <ul class="mt-3 list-disc space-y-2 pl-5 text-[15px] leading-relaxed">
          {editorsNotes(place).map((note) => (
            <li key={note}>{note}</li>
          ))}
        </ul>
      </Part>

      <History />
      <PersonalStats />

      <Part title="Did you know">
        <p class="mt-3 text-[15px] leading-relaxed">{didYouKnow()}</p>
      </Part>

      <Part title="In Their Own Words">
        <blockquote id="forbs-quote-display" dir="auto" class={`${css.quote} mt-5`}>
          {quote()}
        </blockquote>
        <hr class="mx-auto mt-4 w-12 border-[#0a58ca] border-t-2" />
        <p dir="auto" class="mt-3 text-center font-[700]">
          {name}
        </p>
        <button
          type="button"
          class="mx-auto mt-4 block min-h-11 rounded-full border border-black px-6 font-[700]"
          onClick={() => openPaperSheet(() => '#ffffff', 'In Their Own Words', QuoteEditor)}
        >
          Edit Quote
        </button>
      </Part>
    </>
  );
}

/**
 * An empty genre counts as missing too. The header and the personal stats share this fallback, and
 * the first of the editor's notes uses the same word, while the rich list falls back to "Music".
 */
const genre = (): string => state.genre || 'Pop';

/** The day on the phone, as "3/7/26". */
function today(): string {
  // This is the clock that wealthHistory reads too, so the date in the header and the last year on
  // the line belong together.
  const day = new Date(now());
  // Months count from zero in JavaScript, hence the 1. Nothing is padded, and only the last two
  // digits of the year stay: 2026 becomes "26".
  return `${day.getMonth() + 1}/${day.getDate()}/${String(day.getFullYear()).slice(-2)}`;
}

/** The player's name, what they own, and their place on the rich list. */
const Worth = ({ place }: { place: number }) => (
  <section class="px-edge pt-5">
    <Heading>Profile</Heading>
    <h2 dir="auto" class={`${css.serif} mt-4 text-[38px]`}>
      {state.name}
    </h2>
    <p class="mt-1 text-ink-2">{sentence`Artist, ${genre()}`}</p>
    <div class="mt-5 flex flex-wrap items-end gap-x-6 gap-y-3">
      <div>
        <p class={`${css.serif} text-[44px]`}>{onProfile(orZero(state.netWorth))}</p>
        <LastWeek />
      </div>
      <div class="small">
        <p>Real Time Net Worth</p>
        <p>{sentence`as of ${today()}`}</p>
        <p class="font-[700] text-[#0a58ca]">{sentence`#${place} in music today`}</p>
      </div>
    </div>
    <div class="mt-4 flex items-center justify-between">
      <p class={`${css.spaced} text-ink-2`}>CORVANTA · WEEK {state.week || 1}</p>
      <SignButton
        icon="share-nodes"
        label="Share this profile"
        class="rounded-full bg-riser"
        onClick={() => share(place)}
      />
    </div>
  </section>
);

function PersonalStats() {
  // One country serves as both residence and citizenship. The age beside them grows by one every
  // 52 weeks, so a player who began at 18 is 20 in week 110, while "Career Start" stays at 18.
  const home = homeOfPlayer();
  return (
    <Part title="Personal Stats">
      <FactList
        class="mt-2"
        facts={[
          ['Age', ageOfPlayer()],
          ['Source of Wealth', sentence`${genre()}, Self Made`],
          ['Self-Made Score', SELF_MADE],
          ['Philanthropy Score', PHILANTHROPY],
          ['Residence', home],
          ['Citizenship', home],
          ['Genre', genre()],
          ['Career Start', sentence`Age ${state.startingAge ?? 18}`],
          ['Total Streams', inMillions(totalStreams())],
          ['Albums Released', releasedProjects()],
        ]}
      />
    </Part>
  );
}

async function share(place: number): Promise<void> {
  // The text is put together before the wait, so it holds the place and fortune from the moment of
  // the tap, even if the game moves on meanwhile.
  const text = `${state.name}: #${place} on the Forbs music rich list, worth ${onProfile(orZero(state.netWorth))}`;
  const outcome = await copyText(text);
  // Only the outcome "copied" counts as success; any other gets the second message.
  if (outcome === 'copied') showToast('Shared!', 'Profile link copied 🎤', 'success');
  else showToast('Share unavailable', 'Could not copy the profile.');
}

/** Out of ten. Every career in this game begins with next to nothing, and no one can give money away. */
const SELF_MADE = 8;
const PHILANTHROPY = 1;

function LastWeek() {
  const { amount, share } = weeklyChange();
  // Without cash, or with debts, the estimate isn't above zero, and the line stays neutral instead
  // of showing a loss.
  if (amount <= 0) {
    return (
      <p class="mt-1 text-ink-2">
        <Trend change={0} /> No change
      </p>
    );
  }
  // The amount is above zero here, so handing it to Trend as the change gives the upward arrow.
  // The share is already text with two decimals.
  return (
    <p class="mt-1 font-[700] text-up">
      <Trend change={amount} /> {onProfile(amount)} ({share}%)
    </p>
  );
}

/**
 * Pure decoration, hidden from screen readers, which would otherwise read a stray letter before
 * the heading.
 */
const Mark = () => (
  <span aria-hidden="true" class={css.mark}>
    F
  </span>
);

const Heading = ({ children }: { children: string }) => (
  <p class="flex items-center gap-3">
    <Mark />
    <span class={css.spaced}>{children}</span>
  </p>
);

interface PartProps {
  title: string;
  isMarked?: boolean;
  children: preact.ComponentChildren;
}

/**
 * The common frame of the sections below the header, which keeps their borders, spacing and level
 * of heading alike.
 */
const Part = ({ title, isMarked, children }: PartProps) => (
  <section class="mt-8 border-line border-t px-edge pt-6">
    <h3 class={`${css.serif} flex items-center gap-3 text-[24px]`}>
      {isMarked && <Mark />}
      {title}
    </h3>
    {children}
  </section>
);

/** A tap on a point says how much it was. */
function History() {
  // Null means that nothing has been tapped. Zero can't stand for that, as it is the index of the
  // oldest year.
  const [shown, show] = useState<number | null>(null);
  // Each tap renders this again. The earlier years hold still because wealthHistory remembers its
  // estimates, and only the last point follows today's net worth. In week 104 two years have been
  // played, which makes three points.
  const years = wealthHistory();
  const chosen = shown === null ? undefined : years[shown];
  // WealthLine gets the worths in the order of the years and calls back with the same index, so a
  // button, its label and the revealed amount belong to one year. Sorting or filtering only one of
  // the two would mix them up.
  return (
    <Part title="Wealth History">
      <p class={`${css.spaced} mt-1 text-ink-2`}>TAP TO REVEAL NET WORTH BY YEAR</p>
      <p id="forbs-wealth-tip" aria-live="polite" class="mt-2 min-h-6 font-[700]">
        {chosen && sentence`${onCurve(chosen.worth)} (${chosen.year})`}
      </p>
      <WealthLine
        values={years.map(({ worth }) => worth)}
        point={(index, left, top) => (
          <>
            <button
              key={index}
              type="button"
              aria-label={String(years[index]!.year)}
              aria-pressed={index === shown}
              class={css.dot}
              style={{ left: `${left}%`, top: `${top}%` }}
              onClick={() => show(index)}
            />
            <span class={css.year} style={{ left: `${left}%` }}>
              {years[index]!.year}
            </span>
          </>
        )}
      />
    </Part>
  );
}
