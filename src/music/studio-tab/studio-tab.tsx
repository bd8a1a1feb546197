import { whyNotPay } from '../../common/price';
import { open } from '../../core/page';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import type { WideButtonProps } from '../../ui/wide-button';
import { releaseSteps, releaseText } from '../album-creator/next-release';
import { hiredFor, isTimeToRecord, suggestedSession } from '../studio/suggested-session';
import { Catalog } from './catalog';
import { Overview } from './overview';
import { StudioActions } from './studio-actions';
import { type StudioPage, studioPage } from './studio-page';

const PAGES: readonly [page: StudioPage, name: string][] = [
  ['overview', 'Overview'],
  ['catalog', 'Catalog'],
];

/** The Studio tab, for making music and finding all of it again. */
export function StudioTab() {
  const page = useLive(studioPage);
  return (
    <div class="flex h-full flex-col">
      <header class="relative z-10 flex flex-wrap items-center gap-x-3 gap-y-1 px-edge pt-1 pb-2">
        <h1 class="figure text-[28px]">Studio</h1>
        <div class="flex min-w-52 flex-1 items-center gap-3 large-text:contents">
          <div class="min-w-0 flex-1 large-text:order-last large-text:basis-full">
            <SegmentedTabs tabs={PAGES} current={page} onChange={studioPage.set} label="Studio" />
          </div>
          <div class="relative z-10 ml-auto">
            <StudioActions />
          </div>
        </div>
      </header>
      {page === 'catalog' ? (
        <Catalog />
      ) : (
        <>
          <div class="custom-scroll flex-1 scroll-pb-44 px-edge pb-44">
            <Overview />
          </div>
          <div class="thumb-dock">
            <NextWork />
          </div>
        </>
      )}
    </div>
  );
}

const record = () => open('openSongCreator', {});

/** The main button: releases finished music or, if there is none, records a song. */
function NextWork() {
  const [step] = releaseSteps();
  const isRecording = isTimeToRecord();
  const crew = !step && isRecording ? hiredFor(suggestedSession().credits) : 0;
  if (crew > 1) {
    return (
      <BesideRecording icon="users" onClick={record}>
        Record with a crew
      </BesideRecording>
    );
  }
  if (!step) {
    const RecordButton = isRecording ? MainButton : PlainButton;
    return (
      <RecordButton icon="microphone-lines" obstacle={whyNotPay({ activity: 'studio' })} onClick={record}>
        Record a Song
      </RecordButton>
    );
  }
  const { icon, name, go } = releaseText(step);
  return (
    <BesideRecording icon={icon} onClick={go}>
      {name}
    </BesideRecording>
  );
}

/**
 * The main button, with a small one for recording beside it. Used when something else is more important than recording.
 */
const BesideRecording = (main: WideButtonProps) => (
  <div class="flex gap-2.5">
    <button type="button" aria-label="Record a Song" class="round-aside" onClick={record}>
      <Icon name="microphone-lines" />
    </button>
    <MainButton {...main} />
  </div>
);
