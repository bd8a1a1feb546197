/*
 * Draws the current scene backstage: who is there, what happens and the possible answers.
 * `sceneNow` supplies the scene at each draw. A button sends the scene's id and its own position
 * to `fesNightEncounter`, which scores the answer and redraws the page with the next scene or the
 * next step.
 */
import { Fragment } from 'preact';
import { Avatar } from '../../../ui/avatar';
import { SectionTitle } from '../../../ui/section-title';
import { ENCOUNTERS_A_NIGHT, fesNightEncounter, sceneNow } from './backstage';
import type { NightHere } from './night';
import css from './night.module.css';
import { Choice, NightFrame } from './pieces';

export function BackstageBeat(here: NightHere) {
  // `night.enc` counts the answered scenes, so the kicker adds 1: with none answered it reads "1
  // of 2".
  const { festival, night } = here;
  const { encounter, who, pic } = sceneNow(here);
  const { id, t, s, o } = encounter;
  return (
    <NightFrame
      festival={festival}
      kicker={`Backstage · ${night.enc + 1} of ${ENCOUNTERS_A_NIGHT}`}
      title={t.replaceAll('@', who)}
      told={night.log.at(-1)}
    >
      <div class={`mt-3 ${css.someone}`}>
        <Avatar name={who} picture={pic} size={46} />
        <span class="min-w-0">
          <b dir="auto" class="block break-words">
            {who}
          </b>
          <span class="small">Also on the bill</span>
        </span>
      </div>
      <p class={css.situation}>
        {s.split('@').map((text, place) => (
          <Fragment key={place}>
            {place > 0 && <b dir="auto">{who}</b>}
            {text}
          </Fragment>
        ))}
      </p>
      <SectionTitle title="What do you do?" />
      <div class={css.choices}>
        {o.map(({ l, b }, option) => (
          <Choice key={l} label={l} blurb={b} onClick={() => fesNightEncounter(id, option)} />
        ))}
      </div>
    </NightFrame>
  );
}
