/*
 * Draws the panel of one signed artist from the current state and connects its buttons to the
 * roster functions. `ArtistView` finds the label and the artist once and passes both down to the
 * smaller panels, which work out their own figures on each render. Other screens are opened
 * through `instead`, which leaves this panel first. The actions at the bottom change the artist
 * and then go back to the roster tab.
 */
import { counted } from '../../../common/counted';
import { AGE_YEAR } from '../../../core/calendar';
import { within } from '../../../core/numbers';
import { open } from '../../../core/page';
import type { OwnedLabel, RosterArtist } from '../../../core/record/own-label';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { confirmSheet } from '../../../shell/overlays/question';
import { stepOut } from '../../../shell/router/path';
import { Avatar } from '../../../ui/avatar';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { SheetRow } from '../../../ui/sheet-row';
import { canTalk, lblTermColor, lblTermLabel, lblWeeksLeft } from '../contracts';
import { artistNamed } from '../inbox';
import { owedBy, STANDARD_SPLIT } from '../money';
import { lblMoney, lblNum } from '../money-text';
import { donePart, projectOf, STAGES } from '../projects';
import { CAMPAIGN, lblConfirmDrop, lblInvest, lblRenegotiate, lblRenewContract } from '../roster';
import { LBL_STREAM_RATE } from '../tables.data';
import { GoButton, MoodWord, Panel, Room, TermLeft } from './room';

/**
 * Actions end here and not on the panel, which may belong to an artist who has just left.
 */
const toRoster = () => open('openMyLabel', { tab: 'artists' });

/** Opens something in the place of the artist's panel. */
const instead: typeof open = (...screen) => {
  // Stepping out has to come before opening. In the other order it would leave the screen that was
  // just opened.
  stepOut();
  open(...screen);
};

/** An artist of the label: what they bring, what they want, and what the player can do for them. */
export function ArtistView({ name }: { name: string }) {
  const label = state.ownedLabel;
  // Without a label this is empty too, so the one check below covers both cases, and past it the
  // label is known to exist.
  const artist = label && artistNamed(label, name);
  if (!artist) {
    return (
      <Room label={label} title={<bdi>{name}</bdi>}>
        <EmptyState icon="door-open" title="That artist is no longer on the roster." />
      </Room>
    );
  }
  const { img, genre, signedWeek, weeklyStreams, split } = artist;
  return (
    <Room label={label} title={<bdi>{name}</bdi>}>
      <div class="flex flex-col items-center gap-2 pt-2 text-center">
        <Avatar name={name} picture={img} size={128} />
        <h2 dir="auto" class="figure mt-2 max-w-full break-words text-[26px]">
          {name}
        </h2>
        <p class="small">{sentence`${genre} • Signed week ${signedWeek}`}</p>
        <button
          type="button"
          class="min-h-11 px-4 font-[650] text-violet-light"
          onClick={() => instead('label-artist-page', { name })}
        >
          Open Soundify Profile
        </button>
      </div>
      <Panel>
        <h2 class="label">Weekly To Label</h2>
        <p class="figure mt-2 text-[34px]">{lblMoney(weeklyToLabel(label, artist))}</p>
        <div class="mt-4 grid grid-cols-3 gap-2">
          <FigureTile label="Streams" figure={lblNum(weeklyStreams)} />
          <FigureTile label="Their split" figure={`${split}%`} />
          <FigureTile label="Term left" figure={lblTermLabel(artist)} tone={termTone(artist)} />
        </div>
      </Panel>
      <Contract label={label} artist={artist} />
      <Morale artist={artist} />
      <Studio label={label} artist={artist} />
      <Actions label={label} artist={artist} />
    </Room>
  );
}

/**
 * Estimates what the label keeps of a week's income from this artist, after the artist's share and
 * what they still owe on the advance.
 */
function weeklyToLabel({ releases }: OwnedLabel, artist: RosterArtist): number {
  // Releases are matched by artist name, and each one is rounded down before the sum. The total
  // can thus be a little under the rate applied to all streams at once.
  const gross = releases
    .filter(({ artistName }) => artistName === artist.name)
    .reduce((sum, release) => sum + Math.floor(release.weeklyStreams * LBL_STREAM_RATE), 0);
  // The artist's share by contract. A split of 0 counts as the standard one.
  const contracted = Math.floor((gross * (artist.split || STANDARD_SPLIT)) / 100);
  // The share first pays off the advance. With a gross of 10,000, a split of 20% and 500 owed, the
  // artist is paid 2,000 - 500 = 1,500 and the label keeps 8,500. If they owe 2,000 or more, the
  // label keeps the whole 10,000.
  return gross - Math.max(0, contracted - owedBy(artist));
}

function termTone(artist: RosterArtist): string {
  // The shortest term is tested first: 8 weeks is already the warning colour, while 9 weeks up to
  // a full year is gold.
  const weeks = lblWeeksLeft(artist);
  return weeks <= 8 ? 'text-down' : weeks <= AGE_YEAR ? 'text-gold' : 'text-ink-2';
}

interface ArtistProps {
  label: OwnedLabel;
  artist: RosterArtist;
}

function Contract({ label, artist }: ArtistProps) {
  const { name, contractYears, contractEndWeek, renewals, signedWeek } = artist;
  const left = lblWeeksLeft(artist);
  // Never negative, even if the signing week lies ahead of the current one.
  const served = Math.max(0, state.week - signedWeek);
  // `lblRenewContract` gives back the open decision or a new one, so pressing twice leads to the
  // same talks. It throws when it is too early, and then this panel stays where it is.
  const talk = () => {
    const decision = lblRenewContract(label, name);
    if (decision) instead('decideForLabel', { id: decision.id });
  };
  // The bar shows the part of the term that is left. Half the weeks give 0.5, an expired deal
  // still shows a sliver of 0.02, and more weeks than the contract's own length stop at a full
  // bar.
  return (
    <Panel>
      <h2 class="label">Contract</h2>
      <p class="mt-2 flex flex-wrap justify-between gap-x-3">
        <b>
          {renewals > 0
            ? sentence`${contractYears}-year deal • renewed ${renewals}x`
            : sentence`${contractYears}-year deal`}
        </b>
        <TermLeft artist={artist} />
      </p>
      <ProgressBar
        value={within(0.02, left / (AGE_YEAR * contractYears), 1)}
        colour={lblTermColor(artist)}
        class="my-3"
      />
      <p class="small">
        {sentence`Signed week ${signedWeek} • runs through week ${contractEndWeek}. ${counted(served, 'week')} served.`}
      </p>
      {canTalk(artist) ? (
        <div class="mt-3">
          <PlainButton onClick={talk}>Open Renewal Talks</PlainButton>
        </div>
      ) : (
        <p class="small mt-2">Renewal talks open in the final year.</p>
      )}
    </Panel>
  );
}

function Morale({ artist }: Pick<ArtistProps, 'artist'>) {
  // Mood can be a fraction of a point. The text rounds it down, while the bar uses the exact
  // value: 78.6 reads 78% and fills 0.786.
  const { mood } = artist;
  // Anything above zero means the artist's share still goes towards the advance, as in
  // `weeklyToLabel`.
  const owed = owedBy(artist);
  return (
    <Panel>
      <h2 class="label">Morale</h2>
      <p class="title mt-2 flex justify-between">
        <MoodWord mood={mood} />
        <span>{Math.floor(mood)}%</span>
      </p>
      <ProgressBar value={mood / 100} colour="var(--accent)" class="my-3" />
      <p class="small">
        {owed > 0
          ? sentence`${lblMoney(owed)} of their advance is still unrecouped.`
          : 'Advance fully recouped. They are now earning.'}
      </p>
    </Panel>
  );
}

function Studio({ label, artist }: ArtistProps) {
  const { name } = artist;
  // Decides the whole panel: without a project it offers a commission, with one it shows the
  // progress.
  const project = projectOf(label, name);
  if (!project) {
    return (
      <Panel>
        <h2 class="label">Studio</h2>
        <p class="small mt-2 mb-3">No project in progress. Commission one and they will go write.</p>
        <GoButton onClick={() => instead('commissionForLabel', { artist: name })}>
          Commission a Release
        </GoButton>
      </Panel>
    );
  }
  const { id, title, formatName, stage } = project;
  // A part of 0.374 reads as 37%. The figure is left out once the project is ready.
  const done = Math.round(100 * donePart(project));
  // 'ready' is kept apart from the working stages: it has its own text and is the one stage with a
  // button to review the record.
  return (
    <Panel>
      <h2 class="label">In Progress</h2>
      <b class="mt-2 block">{title}</b>
      <p class="small mt-1">
        {stage === 'ready'
          ? sentence`${formatName} • Delivered — awaiting your call`
          : sentence`${formatName} • ${STAGES[stage]}, ${done}%`}
      </p>
      {stage === 'ready' && (
        <div class="mt-3">
          <GoButton onClick={() => instead('reviewLabelProject', { id })}>Review Delivery</GoButton>
        </div>
      )}
    </Panel>
  );
}

function Actions({ label, artist }: ArtistProps) {
  // The split is taken at render time and goes along with the request, so `lblRenegotiate` can
  // tell whether the player pressed on an outdated figure.
  const { name, split } = artist;
  // Nothing changes until the player agrees, since the contract ends within the callback.
  const drop = () =>
    confirmSheet(
      'Their contract ends immediately. Any unrecouped advance is a total loss and word gets around.',
      () => {
        // The drop comes first, so the roster tab opens on a list without this artist.
        lblConfirmDrop(label, name);
        toRoster();
      },
      { title: sentence`Release ${name}?`, yesLabel: 'Release Artist', noLabel: 'Cancel' },
    );
  return (
    <Panel>
      <h2 class="label mb-1">Actions</h2>
      <div class="divide-y divide-line">
        <SheetRow
          icon="bullhorn"
          value={sentence`Fund a campaign • ${lblMoney(CAMPAIGN)}`}
          line="Boosts streams and morale."
          onClick={() => {
            // If the campaign is refused with a thrown error, the step back to the roster is
            // skipped and the player stays here.
            lblInvest(label, name);
            toRoster();
          }}
        />
        <SheetRow
          icon="handshake"
          value="Improve their split"
          line="+5% to them. Morale jumps, margin drops."
          onClick={() => {
            // The 5% promised in the line above has to match the step in `lblRenegotiate`. At the
            // ceiling that function throws, and the panel stays open.
            lblRenegotiate(label, name, split);
            toRoster();
          }}
        />
        <SheetRow
          icon="door-open"
          tone="danger"
          value="Release from contract"
          line="Unrecouped advance written off. Reputation hit."
          onClick={drop}
        />
      </div>
    </Panel>
  );
}
