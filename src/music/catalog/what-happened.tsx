/*
 * Shows a card with the reason why a work is gone, followed by the figures that the caller passes
 * as children. `goneLabel` and `whyGone` supply the heading and the reason, while the icon and the
 * closing sentence depend on whether the work was ever out.
 */
import type { ComponentChildren } from 'preact';
import { wasReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { Icon } from '../../ui/icon';
import { Section } from '../../ui/section';
import { goneLabel, whyGone } from './gone';

interface WhatHappenedProps {
  work: Song | Project;
  /** The figures that are left. */
  children?: ComponentChildren;
}

/** Explains on the page of a song or album why nobody can hear it. */
export function WhatHappened({ work, children }: WhatHappenedProps) {
  // Only works that were out have streams and money to keep, so the other text speaks just of the
  // recording.
  const wasOut = wasReleased(work);
  return (
    <Section label="What happened" title={goneLabel(work) ?? ''}>
      <div class="card flex items-center gap-3.5">
        <span class="grid size-11 shrink-0 place-items-center rounded-full bg-riser text-[17px] text-down">
          <Icon name={wasOut ? 'gavel' : 'ban'} />
        </span>
        <p class="min-w-0">
          <b class="block break-words font-[660] leading-snug">{whyGone(work)}</b>
          <span class="small mt-1 block">
            {wasOut
              ? 'Nobody streams it anymore. You keep the streams and the money it earned.'
              : "It won't be released, but the recording stays in your catalog."}
          </span>
        </p>
      </div>
      {children}
    </Section>
  );
}
