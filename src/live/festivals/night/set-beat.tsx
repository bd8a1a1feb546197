/*
 * Draws the moment on stage: what is about to be played, three figures, and four ways of playing
 * it. Nothing here changes the night. A choice goes to fesNightPlay, which scores the show, takes
 * 35 energy and sets the step to the result, so the energy on the tile is still the amount the
 * show is judged by.
 */
import { energyText, isEnergyUnlimited } from '../../../core/energy';
import { formatNumber } from '../../../core/format';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { FigureTile } from '../../../ui/figure-tile';
import { SectionTitle } from '../../../ui/section-title';
import type { FestivalNight } from '../record';
import type { NightHere } from './night';
import css from './night.module.css';
import { Choice, NightFrame } from './pieces';
import { fesNightPlay, type SetStyle } from './set';
import { meanPower, projectOfSet, songsOfSet } from './setlist';

/**
 * Wording and screen order only; the points for a style are in the STYLES of set.ts. A new
 * SetStyle must get an entry there to compile, but nothing makes the compiler ask for a row here.
 */
const STYLES: readonly [style: SetStyle, label: string, tag: string, blurb: string][] = [
  ['straight', 'Straight through', 'Reliable', 'No talking, no gimmicks. Song after song, as rehearsed.'],
  ['crowd', 'Work the crowd', 'Warm', 'Talk between the songs. Make the field feel small.'],
  ['guest', 'Bring out a guest', 'Moment', 'Share the stage with someone from today’s bill.'],
  ['new', 'Try something new', 'High risk', 'Drop something nobody has heard into the middle.'],
];

export function SetBeat({ festival, night }: NightHere) {
  // Null for a chosen project and for an empty setlist, and the tile then shows a dash. Songs with
  // powers 10, 5 and 1 give 16 / 3, shown as 5.3.
  const power = night.project === null ? meanPower(songsOfSet(night)) : null;
  return (
    <NightFrame
      festival={festival}
      kicker={`On stage · ${night.slot}`}
      title="You Are On"
      sub={`${formatNumber(festival.cap)} people in front of you`}
      isOnStage
    >
      <Playing night={night} />
      <div class="mt-2 grid grid-cols-3 gap-2">
        <FigureTile label="ENERGY" figure={energyText()} tone={toneOf(state.energy)} toneOfZero="text-down" />
        <FigureTile label="SETLIST" figure={power === null ? '—' : power.toFixed(1)} />
        <FigureTile label="SLOT" figure={night.slot} tone="text-(--accent)" />
      </div>
      <SectionTitle title="How do you play it?" />
      <div class={css.choices}>
        {STYLES.map(([style, label, tag, blurb]) => (
          <Choice
            key={style}
            label={label}
            tag={inSense(tag, 'of a show')}
            blurb={blurb}
            onClick={() => fesNightPlay(style)}
          />
        ))}
      </div>
    </NightFrame>
  );
}

/**
 * These limits are for the colour alone. The show itself is judged by condition() in set.ts, with
 * limits of 25, 50 and 85, so 55 is gold here and costs no points.
 */
const toneOf = (energy: number): string =>
  isEnergyUnlimited() || energy >= 60 ? 'text-up' : energy >= 30 ? 'text-gold' : 'text-down';

function Playing({ night }: { night: FestivalNight }) {
  // The project goes first, because choosing one empties the setlist.
  const project = projectOfSet(night);
  const songs = songsOfSet(night);
  return (
    <section class={css.playing}>
      <h2 class="label">You are playing</h2>
      {project ? (
        <p class="mt-2">
          <b dir="auto" class="block break-words">
            {project.title}
          </b>
          <span class="small">{project.type || 'Project'} · front to back</span>
        </p>
      ) : songs.length > 0 ? (
        <ol>
          {songs.map(({ id, title }, place) => (
            <li key={id}>
              <span>{place + 1}</span>
              <span dir="auto" class="min-w-0 break-words">
                {title}
              </span>
            </li>
          ))}
        </ol>
      ) : (
        <p class="mt-2 font-[640]">Nothing planned. Improvising.</p>
      )}
    </section>
  );
}
