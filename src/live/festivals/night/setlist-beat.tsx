/*
 * Lets the player plan the set, either as one whole project or as single songs up to the stage
 * time of the slot. The plan lives on the night itself, not in these components: clicks call the
 * functions of setlist.ts, which change the night and call updateUI. Projects and songs exclude
 * each other there, so choosing one side clears the other. Confirming moves the night on to the
 * set.
 */
import { sameId } from '../../../core/ids';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { SectionTitle } from '../../../ui/section-title';
import { SongRow } from '../../../ui/song-row';
import { Tick } from '../../../ui/tick';
import type { FestivalNight } from '../record';
import type { NightHere } from './night';
import css from './night.module.css';
import { GoButton, NightFrame } from './pieces';
import {
  fesNightCatalogue,
  fesNightConfirmSet,
  fesNightPickProject,
  fesNightProjects,
  fesNightToggleSong,
  knownSongs,
  STAGE_TIME,
} from './setlist';

/**
 * The last sentence serves any slot that isn't named above it, so a new slot would be described as
 * an undercard.
 */
const timeFor = ({ slot }: FestivalNight): string => {
  const time = STAGE_TIME[slot];
  if (slot === 'Headline') return `A headline slot is ${time} songs of stage time.`;
  if (slot === 'Main Stage') return `You have ${time} songs of stage time.`;
  return `An undercard slot. ${time} songs, and a field that has not decided about you yet.`;
};

export function SetlistBeat({ festival, night }: NightHere) {
  const { slot, setlist, project, log } = night;
  // Also the limit in fesNightToggleSong: on an undercard the count lights up at 4 / 4, and adding
  // a fifth song throws a Refusal. Removing one still works.
  const time = STAGE_TIME[slot];
  // At most 24 songs, the most streamed first. Their power is halved for the five bars, and a bar
  // needs its full share: 10 lights five, 5 lights two, and 1 lights none.
  const songs = knownSongs(fesNightCatalogue());
  // Changes the look and label of the button. fesNightConfirmSet doesn't check for a plan, and
  // going on with neither songs nor a project costs ten points in the set.
  const isPlanned = project !== null || setlist.length > 0;
  return (
    <NightFrame
      festival={festival}
      kicker={`Your slot · ${slot}`}
      title="What Are You Playing?"
      sub="Stage time is short. Choose well."
      told={log.at(-1)}
      dock={
        <GoButton id="fes-night-set-confirm" isMuted={!isPlanned} onClick={fesNightConfirmSet}>
          {project ? 'Play the project' : isPlanned ? 'Lock the setlist' : 'Go on with nothing planned'}
        </GoButton>
      }
    >
      <p class="mt-3 text-ink-2">{timeFor(night)}</p>
      <Projects chosen={project} />
      <SectionTitle
        title="Your setlist"
        aside={
          <b id="fes-night-set-count" class={setlist.length === time ? 'text-(--accent)' : ''}>
            {setlist.length} / {time}
          </b>
        }
      />
      {songs.length === 0 && (
        <EmptyState icon="music" title="Nothing released yet">
          You will be playing unreleased material to a field of strangers.
        </EmptyState>
      )}
      {songs.map(({ song: { id, title, coverArt }, peak, power }) => (
        <SongRow
          key={id}
          title={title}
          cover={coverArt}
          line={peak ? sentence`Peaked #${peak}` : 'Never charted'}
          isPressed={setlist.includes(id)}
          trailing={
            <span class="flex items-center gap-4">
              <Power of={power} />
              <Tick isOn={setlist.includes(id)} class="bg-(--accent) text-black" />
            </span>
          }
          onClick={() => fesNightToggleSong(id)}
        />
      ))}
    </NightFrame>
  );
}

/**
 * The chosen id is text, because fesNightPickProject stores it with String(id), while a project's
 * own id may be a number. That is why sameId compares them here. Pressing the chosen project again
 * removes it.
 */
function Projects({ chosen }: { chosen: string | null }) {
  const projects = fesNightProjects();
  // Without a released project the whole block goes, including the line that offers a setlist as
  // the alternative.
  if (projects.length === 0) return null;
  return (
    <>
      <SectionTitle title="Play a project front to back" />
      <div class="side-scroll">
        {projects.map(({ id, title, type, coverArt }) => (
          <button
            key={id}
            type="button"
            aria-pressed={chosen !== null && sameId(id, chosen)}
            class={css.project}
            onClick={() => fesNightPickProject(id)}
          >
            <Cover src={coverArt} size={116} radius={12} />
            <b dir="auto" class="mt-1.5 line-clamp-2 text-[13px] leading-tight break-words">
              {title}
            </b>
            <span class="small">{type || 'Project'}</span>
          </button>
        ))}
      </div>
      <p class={css.or}>— or build a setlist —</p>
    </>
  );
}

/** Shows how well the audience knows a song. */
const Power = ({ of }: { of: number }) => (
  <span role="img" aria-label={`Power ${of} of 10`} class={css.bars}>
    {[1, 2, 3, 4, 5].map((bar) => (
      <i key={bar} data-lit={of / 2 >= bar} style={{ '--bar': bar }} />
    ))}
  </span>
);
