/*
 * Puts together the page on which a cover is designed and published. The draft is the single
 * source: the preview and the open panel both get it as `cover`, the panels change it through
 * `changeDraft`, and `useLive` then redraws them all. The button at the bottom publishes that same
 * draft, so it passes no cover along.
 */
import type { ComponentType } from 'preact';
import { useState } from 'preact/hooks';
import { whyNotPay } from '../../../common/price';
import { energyCost } from '../../../core/energy';
import { inSense } from '../../../i18n/in-language';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import { type CoverDraft, draft, isPublishing } from '../draft';
import css from '../magazine.module.css';
import { publicationOf } from '../publications.data';
import { COVER_SHOOT, publishIssue } from '../publish-issue';
import { CoverPreview } from './cover-preview';
import { LettersPanel } from './letters-panel';
import { LookPanel } from './look-panel';
import { StoryPanel } from './story-panel';

/**
 * `satisfies` checks that each panel takes a `cover`, yet keeps the exact keys, from which the
 * type of `tab` is made. A new panel also needs an entry in the tabs below.
 */
const PANELS = { look: LookPanel, story: StoryPanel, letters: LettersPanel } satisfies Record<
  string,
  ComponentType<{ cover: CoverDraft }>
>;

/** A preview of the cover, with everything that can be changed about it. */
export function CreatorView() {
  // There is a cover even before the player has changed anything, because `draft` falls back to a
  // plain one.
  const cover = useLive(draft);
  // While the final cover is being drawn, the button is disabled and the price is not checked, so
  // that its text tells of the drawing and not of missing energy.
  const isBusy = useLive(isPublishing);
  const [tab, setTab] = useState<keyof typeof PANELS>('look');
  const publication = publicationOf(cover.publication);
  const { name, tone } = publication;
  // The element around the panel has the tab as its key, so each switch builds it anew and nothing
  // like a scroll position is carried over.
  const Panel = PANELS[tab];
  // The cost as it applies now, which can be 0. The button then leaves the energy out of its text.
  const energy = energyCost(COVER_SHOOT.energy);
  return (
    <div class={`on-paper ${css.page}`} data-theme="light">
      <ScreenHeader title={name} line={tone} />
      <CoverPreview cover={cover} />
      <div class="px-edge pb-3">
        <SegmentedTabs
          label="What to change"
          tabs={[
            ['look', 'Look'],
            ['story', inSense('Story', 'told')],
            ['letters', 'Letters'],
          ]}
          current={tab}
          onChange={setTab}
        />
      </div>
      <div key={tab} class={css.panel}>
        <Panel cover={cover} />
      </div>
      <footer class={css.dock}>
        <MainButton
          disabled={isBusy}
          obstacle={isBusy ? null : whyNotPay(COVER_SHOOT)}
          onClick={() => publishIssue()}
        >
          {isBusy ? 'DESIGNING COVER…' : `Publish cover${energy > 0 ? ` · ${energy} energy` : ''}`}
        </MainButton>
      </footer>
    </div>
  );
}
