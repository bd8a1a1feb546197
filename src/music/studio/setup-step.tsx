import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { CreditBlock } from './credit-block';
import { GuestBlock } from './guest-block';
import { LyricRow } from './lyrics/lyric-row';
import { SampleBlock } from './samples/sample-block';
import type { Session } from './session';
import { openStudioTools } from './tools/short-lists';
import { TrackFacts } from './track-facts';

/** The step for the sample, the facts about the track, and its people. */
export function SetupStep({ made }: { made: Session }) {
  return (
    <>
      <div class="card mt-2.5 py-1">
        <SampleBlock made={made} />
      </div>
      <TrackFacts made={made} />
      <SectionTitle title="Credits" />
      <div class="card py-1">
        <CreditBlock made={made} kind="writers" />
        <CreditBlock made={made} kind="beats" />
        <GuestBlock made={made} />
      </div>
      <div class="card mt-2.5 py-1">
        <LyricRow lyrics={made.lyrics} />
        <SheetRow
          icon="list"
          value="More tools"
          line="Short lists of writers, beats, producers and features"
          chevron
          onClick={openStudioTools}
        />
      </div>
    </>
  );
}
